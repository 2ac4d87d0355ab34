/*
 * Runs the app's own API clients against the demo server within one process, so that both sides
 * have to agree on addresses, bodies and headers. The clients' fetch is replaced by the server's
 * request method; the table then compares what a client call sent, as the server's log has it,
 * with a written address and body. The money tests follow whole purchases and look at the replies
 * instead. Who is asking depends on the token in storage, and the server's state lives on from
 * test to test until it is reset.
 */
import { Hono } from 'hono';
import { festivalApi } from '#/campaigns/festival/festivalApi';
import { cartApi } from '#/core/api/cartApi';
import { commonApi } from '#/core/api/commonApi';
import { courseApi } from '#/core/api/courseApi';
import { orderApi } from '#/core/api/orderApi';
import { subscriptionApi } from '#/core/api/subscriptionApi';
import { userApi } from '#/core/api/userApi';
import type { RequestHandle } from '#/core/http/HttpService';
import { http } from '#/core/http/http';
import { storage } from '#/core/storage';
import { foldersApi } from '#/my-courses/folders/foldersApi';
import { walletApi } from '#/orders/wallet/walletApi';
import { createApi } from './api';
import { calls } from './calls';
import { paymentCalls } from './calls/cart';
import { controls } from './controls';
import { gateway } from './gateway';

// Jest lifts this above the imports, so the clients are already built on these addresses when they
// load. The paths have to match the mount points of the server below; the host is never looked up.
jest.mock('#/platform/settings', () => ({
  settings: {
    BASE_URL: 'http://demo/api/',
    PAYMENT_SERVICE_URL: 'http://demo/payment-service/api/v1/',
  },
}));

/**
 * Hono tries routes in the order they were added, so the page for any other GET has to come last.
 * The payment calls have a mount of their own, as their base address already ends in v1.
 */
const server = new Hono()
  .route('/api', createApi(calls))
  .route('/payment-service/api/v1', createApi(paymentCalls))
  .route('/__demo', controls)
  .route('/gateway', gateway)
  .get('*', (context) => context.html('The app'));
// Hono answers a request without opening a port. Only the path and query of the address decide the
// route, so the made-up host does no harm.
globalThis.fetch = async (url, init) => server.request(String(url), init);

const paging = { page: 1, limit: 20 };
/**
 * The key use_SnapPay has to be there even though it is false: the server checks for its presence
 * and only then answers with the address of a bank. Without it the reply would hold info for a
 * store's billing, and the test that pays at the bank would have no address to post to.
 */
const pay = {
  use_credit: false,
  use_ApWallet: false,
  use_ApDirectDebit: false,
  Ap_wallet_credit: '0',
  directDebit_Amount: 0,
  use_SnapPay: false,
  mobile: '09121234567',
};
const comment = { comment: 'عالی بود', comment_post_ID: '1001' };
const note = { note: '<p>یادداشت</p>', time: '00:01:20', product_id: 1001, lesson_id: -1 };
const watchTime = { duration: 300, time: 30, lesson_id: '1001002', product_id: '1001' };
const purchase = { plan_id: 10, gateway: 'auto', platform: 'application' } as const;
const mobile = '09121234567';
const code = '12345';
const password = { old_password: 'a', password: 'b', password_confirmation: 'b' };
const message = {
  email: 'sara@example.com',
  mobile,
  name: 'سارا',
  subject: 'پرسش',
  text: 'سلام',
  recaptcha_token: '',
};

