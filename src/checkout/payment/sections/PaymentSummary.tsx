/*
 * Lists the rows of an order's price: the original amount, then the discounts above zero, and
 * under a dashed line what is left to pay. The discounts come from getDiscounts, while
 * payableAmount is shown as handed in and isn't worked out from the rows above it.
 */
import { commonStyles } from 'design-system';
import type { CheckoutFinancial } from '#/core/records/CheckoutDetail';
import { SummaryRow } from '#/payment/SummaryRow';
import { t } from '#/texts/t';
import { Divider } from '#/widgets/Divider';
import { getDiscounts } from '../checkoutAmounts';

interface PaymentSummaryProps {
  /**
   * Any amount may be missing; without original_amount the first row shows 0.
   */
  financial: Partial<CheckoutFinancial>;
  itemsCount: number;
  payableAmount: number;
}

/** What the order costs, and what makes it cheaper. */
export function PaymentSummary({ financial, itemsCount, payableAmount }: PaymentSummaryProps) {
  // Each value is compared with 0 below: a bare 0 before && would itself be rendered, and React
  // Native takes no number outside a Text.
  const { campaign, coupon, total } = getDiscounts(financial);
  return (
    <>
      <SummaryRow
        label={t('cart.totalCoursesAmount', { n: itemsCount })}
        amount={financial.original_amount ?? 0}
      />
      {campaign > 0 && (
        <SummaryRow label={t('cart.festivalDiscount')} amount={campaign} color="success" />
      )}
      {coupon > 0 && (
        <SummaryRow label={t('cart.couponDiscount')} amount={coupon} color="success" />
      )}
      {total > 0 && (
        <SummaryRow label={t('cart.totalDiscounts')} amount={total} color="success" emphasized />
      )}
      <Divider dashed style={commonStyles.mt6} />
      <SummaryRow
        label={t('cart.priceToPay')}
        amount={payableAmount}
        color="brand"
        emphasized
        freeWhenZero
      />
    </>
  );
}
