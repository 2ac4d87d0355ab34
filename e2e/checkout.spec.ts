/*
 * Takes courses from the cart to their payment through the bank, the wallet or an app store, and
 * checks that an order is paid once and never lost, even when answers fail, come late or break
 * off. `openCheckout` brings a test to the checkout, `server.reply` or a route of Playwright
 * disturbs a call there, and `callsOf` counts what reached the server. Tests for an app store
 * start a server of their own with other settings, open the app at its address and close it at the
 * end.
 */
import type { Page } from '@playwright/test';
import { startServer } from '../demo-server/startServer';
import { type DemoServer, expect, test } from './fixtures';
import { returnToApp } from './returnToApp';
import { signIn } from './signIn';

const REZA = '09120000002';
/** His number isn't confirmed, and his wallet holds 200,000 toman. */
const KIAN = '09120000004';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const cartTab = (page: Page) => page.getByRole('tab', { name: 'سبد خرید' });
/**
 * The last one, as an earlier page may still hold a field of the same name.
 */
const codeField = (page: Page) =>
  page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' }).last();
const payButton = (page: Page) => button(page, 'تأیید و پرداخت');

/**
 * The path has to be equal, so `v1/checkout` doesn't count the calls to `v1/checkout/pay`.
 */
const callsOf = async (server: DemoServer, path: string) =>
  (await server.requests()).filter((request) => request.path === path);

/** With one course from Home. */
async function openCheckout(page: Page, url = '/') {
  await page.goto(url);
  await button(page, 'افزودن به سبد خرید').first().click();
  await cartTab(page).click();
  await button(page, 'ثبت سفارش').click();
  await expect(page.getByText('جزئیات پرداخت')).toBeVisible();
}

test('two courses go from Home to their buyer: a coupon, the wallet, a code by SMS, the bank', async ({
  page,
  server,
}) => {
  // Triples the time limit for this long way.
  test.slow();
  await page.goto('/');
  const addButtons = button(page, 'افزودن به سبد خرید');
  await addButtons.first().click();
  await expect(cartTab(page)).toContainText('1');
  // The card of the first course no longer has a button of this name, so the first one now belongs
  // to the next course.
  await addButtons.first().click();
  await expect(cartTab(page)).toContainText('2');

  await cartTab(page).click();
  await button(page, 'ورود یا ثبت‌نام').click();
  await page.getByLabel('شماره موبایل').fill(KIAN);
  await button(page, 'تأیید و دریافت کد').click();
  await codeField(page).fill('12345');

  await button(page, 'ثبت سفارش').click();
  await page.getByText('کد تخفیف دارید؟').click();
  // The code is typed with Persian digits and has to count as OFF10.
  await page.getByLabel('کد تخفیف را وارد کنید').fill('OFF۱۰');
  await button(page, 'اعمال کد').click();
  // A tenth of 1,693,000. With the 200,000 of the wallet taken off as well, 1,323,700 are left for
  // the bank.
  await expect(page.getByText('169,300 تومان')).toBeVisible();

  await payButton(page).click();
  await button(page, 'تأیید و دریافت کد').last().click();
  // Listens before the code is filled in, because the window may open as soon as the last digit is
  // there.
  const opened = page.waitForEvent('popup');
  await codeField(page).fill('12345');
  const bank = await opened;
  // Of 1,693,000 the coupon takes a tenth, and the wallet pays all that it has.
  await expect(bank.getByText('۱٬۳۲۳٬۷۰۰ تومان')).toBeVisible();
  expect(await callsOf(server, 'v1/checkout/pay')).toHaveLength(1);

  await button(bank, 'پرداخت').click();
  // The way back starts the app anew.
  await expect(bank.getByText('پرداخت شما با موفقیت انجام شد.')).toBeVisible({ timeout: 20_000 });
  // The bank's window has become the app, so the rest is read from `bank` and no longer from
  // `page`.
  const start = bank.getByText('شروع یادگیری').filter({ visible: true });
  await expect(start).toHaveCount(2);
  await start.first().click();
  await expect(bank.getByText('سرفصل‌ها')).toBeVisible();
});