/** "METHOD path?query", the call, and its body when it has one. */
const table: [string, RequestHandle<unknown>, object?][] = [
  ['GET v1/layout', commonApi.layout()],
  ['GET v1/notices/checkout', commonApi.pageNotice('checkout')],
  ['GET v1/code/push', commonApi.checkForHardUpdate()],
  ['GET v1/ip/info', commonApi.ipInfo()],
  ['GET v1/provinces?with_cities=true', commonApi.provinces()],
  ['GET v1/settings/global/captcha', commonApi.captcha()],
  ['GET v1/static', commonApi.static()],

  ['POST v1/cart/add/1006', cartApi.add(1006)],
  ['POST v1/cart/remove/1023', cartApi.remove(1023)],
  ['GET v1/cart', cartApi.getBasket()],
  ['GET v1/checkout', cartApi.checkoutDetail()],
  ['POST v1/checkout/pay', cartApi.pay(pay), pay],
  [
    'POST payment/check-eligibility',
    cartApi.checkPaymentMethodAvailability({ gateway: 'snappay', amount: 500_000 }),
    { gateway: 'snappay', amount: 500_000 },
  ],
  ['POST v1/checkout/credentials', cartApi.credentials({ mobile }), { mobile }],
  ['POST v1/checkout/otp/validate', cartApi.verifyMobile({ mobile, code }), { mobile, code }],
  ['GET v1/cart/coupon/validate?coupon_code=OFF10', cartApi.addDiscount('OFF10')],
  ['GET v1/cart/coupon/delete?coupon_code=OFF10', cartApi.removeDiscount('OFF10')],
  ['GET v1/checkout/recommend?count=8', cartApi.getRecommended(8)],
  ['GET v1/ap/direct/status', cartApi.directPayment()],
  ['POST v1/ap/direct/contract', cartApi.directContract()],
  ['GET v1/wallet/get/getBalance', cartApi.apWallet()],

  ['POST v1/order/register/1050', orderApi.registerFree(1050)],
  ['POST v1/order/pre-register/1020', orderApi.preRegister(1020)],
  ['POST v1/order/repayment/48406', orderApi.repay(48_406)],
  ['POST v1/order/factor', orderApi.getFactor(48_101), { order_id: 48_101 }],
  ['POST v1/order/factor/submit/mobile', orderApi.submitMobile(mobile), { mobile }],
  ['POST v1/order/factor/verify/mobile', orderApi.verifyMobile({ mobile, code }), { mobile, code }],
  [
    'POST v1/order/factor/nationalCode',
    orderApi.submitNationalCode('0012345679'),
    { national_code: '0012345679' },
  ],
  [
    'GET v1/order/validate/48406?id=48406&status=true&type=course',
    orderApi.validateOrder({ id: 48_406, status: true, type: 'course' }),
  ],
  ['POST v1/order/cancel/48406', orderApi.cancelOrder(48_406)],
  ['GET v1/order/show/48101', orderApi.order(48_101)],
  ['GET v1/user/profile/credit/transaction', walletApi.getCreditTransactions()],
  ['POST v1/order/credit', walletApi.buyCredit({ credit: 200_000 }), { credit: 200_000 }],

  ['GET v1/subscription/plans', subscriptionApi.plans()],
  ['GET v1/subscription/status', subscriptionApi.status()],
  [
    'POST v1/subscription/coupon/validate',
    subscriptionApi.validateCoupon({ coupon_code: 'OFF10', plan_id: 10 }),
    { coupon_code: 'OFF10', plan_id: 10 },
  ],
  ['POST v1/subscription/purchase', subscriptionApi.purchase(purchase), purchase],
  [
    'GET v1/subscription/verify?id=1&order_id=2&status=true',
    subscriptionApi.verify({ id: 1, order_id: 2, status: 'true' }),
  ],

  ['GET v1/product/1001/show?showProduct=1', courseApi.product(1001)],
  ['PUT v1/product/1001/favorite', courseApi.fav(1001), { id: 1001, type: 'product' }],
  ['DELETE v1/product/1001/favorite', courseApi.unfav(1001)],
  ['GET v1/product/1001/cards', courseApi.cards(1001)],
  ['GET v1/product/1001/comments?page=1&limit=20', courseApi.comments(1001, paging)],
  ['POST v1/product/comment', courseApi.postComment(comment), comment],
  [
    'GET v1/product/1001/question?page=1&limit=20&showHtml=1',
    courseApi.questions(1001, { ...paging, showHtml: 1 }),
  ],
  [
    'POST v1/product/1001/question',
    courseApi.postQuestion(1001, { content: '<p>؟</p>' }),
    { content: '<p>؟</p>' },
  ],
  [
    'PATCH v1/product/1001/question/70001',
    courseApi.editQuestion(1001, 70_001, { content: '<p>!</p>' }),
    { content: '<p>!</p>' },
  ],
  ['DELETE v1/product/1001/question/70001', courseApi.deleteQuestion(1001, 70_001)],
  ['POST v1/product/1001/question/70001/like', courseApi.likeQuestion(1001, 70_001)],
  ['DELETE v1/product/1001/question/70001/like', courseApi.dislikeQuestion(1001, 70_001)],
  ['POST v1/user/notes/store', courseApi.createNote(note), note],
  [
    'PATCH v1/user/notes/update',
    courseApi.updateNote(900, '<p></p>'),
    { id: 900, note: '<p></p>' },
  ],
  ['DELETE v1/user/notes/destroy', courseApi.deleteNote(900), { id: 900 }],
  ['GET v1/product/1001/notes?page=1&limit=20', courseApi.productNotes(1001, paging)],
  ['GET v1/product/1001/lessons/1001002/notes', courseApi.lessonNotes(1001, 1_001_002)],
  ['POST v1/product/lesson/watch', courseApi.updateWatchTime(watchTime), watchTime],
  ['POST v1/product/1001/rate', courseApi.rate(1001, 5), { rate: 5 }],
  ['POST v1/order/register/1050', courseApi.register(1050)],

  ['GET v1/user/folders', foldersApi.getFolders()],
  ['GET v1/user/folders/product/1001', foldersApi.getFoldersProduct(1001)],
  ['GET v1/user/folders/1/products?page=1&limit=10', foldersApi.getProduct(1, 1, 10)],
  ['POST v1/user/folders/store?title=a+%26+b', foldersApi.createFolder('a & b')],
  [
    'PUT v1/user/folders/1/update',
    foldersApi.editFolder(1, 'درس & تمرین'),
    { id: 1, title: 'درس & تمرین' },
  ],
  [
    'PUT v1/user/folders/1/product/1001',
    foldersApi.setProductToFolder(1, 1001),
    { id: 1, product_id: 1001 },
  ],
  ['DELETE v1/user/folders/1/product/1001', foldersApi.removeProductFromFolder(1, 1001)],
  ['DELETE v1/user/folders/1/delete', foldersApi.removeFolder(1)],

  ['GET v1/user/profile', userApi.getProfile()],
  ['GET v1/user/profile?additional=true', userApi.getProfile(true)],
  ['PATCH v1/user/profile', userApi.updateProfile({ zip_code: null }), { zip_code: null }],
  [
    'POST v1/user/profile/confirmation/request',
    userApi.requestVerify({ type: 'mobile', value: mobile }),
    { type: 'mobile', value: mobile },
  ],
  [
    'POST v1/user/profile/confirmation/verify',
    userApi.verify({ type: 'mobile', code, mobile }),
    { type: 'mobile', code, mobile },
  ],
  ['PATCH v1/user/profile/password/update', userApi.updatePassword(password), password],
  [
    'GET v1/user/profile/products?page=1&limit=20&type=all',
    userApi.getProducts({ ...paging, type: 'all' }),
  ],
  ['GET v1/user/profile/favorite', userApi.getWishlist()],
  [
    'GET v2/order/user/history?page=1&limit=20&direction=desc',
    userApi.getOrdersV2({ ...paging, direction: 'desc' }),
  ],
  ['GET v1/user/profile/certificates?page=1&limit=20', userApi.certificates(paging)],
  [
    'GET v1/user/profile/products/nocertificate?page=1&limit=20',
    userApi.productsWithPendingCertificate(paging),
  ],
  ['POST v1/contact/us', userApi.contactUs(message), message],
  [
    'POST v1/access/products',
    userApi.getInvalidSavedProducts([1001, 2]),
    { product_ids: [1001, 2] },
  ],
  ['GET v1/user/profile/products/comments', userApi.getProductComments()],
  ['GET v1/order/user/history', userApi.getOrders()],
  ['GET v1/provinces?with_cities=true', userApi.getProvinces()],
];

