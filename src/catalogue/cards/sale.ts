import { getProductSalePrice } from '#/core/product/price';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';

interface Sale {
  price: number;
  /** The price without the reduction, when there is one. */
  fullPrice?: number;
}

/** What a course costs now; null when it is free or has no price. */
export function getSale(course: ProductCard): Sale | null {
  const price = getProductSalePrice(course);
  if (price === null || !course.price) return null;
  return price < course.price ? { price, fullPrice: course.price } : { price };
}

/** How much cheaper a course is: a percentage, or a word for a campaign that names none. */
export function getReduction(course: ProductCard): number | string | null {
  const { festival_new: campaign } = course;
  if (campaign) {
    const { is_percent, discount_value } = campaign;
    return is_percent && discount_value ? discount_value : t('festival.amazing');
  }
  const { price, fullPrice } = getSale(course) ?? {};
  if (price === undefined || !fullPrice) return null;
  return Math.round(((fullPrice - price) / fullPrice) * 100) || null;
}