test('a course leaves the cart after a second word, and stays when the server refuses', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await button(page, 'افزودن به سبد خرید').first().click();
  await cartTab(page).click();
  await page.getByRole('button', { name: 'حذف آموزش' }).click();
  // The question has a button of the same name as the one that opened it, and stands last.
  const accept = page.getByRole('button', { name: 'حذف آموزش' }).last();
  const refusal = { status: false, message: 'این آموزش را نمی‌توان برداشت.' };
  // Refuses once, so the same button succeeds at the second click.
  await server.reply({ path: 'v1/cart/remove/*', body: refusal, times: 1 });
  await accept.click();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await accept.click();
  await expect(page.getByText('سبد خرید شما خالی است.')).toBeVisible();
});

test('an impatient finger pays once', async ({ page, server }) => {
  await signIn(page);
  await openCheckout(page);
  await expect(payButton(page)).toBeEnabled();
  const { x = 0, y = 0 } = (await payButton(page).boundingBox()) ?? {};
  const gateway = page.waitForEvent('popup');
  // Clicks at a fixed point instead of through the locator, which would wait for the button to be
  // enabled again; a finger doesn't.
  for (let press = 0; press < 4; press++) await page.mouse.click(x + 20, y + 20, { delay: 80 });
  await gateway;
  expect(await callsOf(server, 'v1/checkout/pay')).toHaveLength(1);
});

test('whoever is signed out on the way signs in again, or leaves', async ({ page, server }) => {
  await signIn(page);
  await openCheckout(page);
  await server.reply({ path: 'v1/checkout/pay', status: 401, times: 1 });
  await payButton(page).click();
  await expect(page.getByLabel('شماره موبایل')).toBeVisible();
  // Back from the sign-in must lead to the cart, not to the checkout that has lost its session.
  await page.goBack();
  await expect(cartTab(page)).toHaveAttribute('aria-selected', 'true');
});

test('another person who signs in on the way finds their own cart, not a page that pays', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openCheckout(page);
  await server.reply({ path: 'v1/checkout/pay', status: 401, times: 1 });
  await payButton(page).click();
  // Signs in as someone else than the one who filled the cart, so neither the course nor the
  // checkout may stay.
  await page.getByLabel('شماره موبایل').fill(REZA);
  await button(page, 'تأیید و دریافت کد').click();
  await codeField(page).fill('12345');
  await expect(page.getByText('سبد خرید شما خالی است.')).toBeVisible();
  await expect(cartTab(page)).toHaveAttribute('aria-selected', 'true');
});

test('whoever leaves while the wallet pays is told of it', async ({ page, server }) => {
  await signIn(page);
  await openCheckout(page);
  const body = { order_id: 48101 };
  // An order id alone, without a visit to the bank, is the answer to an order that the wallet has
  // paid. The two seconds leave time to go away before it comes.
  await server.reply({ path: 'v1/checkout/pay', delay: 2000, body });
  await payButton(page).click();
  // The order must be on its way before the page is left, or there would be nothing to tell of.
  await expect.poll(() => callsOf(server, 'v1/checkout/pay')).toHaveLength(1);
  await page.goBack();
  await expect(page.getByText('پرداخت شما با موفقیت انجام شد.')).toBeVisible();
  await expect(cartTab(page)).toHaveAttribute('aria-selected', 'true');
});

test('whoever leaves before the order is renewed pays nothing', async ({ page, server }) => {
  await signIn(page);
  // The wallet holds 200,000 and the course costs 100,000, so it can be paid without the bank, and
  // the button offers just that.
  const financial = { original_amount: 100_000, balance: 200_000, total_balance: 200_000 };
  const data = { user: { is_mobile_optional: true }, financial, products: [{ id: 1066 }] };
  await server.reply({ path: 'v1/checkout', body: { data } });
  await openCheckout(page);
  const payFromWallet = button(page, 'ثبت سفارش و شروع یادگیری');
  await expect(payFromWallet).toBeEnabled();

  // The press first asks for the order anew. This answer now takes two seconds, in which the page
  // is left.
  await server.reply({ path: 'v1/checkout', body: { data }, delay: 2000 });
  const renewed = page.waitForResponse(/v1\/checkout$/);
  await payFromWallet.click();
  await page.goBack();
  await renewed;
  // Opening another page gives the app time to act on the renewed order before the calls are
  // counted.
  await page.getByRole('tab', { name: 'آموزش‌های من' }).click();
  await expect(page.getByText('همه آموزش‌ها', { exact: true })).toBeVisible();
  expect(await callsOf(server, 'v1/checkout/pay')).toEqual([]);
});

