/*
 * Lists what an account owns, favours and has certificates for, and records how far it has watched
 * a lesson. Lists of own courses start from the ids in the account's library, are narrowed by the
 * query, then sorted, then cut into a page and turned into cards last, so that cards are built for
 * one page alone. The library is shared state: the watch call writes progress into it, while the
 * other calls read from it.
 */
import type { Certificate } from '../../src/core/records/Certificate';
import type { Account } from '../accounts';
import { type CallTable, signedIn } from '../call';
import { toProductCard } from '../data/productCards';
import { findProduct, findProducts, productsIn, watchedPercent } from '../data/products';
import type { Product } from '../data/records';
import { certificatesOf } from '../exams';
import { libraryOf } from '../library';
import { pageOf } from '../paging';

/** Courses that an organisation bought for its people, by account. */
const organizational: Record<number, number[]> = { 1: [1037, 1011] };

/**
 * The kinds a list can be narrowed to. Free and bought go by the course's price as it stands in
 * the data, not by what the account once paid.
 */
const types: Record<string, (product: Product, account: Account) => boolean> = {
  free: ({ price }) => price === 0,
  bought: ({ price }) => price > 0,
  // An account without an entry has no such courses, so the lookup falls back to false.
  organization: ({ id }, account) => organizational[account.id]?.includes(id) ?? false,
};

/** Sorts an account's courses, which come with the last bought first. */
function sorted(list: Product[], { sort, direction }: Record<string, string>, account: Account) {
  const { viewed } = libraryOf(account);
  // Earlier in viewed ranks higher: with 7, 5, 9 viewed, course 7 gets 3, 5 gets 2, 9 gets 1, and
  // a course never viewed gets 0.
  const rank = ({ id }: Product) => (viewed.includes(id) ? viewed.length - viewed.indexOf(id) : 0);
  const value = (product: Product) =>
    sort === 'watchPercent' ? watchedPercent(product, account) : rank(product);
  // Sorting works on a copy and is stable, so courses of equal value stay in the order they were
  // bought. A sort other than order or watchPercent, or none, goes by the last viewed.
  const descending = sort === 'order' ? list : list.toSorted((a, b) => value(b) - value(a));
  // Ascending turns the finished list round, so ties are reversed too.
  return direction === 'asc' ? descending.toReversed() : descending;
}

/** The record of the lists of an account's own courses. */
export const toOwnCard = (product: Product, account: Account) => ({
  ...toProductCard(product, account),
  watch_percent: watchedPercent(product, account),
  categories: product.categories,
});

const withoutCertificate = (account: Account) => {
  const certified = certificatesOf(account).map(({ productId }) => productId);
  return findProducts(libraryOf(account).owned).filter(
    ({ id, hasCertificate }) => hasCertificate && !certified.includes(id),
  );
};

export const ownCourseCalls: CallTable = {
  'GET v1/user/profile/products': signedIn(({ query, account }) => {
    const owned = findProducts(libraryOf(account).owned);
    // A missing or unknown type lets every owned course through instead of giving an empty list.
    const isWanted = types[query.type ?? ''] ?? (() => true);
    const wanted = productsIn(query.category_id, owned).filter(
      (product) => isWanted(product, account) && product.title.includes(query.search ?? ''),
    );
    const { items, pagination } = pageOf(sorted(wanted, query, account), query);
    // Gathered from everything owned, not from the filtered list, so picking one category does not
    // make the other choices vanish. The map is keyed by id, which leaves one entry for a category
    // that several courses share.
    const categories = new Map(
      owned.flatMap(({ categories }) => categories.map((one) => [one.id, one])),
    );
    return {
      data: {
        products: items.map((product) => toOwnCard(product, account)),
        categories: [...categories.values()],
      },
      pagination,
    };
  }),

  'GET v1/user/profile/favorite': signedIn(({ account }) => ({
    data: findProducts(libraryOf(account).favorites).map((one) => toProductCard(one, account)),
  })),

  'POST v1/access/products': signedIn(({ body, account }) => {
    const { owned, subscription } = libraryOf(account);
    const ids = Array.isArray(body.product_ids) ? body.product_ids : [];
    // An active subscription opens any course, so no id is reported; without one, the ids that are
    // not owned come back.
    return {
      invalid_product_ids: subscription?.is_active ? [] : ids.filter((id) => !owned.includes(id)),
    };
  }),

  'POST v1/product/lesson/watch': signedIn(({ body, account }) => {
    const { watched } = libraryOf(account);
    const lesson = Number(body.lesson_id);
    // 90 of 200 seconds gives 45, and a time beyond the duration stops at 100. Missing numbers, or
    // 0 of 0, give NaN, which the next line turns into 0.
    const percent = Math.min(100, Math.round((Number(body.time) / Number(body.duration)) * 100));
    // Progress never falls: after 80, a report of 45 leaves 80, so watching a lesson again from
    // its start loses nothing.
    watched[lesson] = Math.max(watched[lesson] ?? 0, percent || 0);
    return {};
  }),

  'GET v1/user/profile/certificates': signedIn(({ query, account }) => {
    const issued = certificatesOf(account);
    const { items, pagination } = pageOf(
      query.direction === 'asc' ? issued.toReversed() : issued,
      query,
    );
    // The course may no longer be found; its certificate is still listed then, without a name.
    const certificates = items.map(
      ({ id, productId }): Certificate => ({
        certificate_id: id,
        course_name: findProduct(productId)?.title,
      }),
    );
    return { data: certificates, pagination };
  }),

  'GET v1/user/profile/products/nocertificate': signedIn(({ query, account }) => {
    const pending = sorted(withoutCertificate(account), query, account);
    const { items, pagination } = pageOf(pending, query);
    return { data: { products: items.map((one) => toOwnCard(one, account)) }, pagination };
  }),
};
