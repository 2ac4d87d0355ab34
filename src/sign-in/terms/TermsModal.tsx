import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { PageModal } from '#/widgets/PageModal';
import { TermsPicture } from './TermsPicture';

interface TermsModalProps {
  visible: boolean;
  onClose: () => void;
}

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
    <PageModal visible={visible} onClose={onClose} contentStyle={styles.content}>
      <TermsPicture />
      <AppText accessibilityRole="header" variant="Headline_sm">
        {t('subscription.privacyAndPolicyTitle')}
      </AppText>
      {TERMS.map((key) => (
        <View key={key} style={styles.term}>
          <View style={styles.bullet} />
          <AppText style={styles.text}>{t(key)}</AppText>
        </View>
      ))}
    </PageModal>
  );
}

const createTermsStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'flex-end', gap: spacing.sds_16, padding: spacing.sds_24 },
    term: { flexDirection: 'row-reverse', gap: spacing.sds_8 },
    bullet: {
      width: 4,
      height: 4,
      // Halfway down the first line.
      marginTop: spacing.sds_12,
      borderRadius: radius.full,
      backgroundColor: color.text.primary,
    },
    text: { flex: 1 },
  });
