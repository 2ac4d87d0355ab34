/*
 * Answers the small calls that stand apart from the other subjects: layout, notices, the running
 * build, place, provinces, settings and statistics. Only the layout depends on who asks, since it
 * reads the cart of the account on every call. The rest return fixed data built once when the
 * module loads.
 */
import type { CallTable } from '../call';
import { cartOf } from '../carts';
import { toCartProduct } from '../data/productCards';

/**
 * City ids come from the province id and the place in the list, so 8 gives 800, 801 and 802.
 * Reordering the cities changes their ids, and a hundred or more in one province could run into
 * another province's range.
 */
const provinces = [
  { id: 8, name: 'تهران', cities: ['تهران', 'ری', 'شمیرانات'] },
  { id: 4, name: 'اصفهان', cities: ['اصفهان', 'کاشان', 'نجف‌آباد'] },
  { id: 17, name: 'فارس', cities: ['شیراز', 'مرودشت', 'جهرم'] },
  { id: 11, name: 'خراسان رضوی', cities: ['مشهد', 'نیشابور', 'سبزوار'] },
].map(({ id, name, cities }) => ({
  id,
  name,
  cities: cities.map((city, index) => ({ id: id * 100 + index, name: city })),
}));

/**
 * An id without an entry here is answered with an empty message, not with a refusal.
 */
const notices: Record<string, string> = {
  checkout: 'پس از پرداخت، آموزش‌ها بی‌درنگ در بخش «آموزش‌های من» باز می‌شوند.',
};

export const commonCalls: CallTable = {
  'GET v1/layout': ({ account }) => ({
    data: {
      cart: cartOf(account).products.map(toCartProduct),
      sorv_festival: [{ is_active: true, fab_first_title: 'جشنواره یادگیری' }],
    },
  }),

  'GET v1/notices/:id': ({ params }) => ({ data: { message: notices[params.id ?? ''] ?? '' } }),

  // The build that is running: nobody is asked to update.
  'GET v1/code/push': () => ({
    target_version: 20_002_008,
    force: false,
    frequency: 'once',
    nonce: 'n1',
    text: 'نسخه جدید منتشر شد.',
    target_version_link: '/files/app.apk',
  }),

  'GET v1/ip/info': () => ({ country: 'Iran' }),
  'GET v1/provinces': () => ({ data: provinces }),
  'GET v1/settings/global/captcha': () => ({ data: { captcha: false } }),
  'GET v1/static': () => ({
    data: { statistics: { countOfProducts: 17_400, categoriesCount: 500 } },
  }),
};
