/*
 * Checks Home as it is scrolled, left, covered by a second one and refused by the server. Three
 * sources tell what happened: the server's record of requests, the list of redrawn elements, and
 * the log of calls to the device. Sections load as the screen nears them, so the tests scroll with
 * the wheel and wait for the page to settle before they judge it.
 */
import type { Page } from '@playwright/test';
import { startServer } from '../demo-server/startServer';
import { expect, test } from './fixtures';
import { signIn } from './signIn';
import { watchRedraws } from './watchRedraws';

const subscriptionBar = (page: Page) => page.getByRole('button', { name: /اینجا کلیک کنید/ });
const tiles = (page: Page) => page.getByText('دسته‌بندی‌های منتخب');

test('sections are drawn and asked for when the screen nears them', async ({ page, server }) => {
  const lists = async () =>
    (await server.requests())
      .map(({ path }) => path)
      .filter((path) => path.startsWith('v1/home/cards/'));

  await page.goto('/');
  await expect(page.getByText('محبوب‌ترین آموزش‌ها', { exact: true })).toBeVisible();
  await expect.poll(lists).toHaveLength(2);
  // A count of 0 means that the section is not in the document at all, not merely out of sight.
  await expect(page.getByText('رشته‌های دانشگاهی')).toHaveCount(0);

  await page.mouse.move(200, 700);
  // Twenty turns of 500 pixels go up to 10,000 down, bringing the lower sections near one after
  // another.
  for (let turn = 0; turn < 20; turn += 1) await page.mouse.wheel(0, 500);
  await expect(page.getByText('وبینارها')).toBeVisible();
  const asked = await lists();
  // Nobody is signed in here, and the list of favorites must not have been asked for.
  expect(new Set(asked)).not.toContain('v1/home/cards/userFavoriteProducts');
});

test('scrolling draws no section again', async ({ page }) => {
  await watchRedraws(page);
  await page.goto('/');
  await expect(tiles(page)).toBeVisible();
  // The wheel works where the mouse is, so it is first brought over the page.
  await page.mouse.move(200, 700);
  const scroll = async (distance: number) => {
    for (let turn = 0; turn < 10; turn += 1) await page.mouse.wheel(0, distance);
    await page.waitForTimeout(1000);
  };
  // So far down that the way back ends below the slider, which starts again when it is seen.
  await expect(async () => {
    // The way back is ten turns of 300, or 3000 pixels. From beyond -3500 the tiles therefore
    // still end more than 500 above the screen. If they have no box, the check fails and the
    // scroll is repeated.
    await scroll(1000);
    expect((await tiles(page).boundingBox())?.y).toBeLessThan(-3500);
  }).toPass();
  // The lists that came into view have arrived, each with the card beyond its edge, once two seconds
  // pass without a change.
  await page.waitForFunction(
    () => {
      // Each look empties the list, so it ends on a span without changes and leaves nothing from
      // the way down to be counted below.
      const isQuiet = globalThis.redrawn.length === 0;
      globalThis.redrawn = [];
      return isQuiet;
    },
    null,
    { polling: 2000 },
  );
  await scroll(-300);

  // Pictures are counted in each redrawn element: a section with several covers would give two or
  // more, a single card at most one.
  const pictures = await page.evaluate(() =>
    globalThis.redrawn.map((element) => element.querySelectorAll('img').length),
  );
  // A cover that has loaded, or the card under the mouse.
  expect(Math.max(0, ...pictures)).toBeLessThan(2);
});

test('the last course leads back to its lessons', async ({ page }) => {
  await signIn(page);
  // Runs before the page's own scripts, so the course is already stored when the app starts.
  await page.addInitScript(() =>
    localStorage.setItem('sorv-default-storage/lastViewedProductId', '1014'),
  );
  await page.goto('/');
  await expect(page.getByText(/٪ تکمیل شده/).first()).toBeVisible();
  await expect(page.getByText('آموزش‌های من')).toHaveCount(2);
});

test('a subscription is offered to whom it is sold, and to nobody who has one', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await expect(subscriptionBar(page)).toBeVisible();

  await signIn(page);
  await server.reply({ path: 'v1/subscription/status', body: { data: { is_active: true } } });
  await page.goto('/');
  // The bar also counts as hidden while nothing is drawn, so the tiles are awaited first.
  await expect(tiles(page)).toBeVisible();
  await expect(subscriptionBar(page)).toBeHidden();

  // Port 0 lets the system choose a free one, so this second server can run beside the worker's
  // own.
  const store = await startServer({ port: 0, settings: { TargetStore: 'Myket' } });
  await page.goto(store.url);
  await expect(tiles(page)).toBeVisible();
  await expect(subscriptionBar(page)).toBeHidden();
  store.close();
});

