/*
 * Plays the search for courses through in a browser, from the first letters written to a course
 * and back to the list. The tests find rows, buttons and the search field by their roles and
 * texts, so they read the page as its user does. The server fixture supplies the other side:
 * replies set beforehand make a request fail, wait or be refused, and the recorded requests show
 * what the page really asked for. A reply has to be set before the step that sends its request.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { signIn } from './signIn';
import { watchRedraws } from './watchRedraws';

/**
 * A plain string must be the whole name of the button, while a pattern is matched as it is
 * written, since exact has no effect on one. So /^مدرس/ also finds a name that goes on after that
 * word.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
/**
 * A link counts as a course's row when it holds a bookmark button, which leaves out links that
 * lead elsewhere.
 */
const rows = (page: Page) => page.getByRole('link').filter({ has: button(page, 'علاقه‌مندی‌ها') });
/** The longest line of a course's row. */
const titleOf = async (row: Locator) =>
  (await row.innerText())
    .split('\n')
    .reduce((longest, line) => (line.length > longest.length ? line : longest));
const field = (page: Page) => page.getByPlaceholder('جستجوی آموزش...');

test('from a few letters to a course, and back to the list', async ({ page, server }) => {
  test.slow();
  // Reads the server's record anew at each call and keeps the order of arrival, so at(-1) is the
  // latest search.
  const searches = async () =>
    (await server.requests())
      .filter(({ path }) => path === 'v2/explore/product/search')
      .map(({ query }) => query);

  await signIn(page);
  await page.goto('/');
  await page.getByRole('search').click();
  await field(page).fill('انگل');
  await button(page, 'زبان انگلیسی').click();
  await expect(page.getByText('نتایج مرتبط با زبان انگلیسی')).toBeVisible();

  // Two subjects and one instructor are ticked, each kind confirmed in its own picker, which makes
  // the 3 on the sheet's button.
  await button(page, 'فیلترها').click();
  await page.getByText('موضوعات مرتبط').click();
  await button(page, 'زبان‌های خارجی').click();
  await page.getByRole('checkbox', { name: 'زبان انگلیسی' }).click();
  await page.getByRole('checkbox', { name: 'آیلتس و تافل' }).click();
  await button(page, 'تأیید').click();
  await button(page, /^مدرس/).click();
  await page.getByPlaceholder('جستجوی مدرس...').fill('صابری');
  await page.getByRole('checkbox', { name: 'نیلوفر صابری' }).click();
  await button(page, 'تأیید').click();
  await expect(page.getByText('فیلترها (3)')).toBeVisible();
  // This press takes the instructor back before the results are asked for, so the query compared
  // below holds two category ids and nothing of an instructor.
  await button(page, 'نیلوفر صابری').click();
  await button(page, 'مشاهده نتایج').click();

  await button(page, 'مرتبط‌ترین').click();
  await page.getByRole('radio', { name: 'جدیدترین' }).click();
  // The new order must have reached the server before the page is turned; the press alone does not
  // prove that a request has left.
  await expect.poll(async () => (await searches()).at(-1)?.sort).toBe('newest');
  await button(page, 'بعدی').click();
  await expect(rows(page).first()).toBeVisible();
  // The whole query is compared, so a filter that should be gone fails the test just as a missing
  // one does.
  await expect
    .poll(async () => (await searches()).at(-1))
    .toEqual({
      page: '2',
      count: '30',
      bought: 'exclude',
      term: 'زبان انگلیسی',
      sort: 'newest',
      category_id: '333106,235657',
    });
  // Counted once, without waiting, after page 2 has been asked for. A step that searched twice, or
  // a choice in the sheet that searched too early, would raise the number.
  expect(await searches()).toHaveLength(5);

  const row = rows(page).nth(1);
  // The title is read before the course is opened, because the row is looked for by its name after
  // the return.
  const title = await titleOf(row);
  await button(page, 'علاقه‌مندی‌ها').nth(1).click();
  await expect(page.getByText('به علاقه‌مندی‌های شما اضافه شد.')).toBeVisible();
  await row.getByRole('button', { name: 'افزودن به سبد خرید' }).click();
  // The name must be exact here: سبد خرید is also the end of افزودن به سبد خرید, so a loose match
  // would pass before the course was in the cart.
  await expect(row.getByRole('button', { name: 'سبد خرید', exact: true })).toBeVisible();
  // The press is aimed near the row's upper left corner, not at its middle, as the row has buttons
  // of its own.
  await row.click({ position: { x: 100, y: 20 } });
  await expect(page.getByText('سرفصل‌ها').first()).toBeVisible();
  await button(page, 'بازگشت').click();
  await expect(page.getByRole('link', { name: title })).toBeInViewport();
  await expect(page.getByText('نتایج مرتبط با زبان انگلیسی')).toBeVisible();
});

