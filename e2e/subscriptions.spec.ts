/*
 * Follows the sale of a subscription from the offer to the page of the bank and back, and then
 * spoils it at one point or another: a refused code, a lost connection, an expired sign-in, a
 * second tab. Most tests sign in, let openCheckout bring them to the payment button, and script
 * the server only then, so that loading the page does not use up an answer meant for the press.
 * The bank opens as a popup, so the wait for it is set up before the press. The purchase requests
 * that the server kept show whether an order was placed, and how often.
 */
import type { Page } from '@playwright/test';
import { startServer } from '../demo-server/startServer';
import { type DemoServer, expect, test } from './fixtures';
import { returnToApp } from './returnToApp';
import { signIn } from './signIn';

/** He has no subscription. */
const KIAN = '09120000004';
/** He has one. */
const REZA = '09120000002';

/**
 * The name must match exactly, because the short name of a plan is also part of the longer button
 * that activates it. Hidden matches are dropped, as Playwright acts on one element only.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const payButton = (page: Page) => button(page, 'تأیید و پرداخت');
const applyButton = (page: Page) => button(page, 'اعمال کد تخفیف');

/**
 * Gives the bodies in the order in which they came, and an empty list if nothing was sent to the
 * path; tests use that to show that no order was placed.
 */
const bodiesOf = async (server: DemoServer, path: string) =>
  (await server.requests()).filter((request) => request.path === path).map(({ body }) => body);

/**
 * Needs somebody who is signed in and has no subscription, as the offer that it clicks is hidden
 * from those who have one. It returns once the payment button shows, with the one-year plan
 * chosen.
 */
async function openCheckout(page: Page) {
  await page.goto('/');
  await page.getByText('اینجا کلیک کنید').click();
  await button(page, 'یک‌ساله').click();
  await button(page, 'فعال‌سازی اشتراک یک‌ساله').click();
  await expect(payButton(page)).toBeVisible();
}

test('a visitor buys a plan from a course that they then study', async ({ page, server }) => {
  // Triples the time limit, as the test goes through sign-in, payment and activation.
  test.slow();
  await page.goto('/courses/1050');
  await button(page, 'فعال‌سازی اشتراک').click();
  await expect(page.getByRole('radio', { name: 'یک‌ساله' })).toBeChecked();
  // The one-year plan is chosen beforehand; picking the other here shows that the choice outlives
  // the sign-in that follows.
  await page.getByRole('radio', { name: 'شش‌ماهه' }).click();
  await button(page, 'تأیید و فعال‌سازی').click();

  await page.getByLabel('شماره موبایل').fill(KIAN);
  await button(page, 'تأیید و دریافت کد').click();
  await page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' }).last().fill('12345');

  await expect(page.getByText('اشتراک شش‌ماهه', { exact: true })).toBeVisible();
  await page.getByText('کد تخفیف دارید؟').click();
  // The spaces and the Persian digits are there on purpose: the order below must carry the plain
  // OFF10.
  await page.getByLabel('افزودن کد تخفیف').fill(' OFF۱۰ ');
  await applyButton(page).click();
  await expect(page.getByText('1,080,000 تومان')).toBeVisible();

  const opened = page.waitForEvent('popup');
  await payButton(page).click();
  const bank = await opened;
  // The bank must ask for the amount that the checkout showed, here written in Persian digits.
  await expect(bank.getByText('۱٬۰۸۰٬۰۰۰ تومان')).toBeVisible();
  expect(bank.url()).toContain('application=new');
  // One entry in the list means one order, and plan 9 is the six-month plan chosen before signing
  // in.
  expect(await bodiesOf(server, 'v1/subscription/purchase')).toEqual([
    { plan_id: 9, gateway: 'auto', platform: 'application', coupon_code: 'OFF10' },
  ]);
  // The checkout has closed behind the bank's page.
  await expect(payButton(page)).toBeHidden();

  // From here on the popup is the app: the bank leads back to it in the same window.
  await button(bank, 'پرداخت').click();
  await expect(bank.getByText('اشتراک شش‌ماهه سوروندا برای شما فعال شد')).toBeVisible({
    timeout: 20_000,
  });
  await button(bank, 'جزئیات اشتراک').click();
  await expect(bank.getByText('زمان باقی‌مانده: 180 روز')).toBeVisible();
  await button(bank, 'جستجو و شروع یادگیری').last().click();
  await expect(bank.getByText('شروع یادگیری').first()).toBeVisible();
  await expect(button(bank, 'افزودن به سبد خرید')).toHaveCount(0);
  await expect(bank.getByText('اینجا کلیک کنید')).toBeHidden();

  // The course is loaded afresh, so access does not hang on what the page still had in memory.
  await bank.goto('/courses/1050');
  await expect(bank.getByText('سرفصل‌ها')).toBeVisible();
});

