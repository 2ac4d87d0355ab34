import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { signIn } from './signIn';

const COURSES = 'v1/user/profile/products';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const courses = (page: Page) => page.getByRole('link').filter({ visible: true });

const openMyCourses = async (page: Page) => {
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
  await button(page, '3').click();
  await expect.poll(() => courses(page).count()).toBeLessThanOrEqual(5);
  await expect(courses(page).first()).toBeInViewport();

  await button(page, 'آخرین درس مطالعه‌شده').click();
  await page.getByRole('radio', { name: 'درصد مطالعه (زیاد به کم)' }).click();
  await expect(courses(page).first()).toHaveAccessibleName(/HTML & CSS/);
  await expect(button(page, '1')).toBeVisible();

  const search = page.getByRole('searchbox');
  await search.fill('در بانک ');
  await expect(courses(page)).toHaveCount(1);
  const { query } = (await server.requests()).findLast(({ path }) => path === COURSES) ?? {};
  expect(query).toMatchObject({ page: '1', search: 'در بانک', sort: 'watchPercent' });

  // What is typed last is no search of the next visit.
  await search.fill('چیز دیگری');
  await courses(page).click();
  await page.waitForTimeout(1000);
  await button(page, /پادکست انگلیسی در بانک/).click();
  await expect(search).toHaveValue('');
  await expect(courses(page).first()).toHaveAccessibleName(/پادکست انگلیسی در بانک/);
  await expect(button(page, 'آخرین درس مطالعه‌شده')).toBeVisible();
  await expect(button(page, '3')).toBeVisible();
});