test('the results stand where they were when a course is left', async ({ page }) => {
  // Counting starts at 0, so this is the sixth row. It must already be in the document while out
  // of view, or there would be no title to read.
  await page.goto('/explore');
  // Drawn ahead, under the edge of the screen.
  const title = await titleOf(rows(page).nth(5));
  // Found by title rather than by place, so the same course is meant before and after the visit.
  // That it starts out of view gives the last check its worth: a list that had gone back to its
  // top would not show it.
  const row = page.getByRole('link', { name: title });
  await expect(row).not.toBeInViewport();
  await row.scrollIntoViewIfNeeded();
  // Nobody presses before the list has come to rest.
  await page.waitForTimeout(300);
  await row.click({ position: { x: 100, y: 20 } });
  await expect(page.getByText('سرفصل‌ها').first()).toBeVisible();
  await button(page, 'بازگشت').click();
  await expect(row).toBeInViewport();
});

test('writing draws the field again, and nothing else', async ({ page }) => {
  await watchRedraws(page);
  await page.goto('/explore');
  await rows(page).first().waitFor();
  await page.getByRole('search').click();
  await expect(button(page, 'پایتون')).toBeVisible();
  await field(page).pressSequentially('ا');
  // What the first letter changed is forgotten here, so the list holds just what the next two
  // letters cause to be drawn.
  await page.evaluate(() => {
    globalThis.redrawn = [];
  });
  await field(page).pressSequentially('نگ');

  const texts = await page.evaluate(() => globalThis.redrawn.map((element) => element.textContent));
  // Without this check a watch that recorded nothing would pass, since an empty text matches no
  // pattern. The next one looks for the suggestion awaited above and for prices in toman, which
  // must not be among the redrawn texts.
  expect(texts.length).toBeGreaterThan(0);
  expect(texts.join()).not.toMatch(/پایتون|تومان/);
});

test('each way out of the overlay keeps what was written, and takes over what it should', async ({
  page,
}) => {
  const reopen = () => page.getByRole('search').click();
  await page.goto('/explore');
  await reopen();
  await field(page).fill('پای');
  await button(page, 'بازگشت').last().click();
  await expect(page.getByText('نتایج مرتبط با پای')).toBeVisible();
  await expect(button(page, 'محبوب‌ترین')).toBeVisible();

  await reopen();
  await expect(field(page)).toHaveValue('پای');
  // Emptying the field and leaving by Escape must not empty the search: the results for پای stay.
  // The focus is checked in between, as the user should be able to write on at once.
  await button(page, 'پاک کردن').click();
  await expect(field(page)).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByText('نتایج مرتبط با پای')).toBeVisible();

  await reopen();
  await field(page).fill('اکسل');
  await page.keyboard.press('Enter');
  await expect(page.getByText('نتایج مرتبط با اکسل')).toBeVisible();
  await expect(button(page, 'مرتبط‌ترین')).toBeVisible();
});

test('what is missing in the middle of an instructor’s name is written there', async ({ page }) => {
  await page.goto('/explore');
  await button(page, 'فیلترها').click();
  await button(page, /^مدرس/).click();
  const name = page.getByPlaceholder('جستجوی مدرس...');
  await name.fill('نیفر');
  // Place 2 lies between نی and فر, so لو typed there makes نیلوفر. The letters come one by one;
  // if the caret jumped to the end after the first, the second would land behind ر and the name
  // would not be found.
  await name.evaluate((input: HTMLInputElement) => input.setSelectionRange(2, 2));
  await page.keyboard.type('لو');
  await expect(page.getByRole('checkbox', { name: 'نیلوفر صابری' })).toBeVisible();
});

