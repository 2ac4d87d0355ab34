/*
 * Drives the app's pages for a user's own courses, folders, favourites and downloads through a
 * real browser against a demo server. Each test signs in, goes to its page by tabs or links, and
 * checks what a user would see there. Where trouble or slowness matters, a reply is prepared with
 * server.reply before the press that asks for it; with times: 1 it serves a single request and the
 * next one gets the server's own answer. The small locator helpers look the page up anew at each
 * use, so they stay valid while lists change.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { signIn } from './signIn';

/**
 * Serves both ways: to find the app's request in the server's record, and to put another answer in
 * its place.
 */
const COURSES = 'v1/user/profile/products';

/**
 * A plain name must match as a whole, or 'ایجاد پوشه' would also find 'ایجاد پوشه جدید'. For a
 * regular expression Playwright ignores exact, so a pattern still matches a part of the name.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
/**
 * Pages that were left can remain in the document behind the present one, so links that aren't
 * shown must not be counted.
 */
const courses = (page: Page) => page.getByRole('link').filter({ visible: true });

async function scrollDown(page: Page) {
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the list first.
  await courses(page).first().hover();
  await page.mouse.wheel(0, 5000);
  // Until it has come to rest.
  await page.waitForTimeout(1000);
}

const openMyCourses = async (page: Page) => {
  // This loads the app from its start, so whoever calls it must have signed in before.
  await page.goto('/');
  await page.getByRole('tab', { name: 'آموزش‌های من' }).click();
};

test('45 courses are paged, sorted and searched, and all there again after a visit to one', async ({
  page,
  server,
}) => {
  await signIn(page, 5);
  await openMyCourses(page);
  await expect(courses(page).first()).toHaveAccessibleName(/پادکست انگلیسی در بانک/);
  // Each page begins at its top, also one that was seen before.
  const onFirstPage = page.getByRole('link', { name: /پادکست انگلیسی در بانک/ });
  await button(page, '2').click();
  // Page 2 has to be there before the scroll, which would otherwise move page 1 and prove nothing
  // about coming back to it.
  await expect(onFirstPage).toBeHidden();
  await scrollDown(page);
  await button(page, '1').click();
  await expect(onFirstPage).toBeInViewport();

  await button(page, '3').click();
  // count() doesn't wait by itself, and links of the page before may still stand for a moment,
  // hence the poll. An empty page would pass here, too, but not the next line, which needs a first
  // link in sight.
  await expect.poll(() => courses(page).count()).toBeLessThanOrEqual(5);
  await expect(courses(page).first()).toBeInViewport();

  // The button carries the name of the present order and opens the choice of others, so after the
  // choice it goes by another name.
  await button(page, 'آخرین درس مطالعه‌شده').click();
  await page.getByRole('radio', { name: 'درصد مطالعه (زیاد به کم)' }).click();
  await expect(courses(page).first()).toHaveAccessibleName(/HTML & CSS/);
  await expect(button(page, '1')).toBeVisible();

  const search = page.getByRole('searchbox');
  // The space at the end is meant: the request below must carry the words without it.
  await search.fill('در بانک ');
  await expect(courses(page)).toHaveCount(1);
  // Paging and sorting have asked for the same path before, so the last request is the one that
  // tells. Without any, the empty object lets the assertion fail with a readable message instead
  // of breaking the destructuring.
  const { query } = (await server.requests()).findLast(({ path }) => path === COURSES) ?? {};
  // A query consists of strings, therefore '1' and not 1. The order chosen before has to survive
  // the search.
  expect(query).toMatchObject({ page: '1', search: 'در بانک', sort: 'watchPercent' });

  // What is typed last is no search of the next visit.
  await search.fill('چیز دیگری');
  // Pressed at once, while the single result of the former search still stands. The pause after it
  // gives a search that was still waiting the time to do its harm.
  await courses(page).click();
  await page.waitForTimeout(1000);
  await button(page, 'بازگشت').click();
  // The search is empty again, the order is back to the first one, and page 3 exists again, which
  // one found course would not have.
  await expect(search).toHaveValue('');
  await expect(courses(page).first()).toHaveAccessibleName(/پادکست انگلیسی در بانک/);
  await expect(button(page, 'آخرین درس مطالعه‌شده')).toBeVisible();
  await expect(button(page, '3')).toBeVisible();
});

