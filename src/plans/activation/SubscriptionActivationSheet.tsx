/*
 * Shows a bottom sheet that explains where a subscription is bought, lists two benefits and ends
 * with a web address to copy. The parent owns the visibility: the backdrop and the header both
 * only call onClose. The one piece of local state, whether the address was copied, lives in
 * AddressBox, which is remounted through its key whenever visible changes.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { showSuccessMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { WEBSITE_HOST } from '#/core/websiteHost';
import { copyText } from '#/platform/clipboard';
import { t } from '#/texts/t';
import { BenefitRow } from '#/widgets/BenefitRow';
import { BottomSheetHeader } from '#/widgets/older-kit/sheets/BottomSheetHeader';
import { BottomSheetLayout } from '#/widgets/older-kit/sheets/BottomSheetLayout';
import { DiamondPicture } from '#/widgets/pictures/DiamondPicture';

interface SubscriptionActivationSheetProps {
  visible: boolean;
  onClose: () => void;
}

/**
 * Both the text on screen and the text that is copied come from this constant, so the two can't
 * drift apart.
 */
const SUBSCRIPTION_WEB_URL = `https://${WEBSITE_HOST}/subscription`;

/** Tells the users of a store edition where plans are sold. */
export function SubscriptionActivationSheet({
  visible,
  onClose,
}: SubscriptionActivationSheetProps) {
  const styles = useStyledTheme(createSubscriptionActivationSheetStyles);
  return (
    <BottomSheetLayout
      visible={visible}
      onDropBackPress={onClose}
      customContainerStyle={styles.sheet}
    >
      <BottomSheetHeader
        title={t('subscription.activationSheetTitle')}
        onClose={onClose}
        containerStyle={styles.header}
      />
      <View style={styles.content}>
        <View style={styles.picture}>
          <DiamondPicture size={64} />
        </View>
        <AppText variant="Headline_sm" color="brand" textAlign="center">
          {t('subscription.activationWebOnlyPurchase')}
        </AppText>
        <AppText variant="Body_sm" color="secondary" textAlign="center">
          {t('subscription.activationRestartInstruction')}
        </AppText>
        <View style={styles.benefits}>
          <AppText variant="Headline_xsm">{t('subscription.activationBenefitsTitle')}</AppText>
          <BenefitRow text={t('subscription.activationBenefit1')} />
          <BenefitRow text={t('subscription.activationBenefit2')} />
        </View>
        <AppText variant="Title_sm" color="secondary">
          {t('subscription.activationUrlLabel')}
        </AppText>
        {/* Another opening starts without the mark of the last one. */}
        <AddressBox key={String(visible)} />
      </View>
    </BottomSheetLayout>
  );
}

/**
 * Takes no props: it always offers the same address. It is a component of its own so that a change
 * of key can reset its state without touching the rest of the sheet.
 */
function AddressBox() {
  const styles = useStyledTheme(createSubscriptionActivationSheetStyles);
  const [isCopied, setIsCopied] = useState(false);
  // The order matters: the mark and the message come only after the copy has resolved. If copyText
  // rejects, the lines after it don't run, and the user isn't told of a copy that never happened.
  const { run: copy } = useAction(async () => {
    await copyText(SUBSCRIPTION_WEB_URL);
    setIsCopied(true);
    showSuccessMessage(t('subscription.activationUrlCopied'));
  });
  // The whole box is the press target, widened by 8 on each side. The address is cut to one line
  // if it is too long, but a press still copies all of it.
  return (
    <Pressable
      role="button"
      hitSlop={8}
      onPress={copy}
      style={[styles.address, isCopied && styles.copied]}
    >
      <Icon name="Copy" size={20} color="secondary" />
      <AppText
        forcePersianNumbers={false}
        numberOfLines={1}
        textAlign="left"
        style={styles.addressText}
      >
        {SUBSCRIPTION_WEB_URL}
      </AppText>
    </Pressable>
  );
}

/**
 * The sheet's own padding is set to zero so that the header's divider can run from edge to edge;
 * the header and the content bring their own. One factory serves both components of the sheet.
 */
const createSubscriptionActivationSheetStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    sheet: { paddingHorizontal: 0, paddingBottom: 0, backgroundColor: color.bg.primary },
    header: {
      paddingHorizontal: spacing.sds_16,
      borderBottomWidth: border.border_size_1,
      borderColor: color.border.divider,
    },
    content: { gap: spacing.sds_12, padding: spacing.sds_16 },
    picture: { alignItems: 'center' },
    benefits: {
      gap: spacing.sds_8,
      padding: spacing.sds_12,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.brandLight,
    },
    address: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sds_8,
      padding: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
    },
    copied: { backgroundColor: color.bg.tertiary },
    addressText: { flex: 1 },
  });
