/*
 * Takes orders, the wallet and the results of payments through the app, with the bank in a popup
 * of its own. Before each test the page is signed in and the app is up, so that goTo can jump to a
 * screen through the app's global navigation. Where a test needs a failing, slow or odd reply, it
 * stages that on the server before it navigates, since the screen asks as soon as it opens.
 * Further down, helpers pay orders straight over the API, and a table opens orders of one kind at
 * the result address of another.
 */
import type { Page } from '@playwright/test';
import type { ScreenKey } from '#/core/navigation/ScreenKeys';
import { startServer } from '../demo-server/startServer';
import { expect, test } from './fixtures';
import { returnToApp } from './returnToApp';
import { signIn } from './signIn';

const PAID = 'پرداخت شما با موفقیت انجام شد.';
const UNPAID = 'متأسفانه پرداخت شما ناموفق بود.';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Goes to a page as a link or another page would. */
const goTo = (page: Page, name: ScreenKey, params?: object) =>
  page.evaluate(([name, params]) => appNavigation.navigate({ name, params } as never), [
    name,
    params,
  ] as const);

/** Coming back from the bank, the app starts anew. */
const ANEW = { timeout: 15_000 };
// Called outside a test, this triples the time limit of the tests in the file; a single wait for
// the app to start anew may already take fifteen seconds.
test.slow();

test.beforeEach(async ({ page }) => {
  await signIn(page);
  await page.goto('/');
  // goTo calls appNavigation inside the page and doesn't wait for it, so the app has to be up
  // first. The first tab is taken as the sign of that.
  await page.getByRole('tab').first().waitFor();
});

test('a pending order is found by its number, and paid', async ({ page }) => {
  await goTo(page, 'OrdersHistory');
  await expect(button(page, '3')).toBeVisible();
  // Typed in Persian digits, the number still has to find order 48406. Page button 3 goes away
  // once the list has narrowed.
  await page.getByLabel('جستجوی شماره سفارش...').fill('۴۸۴۰۶');
  await expect(button(page, '3')).toBeHidden();

  // The wait begins before the click and is awaited after it, or a popup that opens at once would
  // be missed.
  const opened = page.waitForEvent('popup');
  await button(page, 'پرداخت مجدد').click();
  const bank = await opened;
  await button(bank, 'پرداخت').click();
  // Waiting just for the commit leaves the bank's tab still loading its result, so the return to
  // the app below comes as early as it can.
  await bank.waitForURL(/status=true/, { waitUntil: 'commit' });

  // Whoever comes back to the page that was left isn't asked to pay again, however quick they were.
  await returnToApp(page);
  await expect(button(page, 'پرداخت مجدد')).toBeHidden();
  await expect(page.getByText('موفق', { exact: true })).toBeVisible();

  await expect(bank.getByText(PAID)).toBeVisible(ANEW);
  await expect(bank.getByText('1,855,000 تومان')).toBeVisible();
});

test('a search that is given up leads to the first page, from its top', async ({ page }) => {
  await goTo(page, 'OrdersHistory');
  await button(page, '3').click();
  await expect(button(page, '3')).toHaveAttribute('aria-current', 'page');
  // The search starts from page 3, so page 1 being current at the end can't be left over from
  // before.
  await page.getByLabel('جستجوی شماره سفارش...').fill('48');
  await button(page, 'پاک کردن').click();
  await expect(button(page, '1')).toHaveAttribute('aria-current', 'page');
});

