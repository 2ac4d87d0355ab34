import type { HomeCardKey } from '../../src/core/records/HomeCardKey';
import type { ProductCard } from '../../src/core/records/ProductCard';
import { type Call, type CallTable, existing } from '../call';
import { banners } from '../data/banners';
import { findProduct, isPublished, products, toProductCard, typeOf } from '../data/products';
import type { Product } from '../data/records';
import { libraryOf } from '../library';

const published = products.filter(isPublished);
const awaited = products.filter((product) => !isPublished(product));
const popular = published.toSorted((a, b) => (b.sold_count ?? 0) - (a.sold_count ?? 0));
const newest = published.toSorted((a, b) =>
  (b.published_at ?? '').localeCompare(a.published_at ?? ''),
);

const isFree = ({ price }: Product) => price === 0;
const isPaid = ({ price }: Product) => price > 0;
const productsOf = (ids: number[]) => ids.flatMap((id) => findProduct(id) ?? []);

/** As when a course is published while someone pages: the last of a page opens the next one too. */
const withRepeatedTenth = (list: Product[]) => [...list.slice(0, 10), ...list.slice(9)];

/** The platform's lists. Some sections of Home narrow another one's list by a category. */
const lists: Partial<Record<string, (call: Call) => Product[]>> = {
  mostRateProductMonetary: () => popular.filter(isPaid),
  newProductMonetary: () => withRepeatedTenth(newest.filter(isPaid).slice(0, 22)),
  // The platform mixes bundles and a few paid courses into its free list.
  mostRateProductFree: () =>
    popular.filter(
      (product) => isFree(product) || typeOf(product) === 'package' || product.id % 9 === 0,
    ),
  newProductFree: () => newest.filter(isFree).slice(0, 10),
  userRecommendedProducts: () => popular.filter(({ id }) => id % 3 === 0),
  recommendedProducts: () => popular.filter(({ id }) => id % 4 === 0),
  userFavoriteProducts: ({ account }) => productsOf(libraryOf(account).favorites),
  userRecentViewProduct: ({ account }) => productsOf(libraryOf(account).viewed),
  waitForPublishProduct: () => awaited,
  webinarProducts: () => popular.filter((product) => typeOf(product) === 'webinar'),
};

const sections: HomeCardKey[] = [
  'mostRateProductMonetary',
  'mostRateProductFree',
  'newProductMonetary',
  'mostRateProductMonetaryLanguage',
  'mostRateProductMonetaryAi',
  'mostRateProductMonetaryEngineering',
  'mostRateProductMonetaryProgramming',
  'newProductFree',
  'userRecommendedProducts',
  'userFavoriteProducts',
  'waitForPublishProduct',
  'userRecentViewProduct',
  'webinarProducts',
];

const isIn = (category: number) => (product: Product) =>
  product.categories?.some(({ id }) => id === category) ?? false;

function pageOf(all: Product[], { query, account }: Call): ProductCard[] {
  const count = Number(query.count ?? 20);
  const start = (Number(query.page ?? 1) - 1) * count;
  return all.slice(start, start + count).map((product) => toProductCard(product, account));
}

const awaitedCategories = Object.fromEntries(
  awaited.flatMap(({ categories = [] }) => categories.slice(-1).map(({ name, id }) => [name, id])),
);

export const homeCalls: CallTable = {
  'GET v1/banner': () => ({
    data: banners.map(({ id, link }) => ({
      file: `/files/banners/${id}`,
      url: `app:${JSON.stringify(link)}`,
    })),
  }),

  'GET v1/user/overview': () => ({
    data: { slider_order: sections },
  }),

  'GET v1/home/cards/:key': (call) => {
    const list = existing(lists[call.params.key ?? ''], 'فهرست');
    const category = Number(call.query.category_id);
    const all = category ? list(call).filter(isIn(category)) : list(call);
    return {
      data: {
        products: pageOf(all, call),
        title: 'به‌زودی در سوروندا',
        categories: awaitedCategories,
        display_favorites: true,
      },
    };
  },
};
