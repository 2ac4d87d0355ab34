/*
 * Fills the Home screen: its banners, the order of its sections and the cards in each list. The
 * catalogue is split and sorted once at load, and each list is a function that narrows one of
 * those results or reads the account's library when it is called. A request for cards picks a list
 * by key, narrows it by category, takes a page and makes cards of it.
 */
import type { HomeCardKey } from '../../src/core/records/HomeCardKey';
import { type Call, type CallTable, existing } from '../call';
import { banners } from '../data/banners';
import { toProductCard } from '../data/productCards';
import {
  byAge,
  bySales,
  findProducts,
  isPublished,
  products,
  productsIn,
  typeOf,
} from '../data/products';
import type { Product } from '../data/records';
import { libraryOf } from '../library';
import { pageOf } from '../paging';

/**
 * Filtered once from the catalogue; the two sorted lists below are copies made from it, so
 * unpublished courses appear in neither.
 */
const published = products.filter(isPublished);
const awaited = products.filter((product) => !isPublished(product));
const popular = published.toSorted(bySales);
const newest = published.toSorted(byAge);

const isFree = ({ price }: Product) => price === 0;
const isPaid = ({ price }: Product) => price > 0;

/** As when a course is published while someone pages: the last of a page opens the next one too. */
const withRepeatedTenth = (list: Product[]) => [...list.slice(0, 10), ...list.slice(9)];

/** The platform's lists. Some sections of Home narrow another one's list by a category. */
const lists: Partial<Record<string, (call: Call) => Product[]>> = {
  mostRateProductMonetary: () => popular.filter(isPaid),
  // Up to 22 courses become 23 entries: the first ten, then everything from the tenth on, so the
  // same course stands at places 10 and 11. With fewer than ten courses nothing is repeated.
  newProductMonetary: () => withRepeatedTenth(newest.filter(isPaid).slice(0, 22)),
  // The platform mixes bundles and a few paid courses into its free list.
  mostRateProductFree: () =>
    popular.filter(
      (product) => isFree(product) || typeOf(product) === 'package' || product.id % 9 === 0,
    ),
  // Cut to ten before the category is applied, so a narrowed list may be shorter still.
  newProductFree: () => newest.filter(isFree).slice(0, 10),
  // Picked by id and not by taste, so the list is the same for everyone and on each run.
  userRecommendedProducts: () => popular.filter(({ id }) => id % 3 === 0),
  recommendedProducts: () => popular.filter(({ id }) => id % 4 === 0),
  // Read at call time, so a course marked as a favorite since the last call is included.
  userFavoriteProducts: ({ account }) => findProducts(libraryOf(account).favorites),
  userRecentViewProduct: ({ account }) => findProducts(libraryOf(account).viewed),
  waitForPublishProduct: () => awaited,
  webinarProducts: () => popular.filter((product) => typeOf(product) === 'webinar'),
};

/**
 * The order here is the order sent to the app. Some keys, such as mostRateProductMonetaryAi, have
 * no entry in lists and cannot be asked for as a card key themselves.
 */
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

/**
 * Maps category names to ids, taking only the last category of each awaited course. Courses that
 * share a category give one entry, and a course without categories gives none.
 */
const awaitedCategories = Object.fromEntries(
  awaited.flatMap(({ categories }) => categories.slice(-1).map(({ name, id }) => [name, id])),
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
    // A key without a list is caught here, before anything is called.
    const list = existing(lists[call.params.key ?? ''], 'فهرست');
    const { query, account } = call;
    // The category is applied before paging; otherwise a page could come back half empty while
    // matching courses wait on later ones.
    const { items } = pageOf(productsIn(query.category_id, list(call)), query, 20);
    return {
      data: {
        products: items.map((product) => toProductCard(product, account)),
        title: 'به‌زودی در سوروندا',
        categories: awaitedCategories,
        display_favorites: true,
      },
    };
  },
};