test('whatever goes wrong at the checkout, what was typed stays, and one press pays once', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openCheckout(page);
  await page.getByText('کد تخفیف دارید؟').click();
  const field = page.getByLabel('افزودن کد تخفیف');
  await field.fill('OFF20');
  await applyButton(page).click();
  await expect(page.getByText('کد تخفیف معتبر نیست.')).toBeVisible();

  // The connection is cut in the browser, so the press fails without the server hearing of it.
  await page.context().setOffline(true);
  await payButton(page).click();
  await expect(page.getByText('اتصال اینترنت').first()).toBeVisible();
  await page.context().setOffline(false);
  // The code was refused and the payment failed, yet the field still holds what was typed.
  await expect(field).toHaveValue('OFF20');

  // Nobody can tell whether there is a subscription already.
  await server.reply({ path: 'v1/subscription/status', status: 500, times: 1 });
  await payButton(page).click();
  await expect(page.getByText('مشکلی پیش آمد.')).toBeVisible();
  // Neither the press without a connection nor the one whose status check failed may have placed
  // an order.
  expect(await bodiesOf(server, 'v1/subscription/purchase')).toEqual([]);

  await expect(payButton(page)).toBeEnabled();
  // The place is measured once and clicked with the bare mouse. A click through the locator would
  // wait for the button to be ready again, and the quick presses would not be quick. The point
  // lies 20 pixels inside the corner.
  const { x = 0, y = 0 } = (await payButton(page).boundingBox()) ?? {};
  const gateway = page.waitForEvent('popup');
  for (let press = 0; press < 4; press++) await page.mouse.click(x + 20, y + 20, { delay: 40 });
  await gateway;
  // Four presses, one order.
  expect(await bodiesOf(server, 'v1/subscription/purchase')).toHaveLength(1);
});

test('whoever is signed out on the way signs in again, and pays for the same plan', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openCheckout(page);
  // Only the first order is turned away, so the one after signing in again could succeed.
  await server.reply({ path: 'v1/subscription/purchase', status: 401, times: 1 });
  await payButton(page).click();
  await page.getByLabel('شماره موبایل').fill(KIAN);
  await button(page, 'تأیید و دریافت کد').click();
  await page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' }).last().fill('12345');
  await expect(payButton(page)).toBeVisible();
  await expect(page.getByText('اشتراک یک‌ساله', { exact: true })).toBeVisible();
  // One step back must lead to the plans, not to the sign-in that came in between.
  await page.goBack();
  await expect(button(page, 'انتخاب و فعال‌سازی اشتراک')).toBeVisible();
});

test('whoever has a subscription is sold no other, also when they sign in on the way', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByText('اینجا کلیک کنید').click();
  await button(page, 'فعال‌سازی اشتراک شش‌ماهه').click();
  await page.getByLabel('شماره موبایل').fill(REZA);
  await button(page, 'تأیید و دریافت کد').click();
  await page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' }).last().fill('12345');
  // The subscription that this account already has, with 200 days left, is shown in place of a
  // checkout.
  await expect(page.getByText('زمان باقی‌مانده: 200 روز')).toBeVisible();
  await expect(payButton(page)).toHaveCount(0);
  await button(page, 'بستن').last().click();
  await expect(button(page, 'انتخاب و فعال‌سازی اشتراک')).toBeVisible();
});

test('whoever paid for a plan but came back by hand is not sold another', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openCheckout(page);
  await button(page, 'بازگشت').click();
  const body = { data: { is_active: true, title: 'اشتراک تازه' } };
  // Scripted only after the checkout was opened once, which needs somebody without a subscription.
  // Nothing was ordered in this test; the changed status alone has to stop the sale.
  await server.reply({ path: 'v1/subscription/status', body });
  await button(page, 'فعال‌سازی اشتراک یک‌ساله').click();
  await expect(page.getByText('اشتراک تازه')).toBeVisible();
});