test('a coupon also counts for whoever has left and come back before it is taken', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openCheckout(page);
  await page.getByText('کد تخفیف دارید؟').click();
  await page.getByLabel('کد تخفیف را وارد کنید').fill('OFF10');
  // The answer to the coupon is still out when the checkout is left and opened again, and the new
  // page must show it all the same.
  await server.reply({ path: 'v1/cart/coupon/validate', delay: 3000 });
  await button(page, 'اعمال کد').click();
  await page.goBack();
  await button(page, 'ثبت سفارش').click();
  await expect(page.getByText('۱۰ درصد تخفیف روی همه آموزش‌ها')).toBeVisible();
});

test('the edition of an app store sells through that store, once it is there', async ({ page }) => {
  // Port 0 lets the system pick a free one, so this server can run beside the others.
  const store = await startServer({ port: 0, settings: { TargetStore: 'Cafebazaar' } });
  await signIn(page);
  // Runs before the scripts of each page that is loaded, so the app finds the store missing from
  // its very start.
  await page.addInitScript(() => {
    globalThis.isAppStoreMissing = true;
  });
  await openCheckout(page, store.url);
  await expect(page.getByText('ابتدا اپلیکیشن کافه‌بازار را نصب کنید')).toBeVisible();
  await expect(payButton(page)).toBeDisabled();

  // Installed as asked, it is found without another way through the cart.
  await page.evaluate(() => {
    globalThis.isAppStoreMissing = false;
  });
  await returnToApp(page);
  await expect(payButton(page)).toBeEnabled();
  await expect(page.getByText('استفاده از اعتبار کیف پول')).toBeHidden();
  // The handler has to be there before the click: without one, Playwright dismisses a dialog, and
  // the purchase would not be accepted.
  page.once('dialog', (dialog) => dialog.accept());
  await payButton(page).click();
  await expect(page.getByText('پرداخت شما با موفقیت انجام شد.')).toBeVisible();
  store.close();
});

test('what an app store was paid for outlives the app until the platform confirms it, and is not sold again', async ({
  page,
  server,
}) => {
  test.slow();
  // The app comes from this server, while the calls to the platform are still steered and counted
  // through `server`.
  const store = await startServer({ port: 0, settings: { TargetStore: 'Myket' } });
  await signIn(page);
  await openCheckout(page, store.url);
  await server.reply({ path: 'v1/order/validate/*', status: 500 });
  page.once('dialog', (dialog) => dialog.accept());
  await payButton(page).click();
  await expect(page.getByText('پرداخت شما هنوز تأیید نشده است.')).toBeVisible();

  // Loads the app anew, so that the purchase has to be known from what was stored and not from
  // memory.
  await page.goto(store.url);
  await cartTab(page).click();
  await expect(page.getByText('سبد خرید شما خالی است.')).toBeVisible();
  await page.goto(`${store.url}/courses/1006`);
  await button(page, 'در انتظار تأیید پرداخت').click();
  await expect(page.getByText('پرداخت شما هنوز تأیید نشده است.')).toBeVisible();
  // After the purchase and at both starts, but not on each page.
  const proofs = (await server.requests()).filter(({ query }) => 'purchase_token' in query);
  expect(proofs).toHaveLength(3);

  // Without a status or a body of its own this replaces the failure, and the platform confirms as
  // usual.
  await server.reply({ path: 'v1/order/validate/*' });
  await button(page, 'بررسی دوباره').click();
  await expect(page.getByText('پرداخت شما با موفقیت انجام شد.')).toBeVisible();
  // Confirming again must not order again.
  expect(await callsOf(server, 'v1/checkout/pay')).toHaveLength(1);
  store.close();
});