test('the wallet is topped up', async ({ page }) => {
  await goTo(page, 'Wallet');
  await expect(page.getByText('۳۵۰ هزار تومان')).toBeVisible();
  await button(page, 'افزایش اعتبار').click();
  const amount = page.getByLabel('مبلغ');
  // The first digit is swapped for a 2 at the front. If formatting the amount threw the caret to
  // the end, the 2 would land there and the value wouldn't read 200,000.
  await amount.press('Home');
  await amount.press('Delete');
  await page.keyboard.type('2');
  await expect(amount).toHaveValue('۲۰۰,۰۰۰');
  await amount.fill('۲۵۰۰۰۰');

  const opened = page.waitForEvent('popup');
  await button(page, 'تأیید و پرداخت').click();
  const bank = await opened;
  await button(bank, 'پرداخت').click();
  // The wallet held 350,000 at the start, and 250,000 more makes 600,000.
  await expect(bank.getByText('موجودی کیف پول: ۶۰۰,۰۰۰ تومان')).toBeVisible(ANEW);
  await expect(bank.getByText('۲۵۰,۰۰۰ تومان افزایش یافت')).toBeVisible();
  await button(bank, 'بازگشت به کیف پول').click();
  await expect(bank.getByText('۶۰۰ هزار تومان')).toBeVisible();
  await expect(bank.getByText('250,000 تومان')).toBeVisible();
});

test('the wallet can be used while its transactions fail, and then lists them all', async ({
  page,
  server,
}) => {
  const path = 'v1/user/profile/credit/transaction';
  // Only their times tell them apart.
  const topUp = { type: 'شارژ هدیه', amount: 100_000, datetime: '2024-05-01 10:00:00' };
  const body = { status: true, data: [topUp, { ...topUp, datetime: '2024-06-01 10:00:00' }] };
  await server.reply({ path, body });
  // This relies on the reply staged last being used first: two failures, each a second late, and
  // after them the list staged above, which has no limit on its uses.
  await server.reply({ path, status: 500, delay: 1000, times: 2 });
  await goTo(page, 'Wallet');
  await expect(button(page, 'افزایش اعتبار')).toBeVisible();
  const countTries = async () =>
    (await server.requests()).filter((one) => one.path === path).length;
  // A second request means that the first has failed and was repeated. isVisible doesn't wait, so
  // the line below judges the page as it is at that moment, with no transactions there yet.
  await expect.poll(countTries).toBe(2);
  expect(await button(page, 'افزایش اعتبار').isVisible()).toBe(true);
  await expect(page.getByText(topUp.type)).toHaveCount(2);
});

test('whoever was signed out at the bank signs in, and reads how the payment ended', async ({
  page,
  server,
}) => {
  // Only the first validation is refused. The order's number and status are handed over once, in
  // goTo, so they have to outlive the sign-in for the second validation to ask about the same
  // order.
  await server.reply({ path: 'v1/order/validate/48101', status: 401, times: 1 });
  await goTo(page, 'PaymentStatus', { id: 48101, status: 'true' });
  await page.getByLabel('شماره موبایل').fill('09121234567');
  await button(page, 'تأیید و دریافت کد').click();
  await page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' }).last().fill('12345');
  await expect(page.getByText(PAID)).toBeVisible();
});

test('a link alone makes no payment, and hides none', async ({ page, server }) => {
  await server.reply({ path: 'v1/order/validate/48101', status: 500, times: 1 });
  await goTo(page, 'PaymentStatus', { id: 48101, status: 'true' });
  await expect(page.getByText('مشکلی پیش آمد. لطفاً دوباره تلاش کنید.')).toBeVisible();
  await expect(page.getByText(PAID)).toBeHidden();
  await expect(page.getByText(UNPAID)).toBeHidden();
  // The app asks again by itself.
  await expect(page.getByText(PAID)).toBeVisible();

  // Asked once more, the platform may refuse. That takes nothing back.
  const body = { status: false, message: 'این پرداخت پیش از این بررسی شده است.' };
  await server.reply({ path: 'v1/order/*', body, times: 2 });
  await goTo(page, 'OrdersHistory');
  await page.goBack();
  await expect(page.getByText(body.message)).toBeVisible();
  await expect(page.getByText(PAID)).toBeVisible();

  // Here the link claims success for an order that is still unpaid. The page warns against paying
  // twice instead of taking the link's word.
  await goTo(page, 'PaymentStatus', { id: 48406, status: 'success' });
  await expect(page.getByText('دوباره پرداخت نکنید')).toBeVisible();
  // The other way round, the link says that a paid order failed, and the platform's answer wins.
  // Results opened earlier may still be in the page, hence last().
  await goTo(page, 'PaymentStatus', { id: 48101, status: 'false' });
  await expect(page.getByText(PAID).last()).toBeVisible();
});

