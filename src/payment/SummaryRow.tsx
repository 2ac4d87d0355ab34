/*
 * Renders one line of a payment summary in the shared row style: a label, and an amount with its
 * unit nested in the same text so that they wrap as one.
 */
import { AppText, useStyledTheme } from 'design-system';
import { View } from 'react-native';
import { formatPrice } from '#/core/product/price';
import { t } from '#/texts/t';
import { createPaymentScreenStyles } from './createPaymentScreenStyles';

interface SummaryRowProps {
  label: string;
  amount: number;
  color?: 'primary' | 'success' | 'brand';
  emphasized?: boolean;
  /**
   * Puts the word for free in place of an amount of 0 or less; without it such an amount is shown
   * as a number.
   */
  freeWhenZero?: boolean;
}

export function SummaryRow({
  label,
  amount,
  color = 'primary',
  emphasized = false,
  freeWhenZero = false,
}: SummaryRowProps) {
  const styles = useStyledTheme(createPaymentScreenStyles);
  // Shared by the amount and the word for free, so both look alike.
  const numberVariant = emphasized ? 'Headline_xsm' : 'Title_sm';
  return (
    <View style={styles.row}>
      <AppText
        variant={emphasized ? 'Headline_xxsm' : 'Title_sm'}
        color={color}
        style={styles.label}
      >
        {label}
      </AppText>
      {freeWhenZero && amount <= 0 ? (
        <AppText variant={numberVariant} color={color}>
          {t('course.free')}
        </AppText>
      ) : (
        <AppText variant={numberVariant} color={color} style={styles.amount}>
          {formatPrice(amount)}{' '}
          <AppText variant={emphasized ? 'Title_sm' : 'Title_xsm'} color={color}>
            {t('common.toman')}
          </AppText>
        </AppText>
      )}
    </View>
  );
}
