import type { CartProduct } from '#/core/records/CartProduct';
import { t } from '#/texts/t';

/** What a line costs now. 0 is a price, too. */
export const getLinePrice = ({ price, price_after_discount }: CartProduct): number =>
  price_after_discount ?? price ?? 0;

export const getCartTotal = (cart: readonly CartProduct[]): number =>
  cart.reduce((total, line) => total + getLinePrice(line), 0);

/** What the badge of a line says of its discount; nothing without one, or when it rounds to none. */
export function getDiscountLabel(line: CartProduct): string {
  const { price = 0, sorv_festival: campaign } = line;
  if (campaign) {
    const { is_percent, discount_value } = campaign;
    return is_percent && discount_value ? `%${discount_value}` : t('festival.amazing');
  }
  const reduction = price - getLinePrice(line);
  const percent = reduction > 0 ? Math.round((reduction / price) * 100) : 0;
  return percent ? `%${percent}` : '';
}
