/*
 * Follows a course page through buying, free lessons, failed refreshes and sharing, as a visitor
 * sees it. Tests shape the answers with `server.reply` before they open the page or return to it,
 * then look at the screen, the film element or the recorded calls. The refresh tests also depend
 * on time: an answer must have grown old before `returnToApp` makes the page ask again. Where a
 * press must count once, the number of calls is checked and not just the label of a button.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { returnToApp } from './returnToApp';
import { signIn } from './signIn';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const addToCart = (page: Page) => button(page, 'افزودن به سبد خرید');

const PYTHON = 'آموزش برنامه‌نویسی پایتون از صفر تا اولین پروژه';

test('a course goes from its card over its page into the cart', async ({ page }) => {
  await page.goto('/');
  const card = page.getByText('اکسل کاربردی', { exact: true }).first();
  await card.click();
  await addToCart(page).last().click();
  await expect(button(page, 'پرداخت و شروع')).toBeVisible();

  await button(page, 'بازگشت').click();
  // The same card is pressed again to see that the page now knows the course is in the cart and
  // offers payment at once.
  await card.click();
  await button(page, 'پرداخت و شروع').click();
  const cartTab = page.getByRole('tab', { name: 'سبد خرید' }).last();
  await expect(cartTab).toHaveAttribute('aria-selected', 'true');
  await expect(cartTab).toContainText('1');
});

test('a free lesson opens under the player, and back closes it before the page', async ({
  page,
}) => {
  await page.goto('/courses/1001');
  await page.getByText('اولین برنامه').click();
  await expect(page.getByText('پیش‌نمایش 2 از 2')).toBeInViewport();
  await expect(button(page, 'ویدیو بعدی')).toBeDisabled();
  await expect(page.locator('video')).toHaveJSProperty('paused', false);

  // Escape must close just the lesson: the film stops and the heading of the course is back in
  // view. Only the back button after it leaves the page.
  await page.keyboard.press('Escape');
  await expect(page.getByText('پیش‌نمایش 2 از 2')).toBeHidden();
  await expect(page.locator('video')).toHaveJSProperty('paused', true);
  await expect(heading(page, PYTHON)).toBeInViewport();

  await button(page, 'بازگشت').click();
  await expect(page.getByRole('tab', { name: 'خانه' })).toBeVisible();
});

test('the free lesson that plays is in sight, however many there are', async ({ page, server }) => {
  // Thirty lessons make a list too long to show whole. The names count from 1 and the ids from 0,
  // so lesson 29 has id 28, and one press on the next button reaches lesson 30, the last.
  const steps = Array.from({ length: 30 }, (_, index) => ({
    id: index,
    name: `درس ${index + 1}`,
    online_link_480: '/files/lesson-480.mp4',
  }));
  const preview = { collections: [{ name: 'درس‌ها', expanded: true, steps }] };
  const product = { id: 1001, title: PYTHON, status: 'published', price: 1000, preview };
  await server.reply({ path: 'v1/product/1001/show', body: { product, user: {} } });
  await page.goto('/courses/1001');
  await page.getByText('درس 29', { exact: true }).click();
  // The locator is looked up anew at each check, so it follows the mark from lesson 29 to lesson
  // 30.
  const playing = page.locator('[aria-current="true"]');
  await expect(playing).toHaveText(/درس 29/);
  await expect(playing).toBeInViewport();
  await button(page, 'ویدیو بعدی').click();
  await expect(playing).toHaveText(/درس 30/);
  await expect(playing).toBeInViewport();
});

test('a course that is opened from another one starts at its top', async ({ page }) => {
  await signIn(page);
  await page.goto('/courses/1050');
  const card = page.getByText('جاوا اسکریپت مدرن', { exact: true }).filter({ visible: true });
  await card.click();
  await expect(heading(page, /برای توسعه‌دهندگان وب/)).toBeInViewport();
  // The heading of the first course must be out of sight too, or the new page would merely lie
  // beside the old one.
  await expect(heading(page, /طراحی رابط/)).toBeHidden();
});

test('a page whose course fails to load says so, and loads it when asked again', async ({
  page,
  server,
}) => {
  // One refusal is enough: the retry below then gets the real course without any clean-up.
  await server.reply({ path: 'v1/product/1001/show', status: 403, times: 1 });
  await page.goto('/courses/1001');
  await expect(page.getByText('خطا در برقراری ارتباط')).toBeVisible();
  await page.getByText('تلاش دوباره').click();
  await expect(heading(page, PYTHON)).toBeVisible();
});

/** An answer counts as new for five seconds, and nothing is asked again. */
const ANSWER_AGE = 5_500;