test('a banner opens a page outside and nothing else there, and a broken one is reported once', async ({
  page,
  server,
}) => {
  const openBanner = async (url: string) => {
    await server.reply({ path: 'v1/banner', body: { data: [{ file: '/files/banners/1', url }] } });
    await page.goto('/');
    await page.locator('img[src="/files/banners/1"]').click();
    // Gives back the log of the page just opened, read after the press on the banner.
    return page.evaluate(() => globalThis.deviceLog);
  };

  expect(await openBanner('https://example.com/news')).toContainEqual({
    service: 'openUrl',
    action: 'open',
    data: 'https://example.com/news',
  });
  const afterSms = await openBanner('sms:+989121234567');
  // An undefined log would not equal an empty list, so a page without a log cannot pass as one
  // that opened nothing.
  expect(afterSms?.filter(({ service }) => service === 'openUrl')).toEqual([]);
  const reports = (await openBanner('app:news'))?.filter(({ action }) => action === 'report');
  // Lists must agree in length here, so a second report would fail the test, while further fields
  // in the one report are allowed.
  expect(reports).toMatchObject([
    { data: { screen: 'New Home Slider', banner: { url: 'app:news' } } },
  ]);
});

test('Home leads to all categories, also when their tab was left at one of them', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'دسته‌بندی‌ها' }).click();
  await page.getByRole('button', { name: 'هنر' }).click();
  await expect(page.getByText('موسیقی')).toBeVisible();
  await page.getByRole('tab', { name: 'خانه' }).click();
  await page.getByRole('button', { name: 'همه دسته‌بندی‌های منتخب' }).click();
  await expect(page.getByRole('button', { name: 'هنر' })).toBeInViewport();
  await expect(page.getByText('موسیقی')).toHaveCount(0);
});

test('a second Home over the first keeps the colors of its drawings', async ({ page }) => {
  await page.goto('/');
  await expect(tiles(page)).toBeVisible();
  // Puts a second Home over the first, leaving both in the document.
  await page.evaluate(() =>
    appNavigation.dispatch({ type: 'PUSH', payload: { name: 'MainStack' } }),
  );
  await expect(tiles(page)).toHaveCount(2);
  await expect(tiles(page).last()).toBeVisible();

  // Drawings refer to their gradients by id, and an id that occurs twice leads to the first one,
  // perhaps in the covered page. As many different ids as gradients rules that out.
  const names = await page
    .locator('linearGradient')
    .evaluateAll((gradients) => gradients.map(({ id }) => id));
  expect(names.length).toBeGreaterThan(0);
  expect(new Set(names).size).toBe(names.length);
});

test('the banners turn by themselves, and rest while they are out of sight', async ({ page }) => {
  const banner = (id: number) => page.locator(`img[src$="/files/banners/${id}"]`);
  const turn = () => page.clock.runFor(4900);
  // The clock must be replaced before the page loads, so that its timers run on the false one.
  await page.clock.install();
  await page.goto('/');
  await expect(banner(1)).toBeInViewport({ ratio: 1 });
  await turn();
  await expect(banner(2)).toBeInViewport({ ratio: 1 });

  await page.mouse.move(200, 700);
  await page.mouse.wheel(0, 300);
  await expect(banner(2)).not.toBeInViewport();
  // The same span that moved the first banner on passes while the second is out of sight, and it
  // must still be there afterwards.
  await turn();
  await page.mouse.wheel(0, -300);
  await expect(banner(2)).toBeInViewport({ ratio: 1 });
});

test('Home waits for the platform, and comes when it answers', async ({ page, server }) => {
  await server.reply({ path: 'v1/user/overview', status: 500, times: 1 });
  await page.goto('/');
  await expect(page.getByRole('search')).toBeVisible();
  // The one failure is followed by no press, so the longer wait leaves room for the page to ask
  // again by itself.
  await expect(tiles(page)).toBeVisible({ timeout: 10_000 });
});

test('Home says why the platform refuses it, and asks again when told', async ({
  page,
  server,
}) => {
  const message = 'سامانه در دست به‌روزرسانی است.';
  await server.reply({ path: 'v1/user/overview', body: { status: false, message } });
  await page.goto('/');
  await expect(page.getByText(message)).toBeVisible();
  // The good answer has to be in place before the retry is pressed, or the refusal would come
  // again.
  await server.reply({ path: 'v1/user/overview', body: { data: { slider_order: [] } } });
  await page.getByText('تلاش دوباره').tap();
  await expect(tiles(page)).toBeVisible();
});
