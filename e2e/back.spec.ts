/*
 * Drives the app in a browser and checks that going back leads through the very pages that were
 * opened. `find` turns a role and a name into the topmost matching element, and `readPage` gives
 * the key of the current route, which tells apart two pages that look the same. The tables `ROADS`
 * and `LAYERS` yield one test per entry: the first walks forward, collects the keys and compares
 * them on the way back, the second opens a layer and expects back to close it alone. The tests
 * after them cover bought courses, double presses, reloading and the browser's forward.
 */
import type { Page } from '@playwright/test';
import { expect as plainExpect, test } from './fixtures';
import { signIn } from './signIn';

// Long ways, on machines that may be busy: what counts is that each step comes.
test.describe.configure({ timeout: 90_000 });
/**
 * One assertion or poll may wait up to 30 seconds, within the 90 that a whole test has.
 */
const expect = plainExpect.configure({ timeout: 30_000 });

/**
 * A string has to match the whole name, a RegExp any part of it, so `/./` finds whatever has this
 * role and a name at all.
 */
type Target = [
  role: 'button' | 'dialog' | 'link' | 'radio' | 'search' | 'tab',
  name: string | RegExp,
];

/** Of several with the same name, that of the topmost page stands last. */
const find = (page: Page, [role, name]: Target) =>
  page
    .getByRole(role, typeof name === 'string' ? { name, exact: true } : { name })
    .filter({ visible: true })
    .last();

/** The very page, not another one that shows the same. Tabs with pages of their own name these late. */
const readPage = async (page: Page) => {
  // It is undefined while there is no route, and also while the key is still that of the
  // Categories tab, so a poll for a truthy key goes on until the page inside the tab is there.
  const key = await page.evaluate(() => appNavigation.getCurrentRoute()?.key);
  return key?.startsWith('Categories') ? undefined : key;
};

/** Each press leads to another page. */
const ROADS: Record<string, Target[]> = {
  'from a course to the cart, one of its lines, the tabs and another course': [
    ['link', /React پروژه‌محور/],
    ['button', 'سبد خرید'],
    ['button', /^ساخت داشبورد/],
    ['button', 'سبد خرید'],
    ['tab', 'خانه'],
    ['link', /دستیار هوش مصنوعی/],
  ],
  'from a course to its instructor, their other courses and one of these': [
    ['link', /React پروژه‌محور/],
    ['link', /ترانه وحیدی/],
    ['button', 'مشاهده همه آموزش‌های مدرس'],
    ['link', /دیجیتال مارکتینگ/],
  ],
  'from the plans to a course and the cart': [
    ['button', /با یک اشتراک/],
    ['link', /حسابداری مقدماتی/],
    ['button', 'سبد خرید'],
  ],
  'from an order to its course': [
    ['tab', 'پروفایل'],
    ['button', 'سفارش‌ها'],
    ['button', 'جزئیات'],
    ['link', /./],
  ],
  'from a subject to the results for it and a course': [
    ['tab', 'دسته‌بندی‌ها'],
    ['button', 'زبان‌های خارجی'],
    ['link', /زبان انگلیسی/],
    ['link', /مکالمه/],
  ],
  'from a lesson to an exam': [
    ['tab', 'آموزش‌های من'],
    ['link', /گیت/],
    ['button', /آزمون تنهایی/],
  ],
};

for (const [road, presses] of Object.entries(ROADS)) {
  test(`back leads the whole way ${road}`, async ({ page }) => {
    await signIn(page);
    await page.goto('/');
    // Some roads press a line of the cart, so a course is put there first; the 1 in the tab's name
    // tells that it has arrived.
    const line = find(page, ['link', /داشبورد در اکسل/]);
    await line.getByRole('button', { name: 'افزودن به سبد خرید' }).tap();
    await expect(find(page, ['tab', 'سبد خرید، 1'])).toBeVisible();

    const way = [await readPage(page)];
    for (const target of presses) {
      await find(page, target).tap();
      // An undefined key differs from the last one too and would end this poll early, so the next
      // one waits for a real key before it is kept.
      await expect.poll(() => readPage(page)).not.toBe(way.at(-1));
      await expect.poll(() => readPage(page)).toBeTruthy();
      // Home leads out of the tabs, whichever came before it.
      if (target[1] === 'خانه') way.pop();
      way.push(await readPage(page));
    }
    // The last key is that of the page now open, so it is skipped: after A, B and C, back must
    // lead to B and then to A.
    for (const former of way.toReversed().slice(1)) {
      await page.goBack();
      await expect.poll(() => readPage(page)).toBe(former);
    }
  });
}

/**
 * Playwright sends such a function to the browser as source, so it can use the globals of the page
 * but nothing from this module. The same holds for the functions in `LAYERS`.
 */
const openSearch = () => appNavigation.navigate('Explore');

/** A way to a page, what opens a layer over it, and what shows there. */
const LAYERS: Record<string, [openPage: () => void, opener: Target, shown: Target]> = {
  'the search': [openSearch, ['search', /./], ['dialog', /^/]],
  'the filters': [openSearch, ['button', 'فیلترها'], ['button', 'مشاهده نتایج']],
  'a sheet': [openSearch, ['button', 'محبوب‌ترین'], ['radio', 'جدیدترین']],
  'a picture of a lesson': [
    () =>
      appNavigation.navigate('TextLesson', {
        course: { product: { id: 1001 }, user: {} },
        step: { id: 1, type: 'note', info: { summary_note: '<img src="/files/covers/1001">' } },
      }),
    ['button', 'expand image'],
    ['dialog', /^/],
  ],
  'the share window': [
    () => appNavigation.navigate('Certificate', { certId: 'sv1001s7k2' }),
    ['button', 'اشتراک‌گذاری گواهینامه'],
    ['button', 'ساخت متن'],
  ],
};