test('the courses stand as they were left for one of them, which has come to the top meanwhile', async ({
  page,
}) => {
  await signIn(page, 5);
  await openMyCourses(page);
  await scrollDown(page);
  const neighbour = page.getByRole('link', { name: /در رستوران/ });
  // Makes sure that the scroll really brought this part of the list into sight before its place is
  // compared.
  await expect(neighbour).toBeInViewport();
  await page.getByRole('link', { name: /در تاکسی/ }).click();
  // Going back makes sense once the course has opened, since opening it is what moves it to the
  // top.
  await expect(page.getByRole('tab', { name: 'سرفصل‌ها' })).toBeVisible();
  await button(page, 'بازگشت').click();
  // The opened course has left its old place, so the list did change. That its neighbour is still
  // in sight shows that the scroll position was kept all the same.
  await expect(page.getByRole('link', { name: /در تاکسی/ })).toBeHidden();
  await expect(neighbour).toBeInViewport();
});

test('why there are no courses is told on their page, not on the next one', async ({
  page,
  server,
}) => {
  // Set before signing in, so that no earlier request can bring the courses. Without times it
  // holds for each further try. The constant stands further down, which is fine as tests run after
  // the whole module was read.
  await server.reply({ path: COURSES, body: refusal });
  await signIn(page);
  await openMyCourses(page);
  const reason = page.getByText(refusal.message);
  await expect(reason).toBeVisible();
  await page.getByRole('tab', { name: 'خانه' }).click();
  // Gives a message that wrongly follows to the next page the time to appear. The count below
  // includes hidden elements, so one means the original alone.
  await page.waitForTimeout(500);
  // The page itself stays behind this one.
  await expect(reason).toHaveCount(1);
});

const course = (page: Page, title: RegExp) => page.getByRole('link', { name: title });
const titleField = (page: Page) => page.getByRole('textbox', { name: 'عنوان پوشه را وارد کنید' });

const PYTHON = /برنامه‌نویسی پایتون/;
const ENGLISH = /زبان انگلیسی از پایه/;
/**
 * A refusal is told in the body by status: false, unlike the replies below that set an HTTP status
 * such as 500 or 401. The message is what the user must get to read.
 */
const refusal = { status: false, message: 'کمی بعد دوباره تلاش کنید.' };

test('a new folder takes in two courses, and one that was taken out comes back', async ({
  page,
  server,
}) => {
  // Triples the time limit, as this test goes through many steps and a delayed answer.
  test.slow();
  await signIn(page);
  await openMyCourses(page);
  await page.getByRole('tab', { name: 'پوشه‌های من' }).click();
  await button(page, 'ایجاد پوشه جدید').click();
  // The spaces around the name are meant to be dropped: the message further down shows it without
  // them.
  await titleField(page).fill(' شب امتحان ');
  await server.reply({ path: 'v1/user/folders/store', body: refusal, times: 1 });
  await button(page, 'ایجاد پوشه').click();
  await expect(page.getByText(refusal.message)).toBeVisible();
  // The folder is made: that the list of folders doesn't come again is no failure of it.
  await server.reply({ method: 'GET', path: 'v1/user/folders', status: 500, times: 1 });
  await button(page, 'ایجاد پوشه').click();
  await expect(page.getByText('پوشه شب امتحان ایجاد شد.')).toBeVisible();

  await button(page, 'افزودن به پوشه').click();
  await course(page, PYTHON).click();
  await course(page, ENGLISH).click();
  // Folder 4 is the new one and 1021 the English course, so of the two chosen courses the Python
  // one goes in and the English one is refused.
  await server.reply({ path: 'v1/user/folders/4/product/1021', body: refusal, times: 1 });
  await button(page, 'تأیید و افزودن').click();
  await expect(page.getByText(refusal.message)).toBeVisible();
  // Ticks outlive the page. What was put in before the refusal is counted no more.
  await button(page, 'بازگشت').click();
  await expect(course(page, PYTHON)).toBeVisible();
  await button(page, 'افزودن به پوشه').click();
  // Two were ticked and one went in, so 2 - 1 = 1 is left. A count of 2 would mean that Python is
  // to be added again.
  await expect(page.getByText('1 آموزش انتخاب شد.')).toBeVisible();
  await button(page, 'تأیید و افزودن').click();
  await expect(page.getByText('1 آموزش به پوشه اضافه شد.')).toBeVisible();

  await course(page, ENGLISH).getByRole('button').first().click();
  // Whoever has left before the answer can put it back from elsewhere.
  await server.reply({ method: 'DELETE', path: 'v1/user/folders/4/*', delay: 1000, times: 1 });
  await button(page, 'بله، حذف شود').click();
  // Goes back through the app's own navigation while the removal is still on its way, a second
  // before its answer.
  await page.evaluate(() => appNavigation.goBack());
  const folder = page.getByRole('link', { name: 'شب امتحان' });
  // The folder counts one course fewer at first, 2 - 1 = 1, and after the undo 2 again, though the
  // page where the course was removed has been left.
  await expect(folder).toContainText('1 آموزش');
  await button(page, 'بازگردانی').click();
  await expect(folder).toContainText('2 آموزش');
  await folder.click();

  // From here on the folder's courses can't be read again. The page must drop the removed course
  // by itself and keep the other from what it already has.
  await server.reply({ method: 'GET', path: 'v1/user/folders/4/products', status: 429 });
  await course(page, ENGLISH).getByRole('button').first().click();
  await button(page, 'بله، حذف شود').click();
  await expect(course(page, ENGLISH)).toBeHidden();
  await expect(course(page, PYTHON)).toBeVisible();
});

