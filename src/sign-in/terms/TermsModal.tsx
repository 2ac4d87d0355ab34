/*
 * Fills a page-wide modal with a picture, a heading and the list of terms. It keeps no state: the
 * caller decides through visible whether it shows, and has to change that when onClose is called.
 * The title is used twice, as the label of the modal and as the heading on the page.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { PageModal } from '#/widgets/PageModal';
import { TermsList } from './TermsList';
import { TermsPicture } from './TermsPicture';

interface TermsModalProps {
  visible: boolean;
  onClose: () => void;
}

/**
 * The const assertion keeps the entries literal types, so they can be checked against
 * PlainTextKey.
 */
const TERMS = [
  'subscription.privacyAndPolicy1',
  'subscription.privacyAndPolicy2',
  'subscription.privacyAndPolicy3',
  'subscription.privacyAndPolicy4',
] as const;

/** The terms of use, over the whole screen. */
export function TermsModal({ visible, onClose }: TermsModalProps) {
  const styles = useStyledTheme(createTermsStyles);

  return (
    <PageModal
      visible={visible}
      label={t('subscription.privacyAndPolicyTitle')}
      onClose={onClose}
      contentStyle={styles.content}
    >
      <TermsPicture />
      <AppText accessibilityRole="header" variant="Headline_sm">
        {t('subscription.privacyAndPolicyTitle')}
      </AppText>
      <TermsList terms={TERMS} bulletSize={4} />
    </PageModal>
  );
}

const createTermsStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'flex-end', gap: spacing.sds_16, padding: spacing.sds_24 },
  });