test('a refresh that fails covers the page, whose film, place and open panel come back with it', async ({
  page,
  server,
}) => {
  // Makes one refresh fail. The wait lets the last answer grow old; without it the return would
  // ask for nothing, and the unused refusal would be left for a later call.
  const refuse = async () => {
    const body = { status: false, message: 'نشد.' };
    await server.reply({ path: 'v1/product/1001/show', body, times: 1 });
    await page.waitForTimeout(ANSWER_AGE);
    await returnToApp(page);
    await expect(page.getByText(body.message)).toBeVisible();
  };
  await page.goto('/courses/1001');
  const lesson = page.getByText('اولین برنامه');
  await lesson.scrollIntoViewIfNeeded();
  // The box is measured against the window, so an equal box after the retry means that the page is
  // scrolled exactly as before.
  const place = await lesson.boundingBox();
  await refuse();
  await button(page, 'تلاش دوباره').click();
  await expect(lesson).toBeInViewport();
  expect(await lesson.boundingBox()).toEqual(place);

  await lesson.click();
  const film = page.locator('video');
  const time = () => film.evaluate(({ currentTime }: HTMLVideoElement) => currentTime);
  // The film must have passed its first second, so that one which starts again from 0 can be told
  // from one that goes on.
  await expect.poll(time).toBeGreaterThan(1);
  await refuse();
  // Read while the refusal covers the page. After the retry the film may be further on, but never
  // before this point.
  const watched = await time();
  await expect(film).toHaveJSProperty('paused', true);
  await button(page, 'تلاش دوباره').click();
  await expect(page.getByText('پیش‌نمایش 2 از 2')).toBeInViewport();
  await expect(film).toHaveJSProperty('paused', false);
  expect(await time()).toBeGreaterThanOrEqual(watched);
});

test('a refused refresh leaves the comments, and whoever reads the last ones is led to the course', async ({
  page,
  server,
}) => {
  const path = 'v1/product/1001/comments';
  // Changes the answer for the comments and waits until the page has fetched it. No `times` is
  // given, so the second use counts on the newer reply winning over the first.
  const renew = async (body: object) => {
    await server.reply({ path, body });
    await page.waitForTimeout(ANSWER_AGE);
    // The wait begins before the return to the app, since a quick answer could otherwise pass
    // unnoticed.
    const answer = page.waitForResponse(`**/${path}?*`);
    await returnToApp(page);
    await answer;
  };
  await page.goto('/courses/1001');
  const tab = page.getByRole('tab', { name: /دیدگاه/ });
  const about = page.getByText('در این آموزش چه یاد می‌گیرید؟');
  await tab.tap();
  await expect(about).toBeHidden();
  // A refusal says nothing about how many comments there are, so the tab stays and remains
  // selected.
  await renew({ status: false });
  await expect(tab).toHaveAttribute('aria-selected', 'true');
  // An answer with a total of 0 does say so: the tab goes, and its reader lands on the description
  // of the course.
  await renew({ data: [], pagination: { total: 0 } });
  await expect(about).toBeInViewport();
  await expect(tab).toBeHidden();
});