/**
 * Reads the log and then deletes it, so that the next row finds its own request at the front.
 * Calls to the controls don't go through createApi and therefore don't show up in the log
 * themselves.
 */
async function takeReceivedRequest() {
  const requests = await (await server.request('/__demo/requests')).json();
  await server.request('/__demo/requests', { method: 'DELETE' });
  return requests[0];
}

/**
 * The token has to be spelled as tokenOf in accounts.ts does it, or the server takes the caller
 * for a guest.
 */
const signInAs = (id: number) => storage.setToken({ token: `demo-token-${id}`, user: { id } });

// Runs before the money tests as well, which then sign in as somebody else where they need to.
beforeEach(() => signInAs(1));

// The body comes through a rest parameter because many rows have only two items. With a third
// named parameter Jest would hand those rows its done callback in that place and wait for it to be
// called. State isn't reset between rows, so a row sees what earlier ones have changed.
test.each(table)('%s', async (address, call, ...[body]) => {
  // This has to resolve before anything is compared, so a row also fails when the server answers
  // its call with an error such as 404.
  await call.fetch();
  const received = await takeReceivedRequest();
  // The log holds the query decoded; URLSearchParams encodes it again in one fixed way. A title of
  // a & b therefore reads title=a+%26+b in the table, however the client wrote it.
  const query = new URLSearchParams(received.query).toString();
  expect(`${received.method} ${received.path}${query && `?${query}`}`).toBe(address);
  // A row without a body asserts that nothing was sent: the server logs an empty record for an
  // empty body. For a GET it logs the same without looking.
  expect(received.body ?? {}).toEqual(body ?? {});
  expect(received.headers).toMatchObject({
    accept: 'application/json',
    'content-type': 'application/json; charset=utf-8',
    platform: 'application',
  });
  // This one call has to go out without the token although somebody is signed in.
  const isPublic = address === 'GET v1/static';
  expect(received.headers.authorization).toBe(isPublic ? undefined : 'Bearer demo-token-1');
});

