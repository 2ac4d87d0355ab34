/*
 * Drives the gallery's LegacyHome section end to end: one test reads its headings, the other
 * plants a last viewed course and follows the button that continues it.
 */
import { expect, test } from './fixtures';
import { signIn } from './signIn';

test('the older home shows what the platform offers', async ({ page, galleryUrl }) => {
  await page.goto(`${galleryUrl}/?section=LegacyHome`);
  await expect(page.getByText('جدیدترین آموزش‌ها')).toBeVisible();
  await expect(page.getByText('همه دسته‌بندی‌ها')).toBeVisible();
  await page.getByText('پربازدیدترین', { exact: true }).scrollIntoViewIfNeeded();
  await page.getByText('پربازدیدترین', { exact: true }).tap();
  await expect(page.getByText('آموزش‌های در حال انتشار')).toBeVisible();
});

test('whoever is signed in goes on from the older home with their last course', async ({
  page,
  galleryUrl,
}) => {
  await signIn(page);
  // Init scripts run before the page's own on each navigation, so this one has to be registered
  // before the goto below.
  await page.addInitScript(() =>
    localStorage.setItem('sorv-default-storage/lastViewedProductId', '1014'),
  );
  await page.goto(`${galleryUrl}/?section=LegacyHome`);
  await expect(page.getByText('آموزش‌های پیشنهادی برای شما')).toBeAttached();
  await page.getByText('ادامه یادگیری').first().tap();
  await expect(page.getByText(/ProductAccess/)).toBeVisible();
});
