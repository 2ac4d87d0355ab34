import { ThousandSeparator } from 'design-system';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';

/** "1,234,567"; a text comes back as it is. */
export const formatPrice = (price: number | string, withSlashes = false): string =>
  ThousandSeparator<string>(price, withSlashes);

/** "1,234,567 تومان" */
export const formatToman = (amount: number | string) =>
  t('course.toman', { n: formatPrice(amount) });

export function getPrice(price: number, withUnit = true): string {
  if (price === 0) return t('course.free');
  return withUnit ? formatToman(price) : formatPrice(price);
}

/** What a product costs now, which may be nothing; null when it is free or nobody says. */
export function getProductSalePrice(
  product: Pick<ProductCard, 'price' | 'price_after_discount' | 'festival_new'>,
): number | null {
  const { price, price_after_discount, festival_new } = product;
  if (!price) return null;
  return festival_new ? (festival_new.price_on_festival ?? null) : (price_after_discount ?? price);
}
