import { expect, test } from './fixtures';
import { signIn } from './signIn';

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

test('keys reach only the uppermost of two layers, and go back the way they came', async ({
  page,
}) => {
  const dialog = (name: string) => page.getByRole('dialog', { name });
  await page.goto('/explore');
  await page.getByRole('button', { name: 'فیلترها' }).press('Enter');
  await expect(dialog('فیلترها')).toBeFocused();
  const topics = page.getByRole('button', { name: 'موضوعات مرتبط' });
  await topics.press('Enter');
  await expect(dialog('دسته‌بندی‌ها')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(dialog('دسته‌بندی‌ها').getByRole('button', { name: 'بازگشت' })).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(dialog('فیلترها').locator(':focus')).toHaveCount(0);

  await page.keyboard.press('Escape');
  await expect(topics).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'فیلترها' })).toBeFocused();
});

test('a button keeps the focus while it works, and a removed one hands it to its neighbour', async ({
  page,
}) => {
  const button = (name: string) => page.getByRole('button', { name }).filter({ visible: true });
  await signIn(page);
  await page.goto('/courses/1003');
  await button('افزودن به سبد خرید').last().press('Enter');
  await expect(button('پرداخت و شروع')).toBeFocused();

  await page.evaluate(() => appNavigation.navigate('Favorite'));
  const courses = page.getByRole('link').filter({ visible: true });
  await expect(courses).toHaveCount(5);
  await button('حذف از علاقه‌مندی‌ها').first().press('Enter');
  await button('بله، حذف شود').press('Enter');
  await expect(courses).toHaveCount(4);
  await expect(courses.first()).toBeFocused();
});

test('keys go down a long list as it stands, and each row comes into view', async ({ page }) => {
  await page.goto('/explore');
  const rows = page.getByRole('link').filter({ visible: true });
  await rows.first().focus();
  const placeOf = () =>
    page.evaluate(() => {
      const row = document.activeElement?.closest('[role="link"]');
      const { top = 0, bottom = 0 } = row?.getBoundingClientRect() ?? {};
      const list = document.querySelector('[style*="reading-flow"]')?.getBoundingClientRect();
      return { depth: top - (list?.top ?? 0), isInView: top >= 0 && bottom <= innerHeight };
    });
  let { depth } = await placeOf();
  // More than the list draws at once.
  for (let stop = 0; stop < 50; stop++) {
    await page.keyboard.press('Tab');
    const place = await placeOf();
    expect(place.isInView).toBe(true);
    expect(place.depth).toBeGreaterThanOrEqual(depth);
    depth = place.depth;
  }
});