test('a failed search comes by itself, and a refused bookmark stays as it was', async ({
  page,
  server,
}) => {
  await signIn(page);
  // Set before the page is opened, so its first two searches fail. The rows then come without a
  // press, which shows that the page asks again by itself.
  await server.reply({ path: 'v2/explore/product/search', status: 500, times: 2 });
  await page.goto('/explore');
  await page.getByText('خطا در برقراری ارتباط').waitFor();
  await rows(page).first().waitFor();

  const message = 'این آموزش را نمی‌توان نگه داشت.';
  // The refusal is told in the body, by a false status and a message, unlike the 500 above.
  await server.reply({ path: 'v1/product/*', body: { status: false, message }, times: 1 });
  const bookmark = button(page, 'علاقه‌مندی‌ها').first();
  // Kept from before the press and compared after the message has appeared, when the refusal has
  // surely been dealt with.
  const before = await bookmark.textContent();
  await bookmark.click();
  await expect(page.getByText(message)).toBeVisible();
  await expect(bookmark).toHaveText(before ?? '');
});

test('a page of results that comes at the second try shows its beginning', async ({
  page,
  server,
}) => {
  await page.goto('/explore');
  await rows(page).first().waitFor();
  const refusal = { status: false, message: 'کمی بعد' };
  // One refusal is used up by the first press, so the second press brings page 2. The enabled قبلی
  // proves that the page was turned, and the heading in view that it is shown from its start.
  await server.reply({ path: 'v2/explore/product/search', body: refusal, times: 1 });
  await button(page, 'بعدی').click();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await button(page, 'بعدی').click();
  await expect(button(page, 'قبلی')).toBeEnabled();
  await expect(page.getByText('نتایج جستجو')).toBeInViewport();

  // The third one comes by itself, while the reader is at the end of the second.
  await server.reply({ path: 'v2/explore/product/search', delay: 2_000, times: 1 });
  // The failure brings its message first; the answer held back for two seconds leaves time to
  // scroll down before page 3 arrives.
  const failure = { status: 500, body: { message: 'سرور شلوغ است' } };
  await server.reply({ path: 'v2/explore/product/search', ...failure, times: 1 });
  await button(page, 'بعدی').click();
  await expect(page.getByText(failure.body.message)).toBeVisible();
  await button(page, 'بعدی').scrollIntoViewIfNeeded();
  // The order of these two checks matters. The heading must first be out of view, with the reader
  // at the end of page 2, and then come into view without another press.
  await expect(page.getByText('نتایج جستجو')).not.toBeInViewport();
  await expect(page.getByText('نتایج جستجو')).toBeInViewport();
});

test('an instructor leads to their courses, and a subject of one of these to another search', async ({
  page,
}) => {
  test.slow();
  await page.goto('/courses/1022');
  await page.getByRole('link').filter({ hasText: 'نیلوفر صابری' }).first().click();
  // The last match is taken because a page that was left can stay in the document beneath the new
  // one.
  await page.getByRole('tab', { name: 'آموزش‌ها' }).last().click();
  await expect(page.getByRole('tab', { name: 'آموزش‌ها' }).last()).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await page.getByRole('button', { name: 'همه' }).last().click();
  await expect(page.getByText('نتایج مرتبط با نیلوفر صابری')).toBeVisible();
  await expect(button(page, 'مرتبط‌ترین')).toBeVisible();

  await rows(page)
    .first()
    .click({ position: { x: 100, y: 20 } });
  await button(page, 'زبان‌های خارجی').click();
  await expect(page.getByText('جستجوی آموزش...')).toBeVisible();
  await expect(button(page, 'محبوب‌ترین')).toBeVisible();
  // The pages come back in reverse order: the course, the results, the instructor. Waiting for a
  // text of each keeps the next press from coming before its page is there.
  for (const former of ['زبان‌های خارجی', 'نتایج مرتبط با نیلوفر صابری', 'درباره مدرس']) {
    await button(page, 'بازگشت').last().click();
    await expect(page.getByText(former).last()).toBeVisible();
  }
});

