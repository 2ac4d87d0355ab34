/*
 * Answers the calls for festivals and promotion pages from fixed data. Both look up their slug
 * first, with a 404 for an unknown one, and then turn products into cards for the account that
 * asks, since a card depends on who sees it.
 */
import { type Call, type CallTable, existing } from '../call';
import { festivals, promotions } from '../data/campaigns';
import { toProductCard } from '../data/productCards';
import { byAge, bySales, productsIn } from '../data/products';
import { pageOf } from '../paging';

const findFestival = (slug = '') => existing(festivals[slug], 'جشنواره');

function offersOf({ query, params }: Call) {
  const { courses } = findFestival(params.slug);
  // Any sort other than new, or none, falls back to sales.
  return productsIn(query.category_id)
    .filter(({ id }) => courses.includes(id))
    .toSorted(query.sort === 'new' ? byAge : bySales);
}

export const campaignCalls: CallTable = {
  'GET v1/festivals/:slug': ({ params }) => {
    const { festival, categories } = findFestival(params.slug);
    return { data: { festival, categories } };
  },

  'GET v1/festivals/:slug/products': (call) => {
    const { items, pagination } = pageOf(offersOf(call), call.query);
    return {
      data: { products: items.map((one) => toProductCard(one, call.account)), pagination },
    };
  },

  'GET v1/promotions/:slug': ({ params, account }) => {
    const promotion = existing(promotions[params.slug ?? ''], 'صفحه');
    const cardsOf = (category: number) =>
      productsIn(category)
        .slice(0, 8)
        .map((one) => toProductCard(one, account));
    // The category of a section is replaced by up to eight of its cards; a section without one
    // gets an empty list.
    return {
      promotion: {
        ...promotion,
        sections: promotion.sections.map(({ category, ...section }) => ({
          ...section,
          products: category ? cardsOf(category) : [],
        })),
      },
    };
  },
};