test('a course that was left at the bank and bought with another order is not paid again', async ({
  page,
}) => {
  await goTo(page, 'ProductInfo', { productId: 1040 });
  await button(page, 'افزودن به سبد خرید').last().click();
  await page.goto('/');
  // Orders the basket and gives the bank's popup with nothing paid in it. The second call finds
  // the course still in the basket, which leaves two open payments for one course.
  const goToBank = async () => {
    await page.getByRole('tab', { name: 'سبد خرید' }).click();
    await button(page, 'ثبت سفارش').click();
    const opened = page.waitForEvent('popup');
    await button(page, 'تأیید و پرداخت').click();
    return opened;
  };
  const left = await goToBank();
  const bank = await goToBank();
  await button(bank, 'پرداخت').click();
  await expect(bank.getByText(PAID)).toBeVisible(ANEW);

  await goTo(page, 'OrdersHistory');
  await button(page, 'پرداخت مجدد').first().click();
  await expect(page.getByText('نیازی به پرداخت')).toBeVisible();
  // Its page at the bank is still open.
  await button(left, 'پرداخت').click();
  // The popup that was left is paid last, when the course already belongs to the buyer, so its
  // order has to end as unpaid.
  await expect(left.getByText(UNPAID)).toBeVisible(ANEW);
});

test('an order that only an app store knows to be paid is not paid at the bank, too', async ({
  page,
}) => {
  // Port 0 lets the system choose a free port, so this server, set up for an app store, can run
  // beside the one the other tests use.
  const store = await startServer({ port: 0, settings: { TargetStore: 'Cafebazaar' } });
  await page.goto(store.url);
  await page.getByRole('tab').first().waitFor();
  await goTo(page, 'OrdersHistory');
  const payAgain = button(page, 'پرداخت مجدد');
  await expect(payAgain).toHaveCount(2);
  // The function runs in the browser and can't see this module's constants, so the number is
  // passed in. LEFT_COURSES is declared further down, which works because a test's body runs after
  // the whole module has loaded.
  await page.evaluate((order) => {
    const buyer = localStorage.getItem('app-store/buyer');
    return fetch(`/app-store/${buyer}`, { method: 'POST', body: `T-${order}` });
  }, LEFT_COURSES);
  await payAgain.first().click();
  await expect(page.getByText('نیازی به پرداخت دوباره ندارید')).toBeVisible();
  await expect(payAgain).toHaveCount(1);
  // A single page in the context means that no popup for the bank was opened.
  expect(page.context().pages()).toHaveLength(1);
  store.close();
});

/** Pays an order of Sara's at the bank, without the app, and gives its number. */
async function buy(page: Page, path: string, data: object) {
  const headers = { Authorization: 'Bearer demo-token-1' };
  const reply = await (await page.request.post(`/api/v1/${path}`, { headers, data })).json();
  // The address of the bank's page comes at the top of the reply or under its data, depending on
  // what is bought.
  const url: string = reply.url ?? reply.data.url;
  await page.request.post(url, { form: { paid: 'true' } });
  // The order's number is the last segment of that address: one that ends in /48406 gives 48406.
  return Number(url.split('/').at(-1));
}

/**
 * Two orders that are there from the start. The tests read the first as paid and the second as
 * left unpaid at the bank.
 */
const COURSES = 48101;
const LEFT_COURSES = 48406;
const buyCredit = (page: Page) => buy(page, 'order/credit', { credit: 100_000 });
const buyPlan = (page: Page) => buy(page, 'subscription/purchase', { plan_id: 9 });
/**
 * Gives the number of the courses' order, not of the plan just bought. The account then has a
 * subscription that the order in the address didn't bring.
 */
const buyPlanBeside = async (page: Page) => {
  await buyPlan(page);
  return COURSES;
};