test('whoever pays and closes the page of the bank has the plan when they return', async ({
  page,
}) => {
  await signIn(page, 5);
  await openCheckout(page);
  const opened = page.waitForEvent('popup');
  await payButton(page).click();
  const bank = await opened;
  await button(page, 'بازگشت').click();
  const offer = page.getByText('اینجا کلیک کنید');
  // Coming back before paying must leave the offer where it is. This shows that the offer goes
  // later because of the payment, and not because of the return.
  await returnToApp(page);
  await expect(offer).toBeVisible();
  await button(bank, 'پرداخت').click();
  // The payment has gone through once the bank leads on to the orders; closing the page earlier
  // could cut it off.
  await bank.waitForURL('**/orders?*');
  await bank.close();
  await returnToApp(page);
  await expect(offer).toBeHidden();
});

test('a plan that was bought in another tab is sold no second time', async ({
  page,
  context,
  server,
}) => {
  test.slow();
  await signIn(page);
  await openCheckout(page);
  // A tab of the same context shares the sign-in, so it needs none of its own.
  const otherTab = await context.newPage();
  // Both checkouts are open before either pays, so the first page still shows what was true before
  // the purchase.
  await openCheckout(otherTab);
  const opened = otherTab.waitForEvent('popup');
  await payButton(otherTab).click();
  const bank = await opened;
  await button(bank, 'پرداخت').click();
  await expect(bank.getByText('برای شما فعال شد')).toBeVisible({ timeout: 20_000 });

  await payButton(page).click();
  await expect(page.getByText('زمان باقی‌مانده: 365 روز')).toBeVisible();
  // The single order is that of the other tab; the press here added none.
  expect(await bodiesOf(server, 'v1/subscription/purchase')).toHaveLength(1);
});

test('a checkout without its plan says so, and asks again', async ({ page, server }) => {
  await signIn(page);
  await page.goto('/');
  // The app has to be up before it can be told to navigate.
  await page.getByRole('tab').first().waitFor();
  // The first answer holds no plans and is given once, so the retry gets the real list.
  await server.reply({ path: 'v1/subscription/plans', body: {}, times: 1 });
  await page.evaluate(() =>
    appNavigation.navigate({ name: 'SubscriptionCheckout', params: { planId: 10 } } as never),
  );
  await button(page, 'تلاش دوباره').click();
  await expect(payButton(page)).toBeEnabled();
});

test('instalments are only offered for the amount that the lender takes', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openCheckout(page);
  await page.getByText('سایر روش‌های پرداخت').click();
  const instalments = page.getByRole('radio', { name: 'پرداخت اقساطی اسنپ‌پی' });
  await instalments.click();
  // Instalments are chosen at the full price first, so that the test also sees what becomes of the
  // choice when they are withdrawn.
  await expect(instalments).toBeChecked();

  // From now on the question to the lender fails. The discount changes the amount, the app asks
  // again, and the option goes; the choice has to fall back to paying online.
  await server.reply({ path: 'payment/check-eligibility', status: 500 });
  await page.getByText('کد تخفیف دارید؟').click();
  await page.getByLabel('افزودن کد تخفیف').fill('OFF10');
  await applyButton(page).click();
  await expect(instalments).toBeHidden();
  await expect(page.getByRole('radio', { name: 'پرداخت آنلاین' })).toBeChecked();
});

test('a plan that is paid by instalments goes to the lender', async ({ page, server }) => {
  await signIn(page);
  await openCheckout(page);
  await page.getByText('سایر روش‌های پرداخت').click();
  await page.getByRole('radio', { name: 'پرداخت اقساطی اسنپ‌پی' }).click();
  const gateway = page.waitForEvent('popup');
  await payButton(page).click();
  await gateway;
  // Other fields of the order are ignored, but the list must have exactly one entry.
  expect(await bodiesOf(server, 'v1/subscription/purchase')).toMatchObject([
    { gateway: 'snappay' },
  ]);
});

/** The platform activates a plan as soon as it is ordered, and not before. */
async function sellAtOnce(server: DemoServer, delay = 0) {
  const path = 'v1/subscription/status';
  // The lasting answer is set first and the single one after it. The single one is used first, so
  // the status reads inactive once and active from then on.
  await server.reply({ path, body: { data: { is_active: true, title: 'یک‌ساله' } } });
  // The press asks whether there is a subscription already.
  await server.reply({ path, body: { data: { is_active: false } }, times: 1 });
  // The order is answered with a number only and no address of a bank, so no popup is expected.
  const body = { data: { order_id: 9120 } };
  await server.reply({ path: 'v1/subscription/purchase', body, delay });
}