test('the page ends above the purchase bar, however high that is', async ({ page, server }) => {
  // Node's own `fetch` knows no base address, hence the full one. The real course is taken and
  // only its offer is added, so the rest of the page keeps its usual length.
  const answer = await fetch(`${server.url}/api/v1/product/1053/show`);
  const { product, ...course } = await answer.json();
  // 9e7 milliseconds are 25 hours, so the offer is still running throughout the test and its
  // countdown raises the bar.
  const expire_time = new Date(Date.now() + 9e7).toISOString();
  product.sorv_festival = { is_percent: true, discount_value: 20, total_price: 1e5, expire_time };
  await server.reply({ path: 'v1/product/1053/show', body: { ...course, product } });
  await page.goto('/courses/1053');
  const countdown = page.getByText(/تخفی/).last();
  await expect(countdown).toBeInViewport();
  const last = page.getByText('هنرهای تجسمی', { exact: true }).last();
  await expect(async () => {
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 9_000);
    const { y: bar = 0 } = (await countdown.boundingBox()) ?? {};
    // If the last text has no box, `y` becomes `bar` and the height 0; `bar` is not less than
    // itself, so the round fails and is tried again.
    const { y = bar, height = 0 } = (await last.boundingBox()) ?? {};
    expect(y + height).toBeLessThan(bar);
  }).toPass();
});

test('a slow or refusing server gets each wish once, and no notice of things not sold', async ({
  page,
  server,
}) => {
  // The 600 milliseconds keep the first press waiting while the second one falls.
  const refusal = { status: false, message: 'این آموزش تمام شد.' };
  await server.reply({ path: 'v1/cart/add/1053', body: refusal, delay: 600, times: 1 });
  await page.goto('/courses/1053');
  await addToCart(page).click();
  // `force` skips Playwright's wait for a button that can be pressed, which would otherwise put
  // this press off until the refusal is there.
  await addToCart(page).click({ force: true });
  await expect(page.getByText(refusal.message)).toBeVisible();

  await addToCart(page).click();
  await expect(page.getByText('به کدپستی و آدرسی که')).toBeVisible();
  await expect(button(page, 'پرداخت و شروع')).toBeVisible();
  const calls = await server.requests();
  // Three presses make two calls: the refused one and the one that succeeds. The press during the
  // wait adds none.
  expect(calls.filter(({ path }) => path.includes('cart/add'))).toHaveLength(2);
});

test('a course to come is awaited with one press, also after a new start', async ({ page }) => {
  await signIn(page);
  await page.goto('/courses/1019');
  await button(page, 'هنگام انتشار خبرم کنید').click();
  await expect(button(page, 'پیش ثبت‌نام شده')).toBeVisible();
  // A reload drops what the page held in memory, so the label must come from what was stored.
  await page.reload();
  await expect(button(page, 'پیش ثبت‌نام شده')).toBeVisible();
});

test('a free course is taken once, and then offered for study', async ({ page, server }) => {
  await signIn(page);
  await page.goto('/courses/1004');
  const start = button(page, 'شروع یادگیری').last();
  const price = page.getByText('رایگان', { exact: true }).last();
  await expect(price).toBeInViewport();
  await start.click();
  // The price leaves once the course is taken, which also gives the call time to be recorded
  // before it is counted.
  await expect(price).not.toBeInViewport();
  const calls = await server.requests();
  expect(calls.filter(({ path }) => path === 'v1/order/register/1004')).toHaveLength(1);
});

test('two quick presses share a course once', async ({ page }) => {
  await page.goto('/courses/1001');
  // Both clicks come before the first sharing can be expected to end.
  await button(page, 'اشتراک‌گذاری').dblclick();
  const shared = await page.evaluate(() =>
    globalThis.deviceLog?.filter(({ service }) => service === 'share'),
  );
  // `toEqual` compares the whole list, so a second entry fails the test, and so does a missing
  // log.
  expect(shared).toEqual([
    { service: 'share', action: 'text', data: 'https://sorvenda.org/sv1001' },
  ]);
});
