/*
 * Checks in a browser that each tab of the gallery's `AppTabView` section keeps its own scroll
 * position. Places are compared as on-screen tops of known texts, rounded to whole pixels, and
 * each test begins with a fresh load of that section.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const text = (page: Page, name: string) => page.getByText(name, { exact: true });
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

/** Longer than a switch goes on scrolling. */
const SETTLE_TIME = 300;

async function topOf(page: Page, name: string) {
  const box = await text(page, name).boundingBox();
  // A text that is not visible has no box and gives NaN, which is less than nothing, so a
  // `toBeLessThan` poll goes on until the text is there.
  return Math.round(box?.y ?? Number.NaN);
}

async function scrollTo(page: Page, name: string) {
  await text(page, name).scrollIntoViewIfNeeded();
  return topOf(page, name);
}

test.beforeEach(({ page, galleryUrl }) => page.goto(`${galleryUrl}/?section=AppTabView`));

test('a tab opens where it was left, a new one at its top, the bar staying in place', async ({
  page,
}) => {
  const lesson = await scrollTo(page, 'درس 40');
  const bar = await topOf(page, 'نظرات کاربران');

  await openTab(page, 'نظرات کاربران');
  await expect.poll(() => topOf(page, 'نظر 1')).toBeLessThan(bar + 80);
  expect(await topOf(page, 'نظرات کاربران')).toBe(bar);
  // The switch may still be scrolling; without the wait it could undo the scroll made next.
  await page.waitForTimeout(SETTLE_TIME);
  const comment = await scrollTo(page, 'نظر 90');

  await openTab(page, 'فایل‌ها');
  await expect.poll(() => topOf(page, 'فایل 1')).toBeLessThan(bar + 80);
  expect(await topOf(page, 'نظرات کاربران')).toBe(bar);

  await openTab(page, 'درباره آموزش');
  await expect.poll(() => topOf(page, 'درس 40')).toBe(lesson);
  await openTab(page, 'نظرات کاربران');
  await expect.poll(() => topOf(page, 'نظر 90')).toBe(comment);
});

test('the last of two quick switches decides the position', async ({ page }) => {
  await scrollTo(page, 'درس 40');
  await openTab(page, 'نظرات کاربران');
  await page.waitForTimeout(SETTLE_TIME);
  const comment = await scrollTo(page, 'نظر 90');

  // No wait stands between the two switches, so the second begins while the first may still be
  // scrolling.
  await openTab(page, 'درباره آموزش');
  await openTab(page, 'نظرات کاربران');
  await page.waitForTimeout(SETTLE_TIME);
  // Read once after the settling time, not polled, so a late scroll of the first switch would
  // show.
  expect(await topOf(page, 'نظر 90')).toBe(comment);
});

test('the room of the fixed bar covers no button of the page header', async ({ page }) => {
  await text(page, 'زیر نوار ثابت 0').click();
  await expect(text(page, 'زیر نوار ثابت 1')).toBeVisible();
});
