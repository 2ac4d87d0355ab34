/*
 * Shows one plan as a card with its name, prices, a button to activate it and its benefits. The
 * optional parts, such as the suggestion mark, the badge, the old price and the monthly price,
 * depend on the plan alone; the product count in the first benefit comes from a hook. The card
 * keeps no state and leaves the activation to its parent through onActivatePress. A coloured strip
 * and the suggestion mark are laid over the upper edge by absolute positions that depend on the
 * card's border and radius.
 */
import { AppBadge, AppText, type Theme, useStyledTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useFormattedProductCount } from '#/cart/productCount';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';
import { formatPersianPrice, getMonthlyPrice, getOldPrice } from '#/plans/planPrices';
import { t } from '#/texts/t';
import { BenefitRow } from '#/widgets/BenefitRow';
import { StarPicture } from '#/widgets/pictures/StarPicture';
import { WideButton } from '#/widgets/WideButton';

interface PlanCardProps {
  plan: SubscriptionPlan;
  onActivatePress: () => void;
}

/** The plan that the platform would have everybody take. */
const SUGGESTED_PLAN_ID = 10;

/**
 * The benefits that need no values. buyPlan1 isn't among them because it takes the product count
 * and is drawn on its own before these. The keys also serve as React keys, so none may appear
 * twice; their order is the order on the card.
 */
const FEATURES = [
  'subscription.buyPlan2',
  'subscription.buyPlan3',
  'subscription.buyPlan4',
  'subscription.buyPlan5',
  'subscription.buyPlan6',
  'subscription.buyPlan7',
] as const;

/** What a plan costs, and all that comes with it. */
export function PlanCard({ plan, onActivatePress }: PlanCardProps) {
  const styles = useStyledTheme(createPlanCardStyles);
  const n = useFormattedProductCount();
  // description and discount_percent have no defaults and are tested with !! below. A bare 0 or
  // empty string in front of && would be handed to a View as a child, and React Native takes text
  // only inside a Text; false draws nothing.
  const { title = '', description, discount_percent, price = 0 } = plan;
  // Undefined here, as for the monthly price, means that the line is left out. The check is
  // against undefined and not for truth, so a price of 0 would still be shown.
  const oldPrice = getOldPrice(plan);
  const monthlyPrice = getMonthlyPrice(plan);

  return (
    <View style={styles.card}>
      <View style={styles.stripBox}>
        <LinearGradient colors={STRIP} start={LEFT} end={RIGHT} style={styles.strip} />
      </View>
      {plan.id === SUGGESTED_PLAN_ID && (
        <View style={styles.suggestionRow}>
          <View style={styles.suggestion}>
            <StarPicture />
            <AppText variant="Title_sm" color="onInverse">
              {t('subscription.suggestion')}
            </AppText>
          </View>
        </View>
      )}
      <View style={styles.head}>
        <View style={styles.titles}>
          <AppText variant="Headline_md">{title}</AppText>
          {!!description && (
            <AppText variant="Body_sm" color="secondary">
              {description}
            </AppText>
          )}
        </View>
        {!!discount_percent && (
          <AppBadge
            label={`${discount_percent}% ${t('common.discount')}`}
            color="danger"
            variant="light"
          />
        )}
      </View>
      <View style={styles.prices}>
        {oldPrice !== undefined && (
          <AppText color="tertiary" style={styles.struck}>
            {formatPersianPrice(oldPrice)}
          </AppText>
        )}
        <AppText variant="Headline_xlg">
          {formatPersianPrice(price)}{' '}
          <AppText variant="Title_md_medium" color="secondary">
            {t('common.toman')}
          </AppText>
        </AppText>
        {monthlyPrice !== undefined && (
          <View style={styles.monthly}>
            <AppText variant="Body_sm" color="secondary">
              {t('subscription.equalMonthly')}
            </AppText>
            <AppText variant="Headline_sm" color="brand">
              {formatPersianPrice(monthlyPrice)} {t('common.toman')} / {t('subscription.month')}
            </AppText>
          </View>
        )}
      </View>
      <WideButton title={t('subscription.activePlan', { plan: title })} onPress={onActivatePress} />
      <BenefitRow text={t('subscription.buyPlan1', { n })} />
      {FEATURES.map((key) => (
        <BenefitRow key={key} text={t(key)} />
      ))}
    </View>
  );
}

/**
 * This and the constants after it stand below PlanCard, which is fine because they are read when a
 * card is drawn, after the whole module has run.
 */
const STRIP = ['#8BA2E0', '#E6A6D4'] as const;
/**
 * The gradient's ends are given as fractions of its size: from x 0 to x 1 at half the height, so
 * the colours change from left to right and not downwards.
 */
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };
/**
 * Shared by the card and the box around the strip. If the two differed, the strip's corners would
 * stick out of the card's or leave a gap. It is also the height of that box: the strip is just 6
 * high, too low to hold a curve of 16, so the box is 16 high and clips the strip to the curve.
 */
const CARD_RADIUS = 16;

/**
 * Absolute children are placed from the inside of the border, hence the negative offsets of
 * stripBox, which move it out by the border's width. The suggestion starts 12 above that inner
 * edge; marginTop keeps room for it above the card, and paddingTop, which overrides padding at the
 * top, keeps the content below it. The card itself must not clip its overflow, or the part of the
 * suggestion above the edge would be cut off.
 */
const createPlanCardStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_12,
      marginTop: spacing.sds_12,
      padding: spacing.sds_16,
      paddingTop: spacing.sds_24,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: CARD_RADIUS,
      backgroundColor: color.bg.primary,
    },
    // Over the border, and as round as the card.
    stripBox: {
      position: 'absolute',
      top: -border.border_size_1,
      left: -border.border_size_1,
      right: -border.border_size_1,
      height: CARD_RADIUS,
      overflow: 'hidden',
      borderTopLeftRadius: CARD_RADIUS,
      borderTopRightRadius: CARD_RADIUS,
    },
    strip: { height: 6 },
    // In the middle of the card's upper edge.
    suggestionRow: { position: 'absolute', top: -12, left: 0, right: 0, alignItems: 'center' },
    suggestion: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_4,
      paddingHorizontal: spacing.sds_12,
      borderRadius: radius.full,
      backgroundColor: color.bg.inversePrimary,
    },
    head: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    titles: { flex: 1 },
    prices: {
      padding: spacing.sds_12,
      borderRadius: radius.rounded12,
      backgroundColor: color.canvas.secondary,
    },
    struck: { textDecorationLine: 'line-through' },
    monthly: {
      flexDirection: 'row-reverse',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: spacing.sds_8,
      paddingTop: spacing.sds_8,
      borderTopWidth: border.border_size_1,
      borderColor: color.border.default,
    },
  });