test('a plan that costs nothing more is active at once', async ({ page, server }) => {
  await signIn(page);
  await openCheckout(page);
  // Wait for the checkout to settle before sellAtOnce: a status request that was still to come
  // would use up the one inactive answer, and the press would find the plan active already.
  await expect(payButton(page)).toBeEnabled();
  await sellAtOnce(server);
  await payButton(page).click();
  await expect(page.getByText('شماره سفارش : 9120')).toBeVisible();
  await expect(button(page, 'جزئیات اشتراک')).toBeDisabled();
  await button(page, 'جستجو و شروع یادگیری').click();
  await expect(page.getByRole('tab', { name: 'خانه' })).toBeVisible();
  await expect(page.getByText('اینجا کلیک کنید')).toBeHidden();
});

test('a plan that is active at once is so for whoever left before the answer, too', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openCheckout(page);
  await expect(payButton(page)).toBeEnabled();
  // The answer to the order takes a second and a half, which leaves time to walk away.
  await sellAtOnce(server, 1500);
  await payButton(page).click();
  // Leave only when the order has reached the server; before that, going back might mean that none
  // was placed.
  await expect.poll(() => bodiesOf(server, 'v1/subscription/purchase')).toHaveLength(1);
  await button(page, 'بازگشت').click();
  // The first step back leaves the checkout, the second the plans.
  await button(page, 'بازگشت').click();
  await expect(page.getByRole('tab', { name: 'خانه' })).toBeVisible();
  // The check keeps trying, so it passes when the late answer has arrived and removed the offer.
  await expect(page.getByText('اینجا کلیک کنید')).toBeHidden();
});

test('a link that says "paid" is believed only while the platform agrees', async ({ page }) => {
  await signIn(page);
  // Whoever paid may be signed in as somebody else by now.
  await page.goto('/orders?type=subscription&status=TRUE&id=7&order_id=9120');
  await expect(page.getByText('دوباره پرداخت نکنید')).toBeVisible();

  const headers = { Authorization: 'Bearer demo-token-1' };
  const data = { plan_id: 9 };
  // The order is placed directly with the platform, past the app, to get a genuine number whose
  // payment can then be refused.
  const order = await page.request.post('/api/v1/subscription/purchase', { headers, data });
  const { order_id: id, url } = (await order.json()).data;
  await page.request.post(url, { form: { paid: 'false' } });
  // The link claims success for an order that was just refused at the bank; the platform's word
  // must win.
  await page.goto(`/orders?type=subscription&status=TRUE&id=${id}&order_id=${id}`);
  await expect(page.getByText('متأسفانه پرداخت شما ناموفق بود.')).toBeVisible();
  await button(page, 'پرداخت مجدد').click();
  await expect(button(page, 'انتخاب و فعال‌سازی اشتراک')).toBeVisible();
  await button(page, 'بازگشت').click();
  await expect(page.getByRole('tab', { name: 'خانه' })).toBeVisible();
});

test('whoever was signed out at the bank signs in before they read that the plan is theirs', async ({
  page,
}) => {
  // Nobody is signed in here, so the link has to survive the sign-in. The account used has a
  // subscription, which lets the platform confirm it.
  await page.goto('/orders?id=7&order_id=9120&status=true&type=subscription');
  await expect(page.getByLabel('شماره موبایل')).toBeVisible();
  await page.getByLabel('شماره موبایل').fill(REZA);
  await button(page, 'تأیید و دریافت کد').click();
  await page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' }).last().fill('12345');
  await expect(page.getByText('برای شما فعال شد')).toBeVisible();
});

test('the edition of an app store only tells where plans are sold', async ({ page }) => {
  // The edition is set when a server starts, so this test needs one of its own. Port 0 lets the
  // system pick a free port, and the address is read from the server afterwards.
  const store = await startServer({ port: 0, settings: { TargetStore: 'Myket' } });
  await page.goto(`${store.url}/courses/1050`);
  await expect(page.getByText('محتوای این آموزش')).toBeVisible();
  await expect(page.getByText('همه با یک اشتراک')).toBeHidden();
  // Only a failed payment leads to the plans here.
  await page.goto(`${store.url}/orders?type=subscription&status=false`);
  await button(page, 'پرداخت مجدد').click();
  await button(page, 'فعال‌سازی اشتراک شش‌ماهه').click();
  // The address is not opened but copied, and the message confirms that.
  await page.getByText('sorvenda.org/subscription').click();
  await expect(page.getByText('آدرس اشتراک کپی شد.')).toBeVisible();
  store.close();
});