test('a course goes into folders from the list, whether or not they can be read again', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openMyCourses(page);
  await server.reply({ path: 'v1/user/folders/product/*', status: 500, times: 1 });
  // The wait begins before the press and is awaited after it, as the answer could otherwise pass
  // unnoticed.
  const failure = page.waitForResponse(/folders\/product/);
  await course(page, ENGLISH).getByRole('button').first().click();
  await failure;
  // Folders that didn't come are not none.
  await page.waitForTimeout(300);
  await expect(page.getByText('هنوز پوشه‌ای ایجاد نکرده‌اید.')).toBeHidden();
  // The button's name holds both what a press does and the folder, so a change of state shows as
  // another name.
  const add = button(page, 'افزودن به پوشه برای امشب');
  await server.reply({ path: 'v1/user/folders/1/product/1021', body: refusal, times: 1 });
  await add.click();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(add).toBeEnabled();
  // Reading the folders is refused from now on, while the request that adds the course goes
  // through. The button has to turn to its opposite on the strength of that answer alone.
  await server.reply({ method: 'GET', path: 'v1/user/folders*', body: refusal });
  await add.click();
  await expect(button(page, 'حذف از پوشه برای امشب')).toBeEnabled();

  // A step back leads from the new folder's name to the folders, and from there out.
  await button(page, 'ایجاد پوشه جدید').click();
  await expect(titleField(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'حذف از پوشه برای امشب')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'حذف از پوشه برای امشب')).toBeHidden();
});

test('the folders of a course are those of now, also when they were shown before', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openMyCourses(page);
  const openFolders = () => course(page, ENGLISH).getByRole('button').first().click();
  await openFolders();
  await expect(button(page, 'افزودن به پوشه برای امشب')).toBeVisible();
  await page.keyboard.press('Escape');
  // The sheet must be gone before the change below, so that opening it again is a fresh start.
  await expect(button(page, 'ایجاد پوشه جدید')).toBeHidden();
  // Sent from the test and not from the page, so the app can't know of the change unless it asks
  // again.
  await fetch(`${server.url}/api/v1/user/folders/1/product/1021`, {
    method: 'PUT',
    headers: { authorization: 'Bearer demo-token-1' },
  });
  await openFolders();
  await expect(button(page, 'حذف از پوشه برای امشب')).toBeVisible();
});

test('why a folder shows no courses is told: a refusal, or a session that has ended', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openMyCourses(page);
  await page.getByRole('tab', { name: 'پوشه‌های من' }).click();
  const folder = page.getByRole('link', { name: 'برای امشب' });
  await server.reply({ path: 'v1/user/folders/1/*', body: refusal, times: 1 });
  await folder.click();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await page.goBack();
  // 401 stands for a session that has ended: the field for the mobile number shows that the user
  // was led to sign in.
  await server.reply({ path: 'v1/user/folders/1/*', status: 401, times: 1 });
  await folder.click();
  await expect(page.getByLabel('شماره موبایل')).toBeVisible();
});

