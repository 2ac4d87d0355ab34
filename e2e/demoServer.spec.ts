import { expect, test } from './fixtures';

test('the app opens in Persian, from one address', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('سوروندا').first()).toBeVisible();
});
