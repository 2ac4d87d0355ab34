import { toPersianNumbers } from '#/core/digits';
import { formatPrice } from '#/core/product/price';

const MILLION = 1_000_000;
const THOUSAND = 1_000;

/** "۳ میلیون تومان", "۲۵۰ هزار تومان" or "۱,۲۳۴,۵۶۷ تومان": as briefly as the amount allows. */
export function formatWalletBalance(amount: number): string {
  const isWhole = (unit: number) => amount >= unit && amount % unit === 0;
  const text = isWhole(MILLION)
    ? `${amount / MILLION} میلیون تومان`
    : isWhole(THOUSAND)
      ? `${formatPrice(amount / THOUSAND)} هزار تومان`
      : `${formatPrice(amount)} تومان`;
  return toPersianNumbers(text);
}
