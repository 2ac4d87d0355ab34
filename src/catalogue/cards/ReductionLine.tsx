/*
 * Pairs the full price from getSale with the reduction from getReduction, and draws them only when
 * both are there.
 */
import { AppBadge, AppText, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '#/core/product/price';
import type { ProductCard } from '#/core/records/ProductCard';
import { getReduction, getSale } from './sale';

interface ReductionLineProps {
  course: ProductCard;
  /** Stands after the reduction. */
  children?: ReactNode;
}

/** The full price struck through, and how much less it is now; nothing without a reduction. */
export function ReductionLine({ course, children }: ReductionLineProps) {
  const styles = useStyledTheme(createReductionLineStyles);
  const fullPrice = getSale(course)?.fullPrice;
  const reduction = getReduction(course);
  // A zero counts as missing too. The children go with the line: the countdown that
  // ProductHorizontalItem passes is not mounted without a reduction.
  if (!fullPrice || !reduction) return null;

  // A number becomes a label such as %20, while a reduction that is already text, such as the name
  // of a campaign, is shown as it is.
  return (
    <View style={styles.line}>
      <AppText variant="Body_xxsm" color="tertiary" style={styles.struck}>
        {formatPrice(fullPrice)}
      </AppText>
      <AppBadge
        label={typeof reduction === 'number' ? `%${reduction}` : reduction}
        color="danger"
        size="xsm"
        appearance="rounded"
      />
      {children}
    </View>
  );
}

const createReductionLineStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    line: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_4 },
    struck: { textDecorationLine: 'line-through' },
  });
