import { expect, test } from './fixtures';

test('a card opens its course with Enter, and in another tab when asked to', async ({
  page,
  context,
}) => {
  await page.goto('/');
  const card = page.getByRole('link', { name: 'داشبورد در اکسل' });
  const [otherTab] = await Promise.all([
    context.waitForEvent('page'),
    card.click({ modifiers: ['Control'] }),
  ]);
  await expect(otherTab).toHaveURL(/\/courses\/\d+$/);
  await expect(page).toHaveURL('/');

  await card.getByRole('button', { name: 'افزودن به سبد خرید' }).click();
  await expect(card.getByRole('button', { name: 'سبد خرید' })).toBeVisible();
  await expect(page).toHaveURL('/');

  await card.press('Enter');
  await expect(page).toHaveURL(otherTab.url());
});

test('a link within a text is followed with Enter', async ({ page }) => {
  await page.goto('/login');
  await page.getByRole('link', { name: 'شرایط و قوانین' }).press('Enter');
  await expect(page.getByRole('dialog')).toContainText('شرایط و قوانین استفاده از خدمات');
});
