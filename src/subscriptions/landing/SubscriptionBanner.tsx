/*
 * Draws a centred picture, a title, a description and a button that calls onScrollToPlans. The
 * banner doesn't know where the plans are; the scrolling is up to the parent that passes the
 * callback.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { DiamondPicture } from '#/widgets/pictures/DiamondPicture';
import { WideButton } from '#/widgets/WideButton';
import { column } from './column';

/** Leads whoever has read this far back to the plans. */
export function SubscriptionBanner({ onScrollToPlans }: { onScrollToPlans: () => void }) {
  const styles = useStyledTheme(createSubscriptionBannerStyles);
  return (
    <View style={styles.banner}>
      <DiamondPicture size={56} />
      <AppText role="heading" variant="Headline_md" textAlign="center">
        {t('subscription.bannerTitle')}
      </AppText>
      <AppText variant="Body_sm" color="secondary" textAlign="center">
        {t('subscription.bannerDescription')}
      </AppText>
      <WideButton
        title={t('subscription.bannerCta')}
        onPress={onScrollToPlans}
        style={styles.button}
      />
    </View>
  );
}

/**
 * alignItems centres the children as boxes, while the textAlign on the texts centres the lines
 * within them once they wrap; both are needed. In button the shared column comes first, so the
 * marginTop after it wins.
 */
const createSubscriptionBannerStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    banner: {
      alignItems: 'center',
      gap: spacing.sds_8,
      marginHorizontal: spacing.sds_16,
      padding: spacing.sds_24,
      borderRadius: radius.rounded16,
      backgroundColor: color.bg.brandLight,
    },
    button: { ...column, marginTop: spacing.sds_8 },
  });