test('an instructor who is refused is asked for again, or left', async ({ page, server }) => {
  const message = 'این مدرس دیگر با ما همکاری نمی‌کند.';
  await server.reply({ path: 'v1/instructor/*', body: { status: false, message }, times: 1 });
  await page.goto('/courses/1022');
  await page.getByRole('link').filter({ hasText: 'نیلوفر صابری' }).first().click();
  await expect(page.getByText(message)).toBeVisible();
  // The refusal holds for one request, so asking again succeeds, and going back then leads to the
  // course.
  await button(page, 'تلاش دوباره').click();
  await expect(page.getByText('معرفی مدرس')).toBeVisible();
  await button(page, 'بازگشت').click();
  await expect(page.getByText('سرفصل‌ها').first()).toBeVisible();
});

test('a banner may ask for the subjects at once', async ({ page, server }) => {
  // The banner's address is app: followed by JSON that names a screen and its parameters;
  // openCategoryFilter has the picker open without further presses.
  const link = { screenKey: 'Explore', params: { openCategoryFilter: true } };
  const url = `app:${JSON.stringify(link)}`;
  await server.reply({ path: 'v1/banner', body: { data: [{ file: '/files/banners/1', url }] } });
  await page.goto('/');
  await page.locator('img[src="/files/banners/1"]').click();
  await expect(button(page, 'برنامه‌نویسی')).toBeVisible();
  // Escape closes the picker alone: the filter sheet beneath it, with its button for the results,
  // must remain.
  await page.keyboard.press('Escape');
  await expect(button(page, 'مشاهده نتایج')).toBeVisible();
});

test('the picker of subjects says why it has none, and asks again', async ({ page, server }) => {
  const message = 'دسته‌بندی‌ها در دسترس نیستند.';
  await server.reply({ path: 'v1/product/category', body: { status: false, message }, times: 1 });
  await page.goto('/explore');
  await button(page, 'فیلترها').click();
  await page.getByText('موضوعات مرتبط').click();
  await expect(page.getByText(message)).toBeVisible();
  // The refusal is used up, so the subjects can come at this second request.
  await page.getByText('تلاش دوباره').click();
  await expect(button(page, 'برنامه‌نویسی')).toBeVisible();
});

test('a subject that is taken back is ticked no more, and a notice leaves the button under it free', async ({
  page,
  context,
}) => {
  await page.goto('/explore');
  await button(page, 'فیلترها').click();
  await page.getByText('موضوعات مرتبط').click();
  await button(page, 'هنر').click();
  await page.getByRole('checkbox', { name: 'موسیقی' }).click();

  await context.setOffline(true);
  const confirm = await button(page, 'تأیید').boundingBox();
  // Polled because the notice comes late and may still move. Its lower edge must lie above the
  // button's upper one: a notice at 40 with a height of 50 ends at 90 and clears a button at 700.
  // While there is no notice, Infinity keeps the check waiting.
  await expect
    .poll(async () => {
      const notice = await page.getByText('در برقراری ارتباط با سرور').boundingBox();
      return notice ? notice.y + notice.height : Infinity;
    })
    .toBeLessThan(confirm?.y ?? 0);
  await context.setOffline(false);

  await button(page, 'تأیید').click();
  await button(page, 'موسیقی').click();
  await page.getByText('موضوعات مرتبط').click();
  await expect(button(page, 'برنامه‌نویسی')).toBeVisible();
});

test('keys stay in a sheet while it is open, and come back to what opened it', async ({ page }) => {
  await page.goto('/explore');
  // Pressing a key on the button focuses it first, which gives the focus a place to return to. The
  // sheet must be wholly in view before Tab is pressed.
  await button(page, 'محبوب‌ترین').press('Enter');
  await expect(button(page, 'بستن')).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Tab');
  await expect(button(page, 'بستن')).toBeFocused();

  await page.keyboard.press('Escape');
  await expect(button(page, 'محبوب‌ترین')).toBeFocused();
});
