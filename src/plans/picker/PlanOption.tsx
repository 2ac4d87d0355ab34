/*
 * Draws one plan as a selectable card: radio, title, description and price, with a reduction where
 * there is one. The card keeps no state; the parent says whether it is selected, and a press on
 * the card or on the radio calls the same onSelect. Selection adds a glow, a stronger border and,
 * for plans of 30 days or more, a line with the price per month.
 */
import { AppBadge, AppText, Radio, type Theme, useStyledTheme, useTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatPrice } from '#/core/product/price';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';
import { t } from '#/texts/t';
import { Divider } from '#/widgets/Divider';
import { SoftRadialBackground } from '#/widgets/SoftRadialBackground';
import { SUBSCRIPTION_GRADIENT } from '../gradients';
import { formatPersianPrice, getMonthlyPrice, getOldPrice } from '../planPrices';

/** The light that falls on the chosen plan from its corner. */
const GLOW = {
  light: [
    ['0%', '#EDE9FE'],
    ['35%', '#F8F4FF'],
    ['70%', '#F0F9FF'],
    ['100%', '#F8FAFC'],
  ],
  dark: [
    ['0%', '#3A3357'],
    ['35%', '#2C2A40'],
    ['70%', '#222C3A'],
    ['100%', '#202123'],
  ],
} as const;

interface PlanOptionProps {
  plan: SubscriptionPlan;
  isSelected: boolean;
  onSelect: () => void;
}

export function PlanOption({ plan, isSelected, onSelect }: PlanOptionProps) {
  const styles = useStyledTheme(createPlanOptionStyles);
  const { name } = useTheme();
  // The defaults keep a plan with missing fields drawable: without a price it shows as 0, and
  // without a length it counts as 0 days and gets no monthly line.
  const { title = '', description, price = 0, discount_percent, duration_days = 0 } = plan;
  // Undefined unless the earlier price is higher: 1,500,000 before and 1,200,000 now gives
  // 1,500,000 to strike through, while two equal prices give nothing.
  const oldPrice = getOldPrice(plan);
  // A plan of 7 days gets no monthly price, because scaling it up would show a sum larger than its
  // real price. At 30 days or more the value may still be undefined, when the plan has no price,
  // so the markup checks it again.
  const monthlyPrice = duration_days >= 30 ? getMonthlyPrice(plan) : undefined;

  // The glow comes first among the children so that the rest is painted over it. The badge and the
  // struck price are independent, and either alone is enough to show the reduction row. The double
  // negation turns a percentage of 0 into false; a bare 0 would be rendered as a child, which
  // React Native doesn't allow outside a text.
  return (
    <Pressable
      // Screen readers and keyboards get the radio, which does the same.
      accessible={false}
      tabIndex={-1}
      onPress={onSelect}
      style={[styles.card, isSelected && styles.selectedCard]}
    >
      {isSelected && <SoftRadialBackground glow={GLOW[name]} opacity={1} centre="0%" r="120%" />}
      <LinearGradient
        colors={SUBSCRIPTION_GRADIENT}
        start={{ x: 1, y: 1 }}
        end={{ x: 0, y: 0 }}
        style={styles.strip}
      />
      <View style={styles.row}>
        <Radio accessibilityLabel={title} selected={isSelected} onPress={onSelect} />
        <View style={styles.titles}>
          <AppText variant="Title_md_demibold">{title}</AppText>
          {!!description && (
            <AppText variant="Body_xsm" color="secondary">
              {description}
            </AppText>
          )}
        </View>
        <View>
          {(oldPrice !== undefined || !!discount_percent) && (
            <View style={styles.reduction}>
              {!!discount_percent && <AppBadge label={`${discount_percent}٪`} color="danger" />}
              {oldPrice !== undefined && (
                <AppText variant="Body_sm" color="tertiary" style={styles.struck}>
                  {formatPersianPrice(oldPrice)}
                </AppText>
              )}
            </View>
          )}
          <AppText variant="Headline_sm" textAlign="left">
            {formatPrice(price)}
            {'   '}
            <AppText variant="Body_sm" color="secondary">
              {t('common.toman')}
            </AppText>
          </AppText>
        </View>
      </View>
      {isSelected && monthlyPrice !== undefined && (
        <>
          <Divider dashed />
          <View style={styles.row}>
            <AppText variant="Body_sm" color="secondary" style={styles.titles}>
              {t('subscription.equalMonthly')}
            </AppText>
            <AppText variant="Title_sm">
              {t('subscription.monthlyPerMonth', { price: formatPrice(monthlyPrice) })}
            </AppText>
          </View>
        </>
      )}
    </Pressable>
  );
}

/**
 * The strip is positioned absolutely and takes no room in the layout, hence a top padding of its
 * own for the card. The hidden overflow clips the strip and the glow to the rounded corners.
 */
const createPlanOptionStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_12,
      padding: spacing.sds_12,
      paddingTop: spacing.sds_16,
      overflow: 'hidden',
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
    },
    selectedCard: { borderWidth: 1.5, borderColor: '#4BA0EA' },
    strip: { position: 'absolute', top: 0, left: 0, right: 0, height: 4 },
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    titles: { flex: 1 },
    reduction: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_4 },
    struck: { textDecorationLine: 'line-through' },
  });
