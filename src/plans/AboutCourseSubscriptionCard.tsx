/*
 * Renders a card with the subscription's benefits, its lowest monthly price and a button to
 * activate it, or nothing where the subscription isn't offered. The price comes from the loaded
 * plans, with a fixed one until then. The button calls the parent's onPress if there is one;
 * otherwise it opens the plan picker, which is rendered beside the card and shown through state
 * kept here.
 */
import { AppButton, AppText, type Theme, useStyledTheme, useTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFormattedProductCount } from '#/cart/productCount';
import { useIsSubscriptionOffered } from '#/core/auth/useIsSubscriptionOffered';
import { formatPrice } from '#/core/product/price';
import { t } from '#/texts/t';
import { BenefitRow } from '#/widgets/BenefitRow';
import { Divider } from '#/widgets/Divider';
import { DiamondPicture } from '#/widgets/pictures/DiamondPicture';
import { ActivationButton } from './ActivationButton';
import { SubscriptionSelectPlanSheet } from './picker/SubscriptionSelectPlanSheet';
import { getLowestMonthlyPrice } from './planPrices';
import { SnappPayNote } from './SnappPayNote';
import { usePlans } from './usePlans';

interface AboutCourseSubscriptionCardProps {
  /** Takes the place of the plan picker. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * While folded, the card shows the first three of its seven features and a button for the rest.
 * That button disappears once pressed, and nothing folds the list again while the card stays
 * mounted.
 */
const FOLDED_FEATURES = 3;
/** Shown until the plans are known. */
const DEFAULT_MONTHLY_PRICE = 162_000;

/** Offers the subscription to whoever reads about a course. */
export const AboutCourseSubscriptionCard = memo(function AboutCourseSubscriptionCard({
  onPress,
  style,
}: AboutCourseSubscriptionCardProps) {
  const isOffered = useIsSubscriptionOffered();
  // Only null or undefined brings in the default; a lowest price of 0 would be shown as it is.
  const monthlyPrice = getLowestMonthlyPrice(usePlans().plans) ?? DEFAULT_MONTHLY_PRICE;
  const n = useFormattedProductCount();
  const [isUnfolded, setIsUnfolded] = useState(false);
  // Stays false while onPress is given, since the button then calls that and leaves the picker
  // hidden.
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  const { color, name, palette } = useTheme();
  const styles = useStyledTheme(createAboutCourseSubscriptionCardStyles);
  // Must come after the hooks above. React needs the same hooks in the same order on each render,
  // so returning earlier would break the card when the offer appears or goes away.
  if (!isOffered) return null;

  // The order decides which features are seen while folded. The texts are also the React keys, so
  // no two of them may be equal.
  const features = [
    t('subscription.aboutCourseFeature1', { n }),
    t('subscription.buyPlan3'),
    t('subscription.buyPlan4'),
    t('subscription.buyPlan8'),
    t('subscription.buyPlan5'),
    t('subscription.buyPlan6'),
    t('subscription.buyPlan7'),
  ];
  // The gradient starts from this colour at the top right and fades into the primary background at
  // the bottom left.
  const lilac = name === 'light' ? '#F3EEFF' : palette.brand_1000;

  return (
    <>
      <LinearGradient
        colors={[lilac, color.bg.primary]}
        start={{ x: 1, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={[styles.card, style]}
      >
        <View style={styles.header}>
          <DiamondPicture size={24} />
          <AppText role="heading" variant="Headline_xsm" style={styles.title}>
            {t('subscription.aboutCourseCardHeader', { n })}
          </AppText>
        </View>
        {features.slice(0, isUnfolded ? undefined : FOLDED_FEATURES).map((feature) => (
          <BenefitRow key={feature} text={feature} />
        ))}
        {!isUnfolded && (
          <AppButton
            title={t('profile.more')}
            variant="neutral"
            appearance="textAction"
            iconRight="ArrowDown2"
            onPress={() => setIsUnfolded(true)}
            style={styles.more}
          />
        )}
        <Divider dashed />
        <View style={styles.plans}>
          <AppText variant="Body_sm" color="secondary">
            {t('subscription.aboutCourseSubscriptionPlans')}
          </AppText>
          <View style={styles.verticalDivider} />
          <PriceLine price={monthlyPrice} />
        </View>
        <ActivationButton
          title={t('subscription.cardButtonText')}
          borderRadius={8}
          onPress={onPress ?? (() => setIsPickerVisible(true))}
          style={styles.button}
        />
        <SnappPayNote text={t('subscription.snappPayPossibility')} />
      </LinearGradient>
      <SubscriptionSelectPlanSheet
        visible={isPickerVisible}
        onClose={() => setIsPickerVisible(false)}
      />
    </>
  );
});

/**
 * Has to come through the translation unchanged and must not occur in the wording itself, because
 * the text is split at it.
 */
const PRICE_MARKER = '__PRICE__';

/** The price stands out from the text around it. */
function PriceLine({ price }: { price: number }) {
  // A translation is one plain string, so the price can't be styled within it. The marker is
  // filled in instead and the text cut there: "from __PRICE__ a month" gives "from " and " a
  // month", and the formatted price goes between them in its own style. The text should hold the
  // marker once, as whatever follows a second one is dropped.
  const [before, after] = t('subscription.aboutCourseSubscriptionPriceFrom', {
    price: PRICE_MARKER,
  }).split(PRICE_MARKER);
  return (
    <AppText variant="Body_xsm" color="secondary">
      {before}
      <AppText variant="Title_sm">{formatPrice(price)}</AppText>
      {after}
    </AppText>
  );
}

/**
 * The plans line may wrap, so on a narrow screen the price moves below its caption.
 */
const createAboutCourseSubscriptionCardStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_12,
      padding: spacing.sds_16,
      borderWidth: border.border_size_1,
      borderColor: color.bg.brandLightHover,
      borderRadius: radius.rounded12,
    },
    header: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    title: { flex: 1 },
    more: { alignSelf: 'flex-end' },
    plans: {
      flexDirection: 'row-reverse',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: spacing.sds_8,
    },
    verticalDivider: {
      width: border.border_size_1,
      height: 16,
      backgroundColor: color.border.hover,
    },
    button: { height: 40 },
  });
