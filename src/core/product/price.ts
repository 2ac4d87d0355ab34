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

/** What a product costs now; null when it has no price to speak of. */
export function getProductSalePrice(
  product: Pick<ProductCard, 'price' | 'price_after_discount' | 'festival_new'>,
): number | null {
  if (!product.price) return null;
  if (product.festival_new) return product.festival_new.price_on_festival ?? product.price;
  // Lists send 0 where there is no discount; a course is free by its price alone.
  return product.price_after_discount || product.price;
}