test('a call that the server does not know is refused', async () => {
  // The catch-all warns about unknown calls; the spy keeps that out of the test's output and lets
  // it be checked below.
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  await expect(http.get({ url: 'v1/nothing' }).fetch()).rejects.toMatchObject({
    error: { code: 404 },
    message: 'این درخواست شناخته نشد.',
  });
  // The warning names the full path with its mount point, unlike the log, which has it stripped.
  expect(warn).toHaveBeenCalledWith('Unknown call: GET /api/v1/nothing');
});

describe('money', () => {
  // The table above and the other tests here leave carts, orders and spent credit behind, and the
  // exact sums below hold only from a fresh start.
  beforeEach(() => server.request('/__demo/reset', { method: 'POST' }));

  const OWNED_BY_SARA = 1001;
  const FOR_SALE = 1040;
  // The last column lists what stays in the cart after signing in. Account 1 owns 1001, so only
  // 1040 is left; account 3 can open both by subscription, so nothing is; account 4 keeps both.
  test.each([
    ['has bought one of them', 1, [FOR_SALE]],
    ['may open all by subscription', 3, []],
    ['has nothing yet', 4, [OWNED_BY_SARA, FOR_SALE]],
  ])("a guest's cart follows whoever signs in and %s", async (_, person, left) => {
    // Without an argument the token is cleared, so both courses go into the cart of a guest. They
    // are added one after the other because the expected list has an order.
    storage.setToken();
    for (const id of [OWNED_BY_SARA, FOR_SALE]) await cartApi.add(id).fetch();
    signInAs(person);
    expect(await cartApi.getBasket().fetch()).toMatchObject({
      data: { products: left.map((id) => ({ id })) },
    });
  });

  test('a festival gives what it promises on each card, and in the cart', async () => {
    const slug = 'learning-festival';
    const about = await festivalApi.festival({ slug }).fetch();
    // The share of the price that remains: a discount text of 30 would give 1 - 30 / 100 = 0.7.
    const paid = 1 - Number(about.data?.festival?.discount_text) / 100;
    // The limit is meant to bring all cards on one page, since the cart below is filled from this
    // very list.
    const offers = await festivalApi
      .festivalProducts({ slug, sort: 'new', page: 1, limit: 100 })
      .fetch();
    const cards = offers.data?.products ?? [];
    // Each card is rounded by itself: at a share of 0.7, a price of 1,000,000 has to show 700,000.
    // A card without a festival price fails here, as undefined equals no number.
    expect(cards.map((card) => card.festival_new?.price_on_festival)).toEqual(
      cards.map(({ price = 0 }) => Math.round(price * paid)),
    );

    // Account 4 owns nothing, so the server refuses none of the courses as already open to the
    // buyer.
    signInAs(4);
    for (const { id } of cards) await cartApi.add(id).fetch();
    const { financial } = (await cartApi.checkoutDetail().fetch()).data ?? {};
    // Here the rounding happens once, over the sum of the original prices, and not card by card as
    // above.
    expect(financial?.amount).toBe(Math.round(Number(financial?.original_amount) * paid));
  });

  test('the bank takes no money for an order whose credit was spent on another', async () => {
    signInAs(5);
    // Places an order that counts on the credit, and returns the bank's address without paying
    // there. The course is taken out of the cart again so that the next order holds only its own.
    const leaveAtBank = async (id: number) => {
      await cartApi.add(id).fetch();
      const { url = '' } = await cartApi.pay({ ...pay, use_credit: true }).fetch();
      await cartApi.remove(id).fetch();
      return url;
    };
    // Both orders are placed before either is paid, so both count on the same credit. The awaits
    // in the array run in turn, which makes the order for 1040 the older one.
    const banks = [await leaveAtBank(FOR_SALE), await leaveAtBank(1023)];
    const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
    for (const bank of banks) {
      await server.request(bank, { method: 'POST', headers, body: 'paid=true' });
    }

    const { data } = await userApi.getOrdersV2({ ...paging, direction: 'asc' }).fetch();
    // Paying the first order uses up the credit that the second relied on. The second is therefore
    // cancelled although its payer also sent paid=true, and the balance ends at 0, not below it.
    expect(data?.orders?.map(({ status }) => status)).toEqual(['pay', 'cancel']);
    expect((await userApi.getProfile().fetch()).data?.user).toMatchObject({ balance: 0 });
  });

  test('a subscriber is sold no other plan', async () => {
    signInAs(3);
    // The refusal comes with HTTP 200 and a false status, so the call resolves and doesn't reject
    // as an unknown one does.
    expect(await subscriptionApi.purchase(purchase).fetch()).toMatchObject({ status: false });
  });

  test('a payment that failed names the sum that the bank asked for', async () => {
    signInAs(5);
    await cartApi.add(FOR_SALE).fetch();
    const { order_id = 0 } = await cartApi.pay({ ...pay, use_credit: true }).fetch();
    await orderApi.cancelOrder(order_id).fetch();
    // The course costs 1,390,000 and the account has 200,000 of credit, so the bank is asked for
    // 1,190,000. Both the order and its failed payment have to name that remainder and not the
    // full price.
    expect((await orderApi.order(order_id).fetch()).data).toMatchObject({
      amount: 1_190_000,
      credit_amount: 200_000,
      payments: [{ is_success: false, amount: 1_190_000 }],
    });
  });
});
