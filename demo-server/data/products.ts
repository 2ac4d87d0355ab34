import type { Account } from '../accounts';
import { findById } from '../findById';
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

export const findProducts = (ids: number[]) => ids.flatMap((id) => findProduct(id) ?? []);

/** Those of a category; without one, all. */
export const productsIn = (category?: number | string, list = products) =>
  Number(category) ? list.filter(({ categories }) => findById(categories, category)) : list;

export const bySales = (a: Product, b: Product) => b.sold_count - a.sold_count;
export const byAge = (a: Product, b: Product) =>
  (b.published_at ?? '').localeCompare(a.published_at ?? '');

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
