/*
 * Draws the top of the landing page on a gradient that fades from the light brand tint into the
 * primary background. The product count goes into the line under the title, and the other texts
 * need no values. The button knows nothing of where the plans are: it calls `onScrollToPlans`, and
 * the parent does the scrolling.
 */
import { AppText, type Theme, useStyledTheme, useTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useFormattedProductCount } from '#/cart/productCount';
import { SnappPayNote } from '#/plans/SnappPayNote';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';
import { column } from './column';
import { SubscriptionPicture } from './SubscriptionPicture';

export function SubscriptionHeader({ onScrollToPlans }: { onScrollToPlans: () => void }) {
  const { color } = useTheme();
  const styles = useStyledTheme(createSubscriptionHeaderStyles);
  const n = useFormattedProductCount();
  return (
    <LinearGradient colors={[color.bg.brandLight, color.bg.primary]} style={styles.header}>
      <SubscriptionPicture />
      <View>
        <AppText role="heading" variant="Headline_xlg" color="brand" textAlign="center">
          {t('subscription.title')}
        </AppText>
        <AppText variant="Headline_sm" textAlign="center">
          {t('subscription.access', { n })}
        </AppText>
      </View>
      <AppText color="secondary" textAlign="center">
        {t('subscription.description')}
      </AppText>
      <WideButton
        title={t('subscription.chooseAndActivate')}
        onPress={onScrollToPlans}
        style={styles.button}
      />
      <SnappPayNote text={t('subscription.installmentsInFourPayments')} />
    </LinearGradient>
  );
}

/**
 * `alignItems: 'center'` lets children shrink to their content, so the button takes `column` to
 * fill the width again, up to 640. In a header with 1000 to spare it is 640 wide and centred.
 */
const createSubscriptionHeaderStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    header: {
      alignItems: 'center',
      gap: spacing.sds_12,
      paddingHorizontal: spacing.sds_16,
      paddingTop: spacing.sds_16,
      paddingBottom: spacing.sds_24,
    },
    button: column,
  });