test('a favourite is found, taken out and put back', async ({ page, server }) => {
  await signIn(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'پروفایل' }).click();
  await page.getByText('علاقه‌مندی‌های من').click();
  const favorites = page.getByRole('link').filter({ visible: true });
  await expect(favorites).toHaveCount(5);
  await page.getByRole('searchbox').fill('ترانه وحیدی ');
  // Any number but 5 shows that the first search took effect, so the next one starts from a list
  // already narrowed.
  await expect(favorites).not.toHaveCount(5);
  await page.getByRole('searchbox').fill('react');
  await expect(favorites).toHaveCount(1);

  // Removal takes a press and a confirmation. The first round below is refused and has to leave
  // the favourite in place, the second goes through.
  const takeOut = async () => {
    await button(page, 'حذف از علاقه‌مندی‌ها').click();
    await button(page, 'بله، حذف شود').click();
  };
  await server.reply({ method: 'DELETE', path: 'v1/product/*', body: refusal, times: 1 });
  await takeOut();
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(favorites).toHaveCount(1);
  await takeOut();
  await expect(page.getByText('نتیجه‌ای با این مشخصات یافت نشد.')).toBeVisible();
  await button(page, 'بازگردانی').click();
  await expect(favorites).toHaveCount(1);

  // One that is taken out on its own page is gone here, however slow the platform is.
  await favorites.click();
  // Finds the bookmark while it is set. It may stand on the page more than once: pressing one must
  // unset each of them, as the count of 0 demands.
  const marked = button(page, 'علاقه‌مندی‌ها').and(page.locator('[aria-pressed="true"]'));
  await marked.last().click();
  await expect(marked).toHaveCount(0);
  // The fresh list is held back for ten seconds, so the empty result has to come from what the app
  // already knows.
  await server.reply({ path: 'v1/user/profile/favorite', delay: 10_000 });
  await page.goBack();
  await expect(page.getByText('نتیجه‌ای با این مشخصات یافت نشد.')).toBeVisible();
});

test('what is found among many favourites is shown from its first, wherever the list stood', async ({
  page,
  server,
}) => {
  // Even numbers get one word and odd ones the other, 20 titles each: 0 is 'زبان 0' and 1 is 'جبر
  // 1'.
  const data = Array.from({ length: 40 }, (_, id) => ({
    id,
    title: `${id % 2 ? 'جبر' : 'زبان'} ${id}`,
  }));
  await server.reply({ path: 'v1/user/profile/favorite', body: { status: true, data } });
  await signIn(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'پروفایل' }).click();
  await page.getByText('علاقه‌مندی‌های من').click();
  await expect(course(page, /زبان 0(?!\d)/)).toBeInViewport();
  await scrollDown(page);
  await page.getByRole('searchbox').fill('جبر');
  // No digit may follow, or 'جبر 1' would also match 'جبر 11' to 'جبر 19'. Being in sight shows
  // that the list went back to its top after the scroll.
  await expect(course(page, /جبر 1(?!\d)/)).toBeInViewport();
});

test('a course that was just marked stands in sight above the other favourites', async ({
  page,
}) => {
  const openFavorites = async () => {
    await page.getByRole('tab', { name: 'پروفایل' }).click();
    await page.getByText('علاقه‌مندی‌های من').click();
    await expect(course(page, /یادگیری React/)).toBeVisible();
  };
  await signIn(page);
  await page.goto('/');
  // Opened once before the mark, so that the app has already shown the list without the new
  // course.
  await openFavorites();
  await page.goBack();
  await page.getByRole('tab', { name: 'خانه' }).click();
  const bookmark = course(page, /انگلیسی از پایه/).getByRole('button', { name: 'علاقه‌مندی‌ها' });
  await bookmark.first().click();
  // The mark has to be accepted before the favourites are opened again.
  await expect(page.getByText('به علاقه‌مندی‌های شما اضافه شد.')).toBeVisible();
  await openFavorites();
  await expect(course(page, /آموزش زبان انگلیسی از پایه/)).toBeInViewport();
});

test('the way to the downloads leads there each time', async ({ page }) => {
  await signIn(page);
  await page.goto('/');
  const downloads = page.getByRole('tab', { name: 'دانلودهای من' });
  // Both calls pass the same parameters. The second must still switch the tab, although another
  // one was chosen by hand in between.
  const goThere = () =>
    page.evaluate(() =>
      appNavigation.navigate('MainStack', {
        screen: 'MyCourses',
        params: { inOfflineMode: true },
      }),
    );
  // The app has to stand before its navigation can be called from outside.
  await expect(page.getByRole('tab', { name: 'خانه' })).toBeVisible();
  await goThere();
  await expect(downloads).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'همه آموزش‌ها' }).click();
  await goThere();
  await expect(downloads).toHaveAttribute('aria-selected', 'true');
});