test('an order that was paid on another device says so when it is to be paid again', async ({
  page,
}) => {
  await goTo(page, 'PaymentStatus', { id: LEFT_COURSES, status: 'false' });
  await expect(page.getByText(UNPAID)).toBeVisible();
  // This payment goes past the open page, which still shows its old result and the button to pay
  // again.
  await buy(page, `order/repayment/${LEFT_COURSES}`, {});
  await button(page, 'پرداخت مجدد').click();
  await expect(page.getByText(PAID)).toBeVisible();
});

/**
 * Addresses that lead back from the bank. Those for courses and for a plan differ only in their
 * type; the one for credit has its own path and carries no type.
 */
const PAYMENT = (id: number) => `/orders?id=${id}&order_id=${id}&status=true&type=course`;
const PLAN = (id: number) => `/orders?id=${id}&order_id=${id}&status=true&type=subscription`;
const CREDIT = (id: number) => `/my-account/buy/credit?order_id=${id}&status=true`;

/** An order's own details claim nothing but its status. */
const DETAILS = 'وضعیت';
const SUBSCRIBED = 'اشتراک سوروندا برای شما فعال شد';
const CLAIMS = [PAID, UNPAID, 'برای شما فعال شد', 'شماره سفارش', 'موجودی کیف پول:'];

/**
 * make is called inside the test and not while the table is read, so an order is bought through
 * that test's signed-in page. The loop awaits its result, which may be a plain number.
 */
type Claim = [
  page: string,
  open: typeof PLAN,
  order: string,
  make: (page: Page) => number | Promise<number>,
  claim: string,
];

// The address names one kind of purchase and the number belongs to another. In the third row a
// plan's address carries paid courses, and the page has to show that order's details and no
// activated subscription.
for (const [result, address, order, make, claim] of [
  ['courses', PAYMENT, 'credit', buyCredit, PAID],
  ['courses', PAYMENT, 'a plan', buyPlan, PAID],
  ['a plan', PLAN, 'courses', () => COURSES, DETAILS],
  ['a plan', PLAN, 'courses at the bank', () => LEFT_COURSES, DETAILS],
  ['a plan', PLAN, 'credit', buyCredit, DETAILS],
  ['a plan', PLAN, 'courses to a subscriber', buyPlanBeside, SUBSCRIBED],
  ['credit', CREDIT, 'courses', () => COURSES, DETAILS],
  ['credit', CREDIT, 'courses at the bank', () => LEFT_COURSES, DETAILS],
  ['credit', CREDIT, 'a plan', buyPlan, DETAILS],
] satisfies Claim[]) {
  test(`the result for ${result} claims nothing of an order of ${order}`, async ({ page }) => {
    await page.goto(address(await make(page)));
    await expect(page.getByText(claim, { exact: true })).toBeVisible(ANEW);
    // A text that is part of the expected claim can't be hidden, so it is left out. SUBSCRIBED
    // contains the third text and leaves four to check; DETAILS contains none and leaves all five.
    for (const other of CLAIMS.filter((text) => !claim.includes(text))) {
      await expect(page.getByText(other)).toBeHidden();
    }
  });
}

test('what was paid is no more for sale, however slow the platform is to tell', async ({
  page,
  server,
}) => {
  const title = page.getByText('React پروژه‌محور');
  const card = page.getByRole('link').filter({ has: title });
  await card.filter({ visible: true }).click();
  await expect(page.getByText('درباره آموزش')).toBeVisible();

  // The item's product_id is what ties this payment to the course opened above.
  const data = { id: 7, status: 'pay', items: [{ id: 70, product_id: 1006 }] };
  await server.reply({ path: 'v1/order/validate/7', body: { status: true, data } });
  // Held for two minutes, the home and product replies come too late to help. The card's new label
  // has to follow from the items in the validation's reply.
  await server.reply({ path: 'v1/home/*', delay: 120_000 });
  await server.reply({ path: 'v1/product/*', delay: 120_000 });
  await goTo(page, 'PaymentStatus', { id: 7, status: 'true' });
  await expect(page.getByText(PAID)).toBeVisible();

  await page.goBack();
  await expect(page.getByRole('tab', { name: 'سرفصل‌ها' })).toBeVisible();
  await page.goBack();
  await expect(card.filter({ visible: true }).first()).toContainText('شروع یادگیری');
});

