import { expect, test } from './fixtures';
import { signIn } from './signIn';

const PAID = 'پرداخت شما با موفقیت انجام شد.';
const UNPAID = 'متأسفانه پرداخت شما ناموفق بود.';

test.beforeEach(({ page }) => signIn(page));

test('an order that was not paid is paid at the second try', async ({ page, context }) => {
  await page.goto('/orders?id=48406&status=false');
  await expect(page.getByText(UNPAID)).toBeVisible();

  const opened = context.waitForEvent('page');
  await page.getByRole('button', { name: 'پرداخت مجدد' }).click();
  const bank = await opened;
  await bank.getByRole('button', { name: 'پرداخت' }).click();
  await expect(bank.getByText(PAID)).toBeVisible();
  await expect(bank.getByText('390,000 تومان')).toBeVisible();
});

test('a link alone makes no payment, and hides none', async ({ page, server }) => {
  const path = 'v1/order/validate/48101';
  await server.reply({ path, status: 500, times: 1 });
  await page.goto('/orders?id=48101&status=true');
  await expect(page.getByText('مشکلی پیش آمد. لطفاً دوباره تلاش کنید.')).toBeVisible();
  await expect(page.getByText(PAID)).toBeHidden();
  await expect(page.getByText(UNPAID)).toBeHidden();
  // The app asks again by itself.
  await expect(page.getByText(PAID)).toBeVisible();

  await page.goto('/orders?id=48406&status=success');
  await expect(page.getByText(UNPAID)).toBeVisible();
  await page.goto('/orders?id=48101&status=false');
  await expect(page.getByText(PAID)).toBeVisible();
});
