import type { CartProduct } from '../../src/core/records/CartProduct';
import type { ProductCard } from '../../src/core/records/ProductCard';
import type { Account } from '../accounts';
import { libraryOf } from '../library';
import { createChapters, lessonsOf } from './courseContents';
import { createProduct } from './createProduct';
import type { CourseChapter, Product } from './records';
import { findSketch, sketches } from './sketches';

const chaptersById = new Map(sketches.map((sketch) => [sketch.id, createChapters(sketch)]));

export const products = sketches.map((sketch) =>
  createProduct(sketch, chaptersById.get(sketch.id) ?? []),
);

/** By id, stock code or slug, as links have them. */
export const findProduct = (key: string | number = ''): Product | undefined =>
  products.find(({ id, sku, slug }) => String(id) === String(key) || sku === key || slug === key);

export const isPublished = ({ status }: Product) => status === 'published';

/** What lists call a product: "video", "package", "webinar", … */
export const typeOf = ({ id }: Product) => findSketch(id)?.type ?? 'course';

/** The chapters with what an account has watched of them. */
export function chaptersOf(product: Product, account: Account | null): CourseChapter[] {
  const { watched } = libraryOf(account);
  return (chaptersById.get(product.id) ?? []).map(({ name, steps }) => ({
    name,
    // The platform stores what is played before what is read; each step's `order` tells its place.
    steps: steps
      .toSorted((one, other) => Number(other.type === 'lesson') - Number(one.type === 'lesson'))
      .map((step) =>
        step.type === 'lesson' ? { ...step, watch_percent: watched[step.id] ?? 0 } : step,
      ),
  }));
}

/** How much of a course's lessons an account has watched. */
export function watchedPercent(product: Product, account: Account | null): number {
  const lessons = lessonsOf(chaptersOf(product, account));
  const total = lessons.reduce((sum, { watch_percent = 0 }) => sum + watch_percent, 0);
  return lessons.length ? Math.round(total / lessons.length) : 0;
}

const secondsUntil = (time: string | undefined) =>
  time ? Math.round((new Date(time).getTime() - Date.now()) / 1000) : undefined;

/** The record of lists, as one account sees it. */
export function toProductCard(product: Product, account: Account | null): ProductCard {
  const { id, sku, slug, title, attribute_type, price, hasCertificate, instructors } = product;
  const { shortTitle, priceAfterDiscount, campaign } = findSketch(id) ?? {};
  const { owned, favorites, awaited } = libraryOf(account);
  const sale = product.sorv_festival;
  return {
    id,
    sku,
    slug,
    type: typeOf(product),
    attribute_type,
    title,
    title_short: shortTitle,
    status: isPublished(product) ? 'published' : (product.progress_status ?? 'planning'),
    price,
    price_after_discount: priceAfterDiscount,
    festival_new:
      campaign && sale
        ? {
            is_percent: sale.is_percent,
            discount_value: sale.discount_value,
            price_on_festival: sale.total_price,
          }
        : undefined,
    deadline: campaign ? secondsUntil(sale?.expire_time) : undefined,
    is_buy: owned.includes(id),
    is_favorite: favorites.includes(id),
    is_notify_on_publish: awaited.includes(id),
    watchTime_Percent: watchedPercent(product, account),
    hasCertificate,
    instructors,
    duration: product.duration,
    ...picturesOf(product),
  };
}

const picturesOf = ({ svg_featured_image, png_featured_image }: Product) => ({
  svg_featured_image,
  png_featured_image,
});

export function toCartProduct(product: Product): CartProduct {
  const { id, title, price, sorv_festival } = product;
  return {
    id,
    title,
    price,
    price_after_discount: sorv_festival?.total_price,
    sorv_festival,
    ...picturesOf(product),
  };
}