test('a purchase that the platform puts off is asked for with its proof, and sold once', async ({
  page,
  server,
}) => {
  const store = await startServer({ port: 0, settings: { TargetStore: 'Cafebazaar' } });
  await signIn(page);
  await openCheckout(page, store.url);
  // Unlike a failing status, this answer arrives well and puts the purchase off in its body.
  const later = { status: false, message: 'پرداخت شما در حال بررسی است.' };
  await server.reply({ path: 'v1/order/validate/*', body: later });
  page.once('dialog', (dialog) => dialog.accept());
  await payButton(page).click();
  await expect(page.getByText('پرداخت شما هنوز تأیید نشده است.')).toBeVisible();
  await button(page, 'بررسی دوباره').click();
  // The button is enabled again once the answer is in, so the proofs are counted after the second
  // try: one from the purchase, one from this press.
  await expect(button(page, 'بررسی دوباره')).toBeEnabled();
  const proofs = (await server.requests()).filter(({ query }) => 'purchase_token' in query);
  expect(proofs).toHaveLength(2);

  await server.reply({ path: 'v1/order/validate/*' });
  await button(page, 'بررسی دوباره').click();
  await expect(page.getByText('پرداخت شما با موفقیت انجام شد.')).toBeVisible();
  store.close();
});

test('what only the app store knows to be paid is confirmed at the next start', async ({
  page,
}) => {
  const store = await startServer({ port: 0, settings: { TargetStore: 'Cafebazaar' } });
  await signIn(page);
  await openCheckout(page, store.url);
  // The request reaches the store, which carries out the purchase, but the app sees a failed
  // connection and takes it for unpaid.
  await page.route('**/app-store/*', async (route) => {
    await route.fetch();
    await route.abort();
  });
  page.once('dialog', (dialog) => dialog.accept());
  await payButton(page).click();
  await expect(page.getByText('متأسفانه پرداخت شما ناموفق بود.')).toBeVisible();

  await page.unroute('**/app-store/*');
  // At a new start, with the store within reach again, the app has to find the purchase there and
  // get it confirmed.
  await page.goto(store.url);
  await expect(page.getByText(/^پرداخت سفارش .* تأیید شد\.$/)).toBeVisible();
  await cartTab(page).click();
  await expect(page.getByText('سبد خرید شما خالی است.')).toBeVisible();
  store.close();
});

test('an order that the wallet has paid is found when the answer is lost', async ({ page }) => {
  await signIn(page);
  await page.goto('/courses/1101');
  await button(page, 'افزودن به سبد خرید').click();
  await button(page, 'پرداخت و شروع').click();
  await button(page, 'ثبت سفارش').click();
  // The platform gets the order; the way back breaks off.
  await page.route('**/v1/checkout/pay', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await button(page, 'ثبت سفارش و شروع یادگیری').click();
  await expect(page.getByText('پرداخت شما با موفقیت انجام شد.')).toBeVisible();
});

test('whoever leaves while the wallet pays is led to their orders when nobody can tell of it', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/courses/1101');
  await button(page, 'افزودن به سبد خرید').click();
  await button(page, 'پرداخت و شروع').click();
  await button(page, 'ثبت سفارش').click();
  // The history of orders fails once, so the app can't learn there what became of the payment. The
  // later visit to the orders gets a real answer.
  await server.reply({ path: 'v2/order/user/history', status: 500, times: 1 });
  let breakOff = () => {};
  // The function given to a promise runs at once, so `breakOff` is set before the route below can
  // wait for `left`.
  const left = new Promise<void>((resolve) => {
    breakOff = resolve;
  });
  await page.route('**/v1/checkout/pay', async (route) => {
    await route.fetch();
    // Holds back the break until the page has been left; the platform has the order by then.
    await left;
    await route.abort();
  });
  const sent = page.waitForRequest('**/v1/checkout/pay');
  await button(page, 'ثبت سفارش و شروع یادگیری').click();
  // The order of these steps matters: the payment is sent, then the page is left, and only then
  // does the answer get lost.
  await sent;
  await page.goBack();
  breakOff();
  await expect(page.getByText('پرداخت شما هنوز تأیید نشده است.')).toBeVisible();
  await button(page, 'سفارش‌ها').click();
  await expect(page.getByText('موفق', { exact: true }).first()).toBeVisible();
});
