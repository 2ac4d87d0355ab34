import { expect, test } from './fixtures';

test('the older home shows what the platform offers', async ({ page, galleryUrl }) => {
  await page.goto(`${galleryUrl}/?section=LegacyHome`);
  await expect(page.getByText('جدیدترین آموزش‌ها')).toBeVisible();
  await expect(page.getByText('همه دسته‌بندی‌ها')).toBeVisible();
  await page.getByText('پربازدیدترین', { exact: true }).scrollIntoViewIfNeeded();
  await page.getByText('پربازدیدترین', { exact: true }).tap();
  await expect(page.getByText('آموزش‌های در حال انتشار')).toBeVisible();
});
