import { type Call, type CallTable, existing } from '../call';
import { festivals, promotions } from '../data/campaigns';
import { products, toProductCard } from '../data/products';
import { pageOf } from '../paging';

const findFestival = (slug = '') => existing(festivals[slug], 'جشنواره');

function offersOf({ query, params }: Call) {
  const { courses } = findFestival(params.slug);
  const offered = products.filter(
    ({ id, categories = [] }) =>
      courses.includes(id) &&
      (!query.category_id || categories.some((one) => String(one.id) === query.category_id)),
  );
  return query.sort === 'new'
    ? offered.toSorted((a, b) => (b.published_at ?? '').localeCompare(a.published_at ?? ''))
    : offered.toSorted((a, b) => (b.sold_count ?? 0) - (a.sold_count ?? 0));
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
      products
        .filter(({ categories = [] }) => categories.some(({ id }) => id === category))
        .slice(0, 8)
        .map((one) => toProductCard(one, account));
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