for (const [layer, [openPage, opener, shown]] of Object.entries(LAYERS)) {
  test(`back closes ${layer}, and the page stays`, async ({ page }) => {
    await signIn(page);
    await page.goto('/');
    // `openPage` needs the navigator, which is there only once the app has started.
    await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
    await page.evaluate(openPage);
    await find(page, opener).tap();
    // In the viewport, not merely visible: a layer that still stands outside the screen doesn't
    // count as open.
    await expect(find(page, shown)).toBeInViewport();
    const opened = await readPage(page);
    await page.goBack();
    await expect(find(page, shown)).toBeHidden();
    // The layer alone may go. If back had also left the page below it, the key would differ.
    expect(await readPage(page)).toBe(opened);
  });
}

// The link names the shop page of a course that this person owns. Followed from the course itself
// it must leave the key as it was; followed from the search it must add a page above it, so that
// back finds first the search and then the course.
test('a bought course takes the place of its shop page, and of nothing else', async ({ page }) => {
  await signIn(page);
  await page.goto('/my-account');
  await find(page, ['link', /پایتون/]).click();
  await expect(find(page, ['tab', /سرفصل|محتوا/])).toBeVisible();
  const opened = await readPage(page);
  // `/courses/12` splits into an empty string, `courses` and `12`, so the id stands at index 2.
  const productId = new URL(page.url()).pathname.split('/')[2] ?? '';
  const followLink = () =>
    page.evaluate((id) => appNavigation.navigate('ProductInfo', { productId: id }), productId);
  await followLink();
  await expect.poll(() => readPage(page)).toBe(opened);

  await page.evaluate(openSearch);
  const search = await readPage(page);
  expect(search).not.toBe(opened);
  await followLink();
  await expect.poll(() => readPage(page)).toMatch(/^ProductAccess/);
  for (const former of [search, opened]) {
    await page.goBack();
    await expect.poll(() => readPage(page)).toBe(former);
  }

  // A card that knows it to be bought opens it itself.
  await page.evaluate(() => appNavigation.navigate('Instructor', { instructorId: '1' }));
  await find(page, ['link', /پایتون از صفر/]).click();
  await expect.poll(() => readPage(page)).toMatch(/^ProductAccess/);
  await page.goBack();
  await expect.poll(() => readPage(page)).toMatch(/^Instructor/);
});

test('of two presses that come before the next page the second does nothing', async ({ page }) => {
  await page.goto('/explore');
  await find(page, ['search', /./]).waitFor();
  const search = await readPage(page);
  const pressTwiceAtOnce = (name: string) =>
    find(page, ['button', name]).evaluate((button: HTMLElement) => {
      // Both clicks come within one task of the page, closer together than two taps sent from
      // outside could be.
      button.click();
      button.click();
    });
  await page.evaluate(() => appNavigation.navigate('MyDownloads'));
  await expect(page.getByText('دانلودهای من').last()).toBeVisible();
  await pressTwiceAtOnce('بازگشت');
  // The key of the search shows that a single step was taken, not one for each click.
  await expect.poll(() => readPage(page)).toBe(search);

  await page.evaluate(() => appNavigation.navigate('ProductInfo', { productId: 1003 }));
  const course = await readPage(page);
  await pressTwiceAtOnce('سبد خرید');
  await expect.poll(() => readPage(page)).toMatch(/^Cart/);
  // With two carts on top of each other, one step back would show the other cart instead of the
  // course.
  await page.goBack();
  await expect.poll(() => readPage(page)).toBe(course);
  await pressTwiceAtOnce('بازگشت');
  await expect.poll(() => readPage(page)).toBe(search);
});

test('the address names the page that one is on, and opens it anew', async ({ page }) => {
  await signIn(page);
  await page.goto('/my-account');
  await expect(find(page, ['tab', 'آموزش‌های من'])).toHaveAttribute('aria-selected', 'true');
  await find(page, ['link', /پایتون/]).click();
  const lesson = find(page, ['tab', /سرفصل|محتوا/]);
  await expect(lesson).toBeVisible();
  await expect(page).toHaveURL(/\/courses\/\d+$/);
  // A reload drops what the app held in memory, so the page has to come from its address and from
  // what is stored.
  await page.reload();
  await expect(lesson).toBeVisible();
});

test("a search that was left is there again by the browser's forward", async ({ page }) => {
  await page.goto('/');
  await find(page, ['search', /جستجوی آموزش/]).click();
  await page.getByRole('searchbox').fill('اکسل');
  await page.keyboard.press('Enter');
  const result = page.getByText('نتایج مرتبط با اکسل');
  await expect(result).toBeVisible();
  // The suggestions leave the way back a moment after they close.
  await page.waitForFunction(() => history.state.depth === 1);
  await page.goBack();
  await expect(result).toBeHidden();
  await page.goForward();
  await expect(result).toBeVisible();
});