test('a lost reply says nothing of a payment, whatever the link does', async ({ page, server }) => {
  // This validation has no status, so it settles nothing, and the first request for the order
  // itself fails. Until the next try the page may say neither paid nor unpaid.
  await server.reply({
    path: 'v1/order/validate/*',
    body: { status: true, data: { id: COURSES } },
  });
  await server.reply({ path: 'v1/order/show/*', status: 500, times: 1 });
  await goTo(page, 'PaymentStatus', { id: COURSES, status: 'OK' });
  await expect(page.getByText('پرداخت شما هنوز تأیید نشده است.')).toBeVisible();
  await expect(page.getByText(UNPAID)).toBeHidden();
  // The app asks again by itself.
  await expect(page.getByText(PAID)).toBeVisible();
});

test('an order is paid as soon as the platform says so, and names its courses when they come', async ({
  page,
  server,
}) => {
  // Enough to confirm the payment, but without items; those come with the order's details, three
  // seconds later.
  const data = { id: COURSES, status: 'pay' };
  await server.reply({ path: 'v1/order/validate/*', body: { status: true, data } });
  await server.reply({ path: 'v1/order/show/*', delay: 3000 });
  await goTo(page, 'PaymentStatus', { id: COURSES, status: 'true' });
  await expect(page.getByText(PAID)).toBeVisible();
  // Has to be read during that delay, while there is no course to start yet.
  await expect(button(page, 'شروع یادگیری')).toBeHidden();
  await expect(button(page, 'شروع یادگیری').first()).toBeVisible();
});

test('a paid order opens its courses', async ({ page, request }) => {
  const headers = { Authorization: 'Bearer demo-token-1' };
  const reply = await request.get(`/api/v1/order/show/${COURSES}`, { headers });
  const [item] = (await reply.json()).data.items;
  await goTo(page, 'PaymentStatus', { id: COURSES, status: 'true' });
  await button(page, 'شروع یادگیری').first().click();
  await expect
    .poll(() => page.evaluate(() => appNavigation.getCurrentRoute()))
    .toMatchObject({ name: 'ProductAccess', params: { productId: item.product_id } });
});

test('an official invoice asks once for what it lacks', async ({ page }) => {
  await goTo(page, 'PaymentStatus', { id: 48101, status: 'true' });
  const accept = page.getByRole('button', { name: 'تایید و دریافت' }).last();
  await button(page, 'دریافت فاکتور').click();
  await page.getByLabel('شماره همراه').fill('+۹۸ ۹۱۲ ۱۲۳ ۴۵۶۷');
  await accept.click();
  const code = page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' });
  await code.fill('11111');
  await expect(page.getByText('کد وارد شده درست نیست.')).toBeVisible();
  // No button is pressed after the code: filling in the fifth digit sends it, in Persian digits as
  // well.
  await code.fill('۱۲۳۴۵');

  const nationalCode = page.getByLabel('کدملی خود را وارد کنید.');
  // Nine digits keep the button disabled. The ten that follow also fit the check digit of a
  // national code: weights 10 down to 2 add up to 112, which leaves 2 when divided by 11, and 11 −
  // 2 is the final 9.
  await nationalCode.fill('001234567');
  await expect(accept).toBeDisabled();
  await nationalCode.fill('0012345679');
  await accept.click();
  await expect(nationalCode).toBeHidden();

  const opened = page.waitForEvent('popup');
  // The phone and the national code are known by now, so the same button opens the invoice at
  // once.
  await button(page, 'دریافت فاکتور').click();
  await expect((await opened).getByText('فاکتور رسمی')).toBeVisible();
});
