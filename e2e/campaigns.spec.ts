/*
 * Follows a visitor through the pages of campaigns and promotions: into them by a banner, a link
 * or the navigator, then through their sorting, categories, pager and countdown. The `server`
 * fixture serves both ends of a test: `reply` sets beforehand what a path answers, and `requests`
 * tells afterwards what the app asked for. Tests that call `appNavigation` first wait until Home
 * is the current route, since the navigator isn't there before the app has started.
 */
import { expect, test } from './fixtures';
import { signIn } from './signIn';

test('a banner leads into a campaign, where courses are found, sorted, paged and bought', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  // The banners move on by themselves.
  const banner = page.locator('img[src*="banners/2"]').first();
  // At least 95% of the banner has to be in view, so that the tap meets this one and not a
  // neighbour that is sliding past.
  await expect(banner).toBeInViewport({ ratio: 0.95, timeout: 10_000 });
  await banner.tap();
  await expect(page.getByText('21 نتیجه')).toBeVisible();
  const timer = page.getByRole('timer');
  const before = await timer.innerText();
  // The text read a moment ago must change by itself, which shows that the countdown runs.
  await expect(timer).not.toHaveText(before);

  // The digit may be Latin or Persian, and the anchors keep out longer texts that contain it, such
  // as 13.
  await page.getByText(/^[3۳]$/).tap();
  // The query of the newest request for the products, or undefined as long as there is none.
  const lastQuery = async () =>
    (await server.requests()).findLast(({ path }) => path.endsWith('learning-festival/products'))
      ?.query;
  await expect.poll(lastQuery).toMatchObject({ page: '3', sort: 'popularity' });
  await page.getByText('پربازدیدترین').tap();
  await page.getByRole('radio', { name: 'جدیدترین' }).tap();
  // Another order keeps page 3, whereas another category below begins at page 1 and keeps the
  // order.
  await expect.poll(lastQuery).toMatchObject({ page: '3', sort: 'new' });
  await page.getByRole('radio', { name: 'زبان‌های خارجی' }).tap();
  await expect.poll(lastQuery).toMatchObject({ page: '1', sort: 'new', category_id: '235656' });
  await expect(page.getByText('مرتبط با زبان‌های خارجی')).toBeVisible();

  const row = page.getByRole('link', { name: /ترکی استانبولی/ });
  await row.getByRole('button', { name: 'افزودن به سبد خرید' }).tap();
  await expect
    .poll(async () => (await server.requests()).filter(({ path }) => path.includes('cart/add')))
    .toHaveLength(1);
});

test('a link opens a promotion, whose sections lead on', async ({ page }) => {
  await page.goto('/promotion/winter');
  await page.getByText('مشاهده همه').tap();
  await expect(page.getByText(/نتایج جستجو/)).toBeVisible();
});

test('another campaign on the open page has its own countdown and courses', async ({ page }) => {
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  // The id is handed over as an argument, because a function that runs in the browser can't see
  // the variables of the test.
  const open = (festivalId: string) =>
    page.evaluate((id) => appNavigation.navigate('Festival', { festivalId: id }), festivalId);
  await open('learning-festival');
  // A category is chosen first, so that there is a choice which the next campaign must not take
  // over.
  await page.getByRole('radio', { name: 'هوش مصنوعی' }).tap();
  await expect(page.getByText('مرتبط با هوش مصنوعی')).toBeVisible();

  await open('last-summer');
  // This campaign is over, so its countdown stands at zero in all four parts instead of going on
  // with the time of the one before.
  await expect(page.getByRole('timer')).toHaveText(/^0\s*روز\s*0\s*ساعت\s*0\s*دقیقه\s*0\s*ثانیه$/);
  await expect(page.getByText('3 نتیجه')).toBeVisible();
  await expect(page.getByText('مرتبط با هوش مصنوعی')).toBeHidden();

  // What is known of a campaign already tells its end at once.
  await open('learning-festival');
  await expect(page.getByRole('timer')).toHaveText(/^2\s*روز/);
});

test('the courses stay while a page that failed is tried again', async ({ page, server }) => {
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() =>
    appNavigation.navigate('Festival', { festivalId: 'learning-festival' }),
  );
  const course = page.getByRole('link', { name: /زبان انگلیسی از پایه/ });
  await expect(course).toBeVisible();
  const path = 'v1/festivals/learning-festival/products';
  // The delay keeps a failing try open for two seconds, long enough to look at the list while it
  // runs.
  await server.reply({ path, status: 500, delay: 2000 });
  await page
    .getByText(/^[2۲]$/)
    .last()
    .tap();
  const tries = async () =>
    (await server.requests()).filter((one) => one.path === path && one.query.page === '2').length;
  // The second request is the app's own new try. Asking every 100 ms notices it early, so the 500
  // ms of the next check still fall within its delay.
  await expect.poll(tries, { intervals: [100], timeout: 20_000 }).toBe(2);
  await expect(course).toBeAttached({ timeout: 500 });
});

const pages = [
  { screen: 'Festival', path: 'v1/festivals/learning-festival', shown: 'جشنواره یادگیری' },
  { screen: 'Promotion', path: 'v1/promotions/winter', shown: 'مشاهده همه' },
];
for (const { screen, path, shown } of pages) {
  test(`a ${screen} that doesn't come says why, and leads on and back`, async ({
    page,
    server,
  }) => {
    const message = 'این صفحه دیگر در دسترس نیست.';
    // The refusal lies in the body, as a false `status` with a message, and the page has to show
    // that very message.
    await server.reply({ path, body: { status: false, message } });
    await page.goto('/');
    await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
    const open = () =>
      page.evaluate((name) => {
        // The two screens take different params, a `slug` and a `festivalId`, hence a call for
        // each.
        if (name === 'Promotion') appNavigation.navigate(name, { slug: 'winter' });
        else appNavigation.navigate('Festival', { festivalId: 'learning-festival' });
      }, screen);

    await open();
    await expect(page.getByText(message)).toBeVisible();
    await page.getByRole('button', { name: 'بازگشت' }).tap();
    await expect(page.getByText(message)).toBeHidden();

    await open();
    // Withdraws the prepared refusal, so that the new try gets the real page.
    await fetch(`${server.url}/__demo/replies`, { method: 'DELETE' });
    await page.getByText('تلاش دوباره').tap();
    await expect(page.getByText(shown, { exact: true })).toBeVisible();
  });
}

test('a footer as high as the screen does not grow with its frame', async ({ page, server }) => {
  // Heights in `vh` follow the frame, and a frame that follows its content would then grow without
  // end: at 600 pixels the section and the paragraph alone ask for 600 + 300 = 900, which would
  // make them ask for more again.
  const footer_description = `<style>section { min-height: 100vh; margin: 20px }</style>
    <section>شرایط</section><p style="height: 50vh">پایان</p>`;
  const body = { status: true, data: { festival: { title: 'جشنواره', footer_description } } };
  await server.reply({ path: 'v1/festivals/learning-festival', body });
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() =>
    appNavigation.navigate('Festival', { festivalId: 'learning-festival' }),
  );
  const footer = page.frameLocator('iframe').last().locator('body');
  const readHeight = () => footer.evaluate(() => [innerHeight, document.body.offsetHeight]);
  // The set has one member once the frame is exactly as high as its body. The bound below also
  // rules out a frame that got there after growing far.
  await expect.poll(async () => new Set(await readHeight()).size).toBe(1);
  expect((await readHeight())[0]).toBeLessThan(2000);
});
