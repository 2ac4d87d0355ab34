/*
 * Answers the calls about a single course: its page, related courses, favorites, ratings and
 * comments. The course in the path is looked up first, which gives a 404 when there is none. What
 * a person did with a course is kept in the library of the account and changed in place, so the
 * next view of the page shows it.
 */
import { type CallTable, existing, signedIn } from '../call';
import { categories, categoryName } from '../data/categories';
import { commentsOf } from '../data/comments';
import { createFreeLesson } from '../data/film';
import { toProductCard } from '../data/productCards';
import {
  chaptersOf,
  findProduct,
  findProducts,
  isPublished,
  productsIn,
  watchedPercent,
} from '../data/products';
import { findSketch } from '../data/sketches';
import { hasAccess, libraryOf } from '../library';
import { pageOf } from '../paging';

const productOf = (key?: string) => existing(findProduct(key), 'آموزش');

/** Learning paths are kept by the same call, under the ids of their subjects. */
const setFavorite = (isFavorite: boolean, message: string) =>
  signedIn(({ params, account }) => {
    // Subjects are tried first, so an id that names one is never looked up as a course. An id that
    // is neither ends in a 404 before the library is touched.
    const id = categoryName(Number(params.id)) ? Number(params.id) : productOf(params.id).id;
    const library = libraryOf(account);
    const others = library.favorites.filter((one) => one !== id);
    // The id is taken out before it goes to the front, so marking it twice makes no duplicate and
    // the latest comes first.
    library.favorites = isFavorite ? [id, ...others] : others;
    return { message };
  });

export const catalogueCalls: CallTable = {
  'GET v1/product/category': () => ({ data: categories }),

  'GET v1/product/:id/show': ({ params, account }) => {
    const product = productOf(params.id);
    const { id } = product;
    const library = libraryOf(account);
    // Looking at a page changes state, though it is a GET: the course moves to the front of those
    // viewed, once each.
    library.viewed = [id, ...library.viewed.filter((one) => one !== id)];

    // The full chapters go out only for a published course that this account may open; others get
    // an empty list. The free lesson doesn't depend on access, only on the course being a video. A
    // course not yet rated shows 0.
    return {
      product: { ...product, commentCount: commentsOf(product).length },
      user: {
        is_buy: library.owned.includes(id),
        is_favorite: library.favorites.includes(id),
        is_notify_on_publish: library.awaited.includes(id),
        watch_times: { total: watchedPercent(product, account) },
        rating: { rate: library.ratings[id] ?? 0 },
      },
      original_lessons:
        isPublished(product) && hasAccess(account, product) ? chaptersOf(product, account) : [],
      lessons: product.attribute_type === 'video' ? [createFreeLesson(id)] : [],
    };
  },

  'GET v1/product/:id/cards': ({ params, account }) => {
    const { id, categories } = productOf(params.id);
    const chosen = findSketch(id)?.related;
    // A list picked by hand wins; without one, the other published courses of the first category
    // stand in.
    const related = chosen
      ? findProducts(chosen)
      : productsIn(categories[0]?.id).filter((one) => one.id !== id && isPublished(one));
    return { data: { recommended_products: related.map((one) => toProductCard(one, account)) } };
  },

  'PUT v1/product/:id/favorite': setFavorite(true, 'به علاقه‌مندی‌های شما اضافه شد.'),
  'DELETE v1/product/:id/favorite': setFavorite(false, 'از علاقه‌مندی‌های شما حذف شد.'),

  'POST v1/product/:id/rate': signedIn(({ params, body, account }) => {
    // A second rating replaces the first.
    libraryOf(account).ratings[productOf(params.id).id] = Number(body.rate);
    return { message: 'امتیاز شما ثبت شد.' };
  }),

  'GET v1/product/:id/comments': ({ params, query }) => {
    const { items, pagination } = pageOf(commentsOf(productOf(params.id)), query);
    return { data: items, pagination };
  },

  // Comments wait for approval, so none shows up in a list.
  'POST v1/product/comment': signedIn(({ body }) => {
    // Called only for its 404 when the comment names no known course.
    productOf(String(body.comment_post_ID));
    return { message: 'دیدگاه شما ثبت شد و پس از تأیید نمایش داده می‌شود.' };
  }),
};
