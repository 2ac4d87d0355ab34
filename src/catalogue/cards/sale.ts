import { getPrice, getProductSalePrice } from '#/core/product/price';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';

interface Sale {
  price: number;
  /** The price without the reduction, where both are shown. */
  fullPrice?: number;
}

/** What a course costs now; null when it is free or nobody says. */
export function getSale(course: ProductCard): Sale | null {
  const price = getProductSalePrice(course);
  if (price === null || !course.price) return null;
  const isReduced = price < course.price && Boolean(price || course.festival_new);
  return isReduced ? { price, fullPrice: course.price } : { price };
}

/** The price in words; '' when a campaign doesn't name its own. */
export function getPriceText(course: ProductCard): string {
  const price = getProductSalePrice(course);
  return price === null && course.price ? '' : getPrice(price ?? 0);
}

/** The compact cards of campaigns and Home show a discount only above 0. */
export const withoutEmptyDiscount = (course: ProductCard): ProductCard =>
  course.price_after_discount === 0 ? { ...course, price_after_discount: undefined } : course;

/** How much cheaper a course is: a percentage, or a word for a campaign that names none. */
export function getReduction(course: ProductCard): number | string | null {
  const { price: fullPrice, festival_new: campaign } = course;
  if (campaign) {
    const { is_percent, discount_value } = campaign;
    return is_percent && discount_value ? discount_value : t('festival.amazing');
  }
  const price = getProductSalePrice(course);
  if (price === null || !fullPrice || price >= fullPrice) return null;
  return Math.round(((fullPrice - price) / fullPrice) * 100) || null;
}
