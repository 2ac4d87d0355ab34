import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const codeField = (page: Page) => page.getByLabel('کد تأیید را وارد کنید');

const isSignedIn = (page: Page) =>
  page.evaluate(() => localStorage.getItem('sorv-default-storage/token') !== null);

async function askForCode(page: Page) {
  await page.getByLabel('شماره موبایل').fill('09121234567');
  await button(page, 'تأیید و دریافت کد').click();
}

test('whoever signs in from the middle of a page goes on where they were', async ({
  page,
  server,
}) => {
  await page.goto('/courses/1004');
  await page.getByRole('tab', { name: /دیدگاه‌های کاربران/ }).click();
  const comment = page.getByText(/پشتیبانی مشکل پرداختم را/);
  await expect(comment).toBeVisible();
  await page.mouse.move(200, 500);
  const place = async () => (await comment.boundingBox())?.y;
  // A browser may pass over a wheel that turns while the tab still opens.
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(300);
    expect(await place()).toBeLessThan(600);
  }).toPass();
  await page.waitForTimeout(300);
  const before = await place();

  const start = button(page, 'شروع یادگیری').last();
  await start.click();
  const isSlow = { method: 'GET', path: 'v1/product/*', delay: 1000 };
  await server.reply(isSlow);
  await askForCode(page);
  await expect(codeField(page)).toBeFocused();
  await page.keyboard.type('12345');

  await expect(start).toBeVisible();
  expect(await place()).toBe(before);
  const isAskedAnew = async () =>
    (await server.requests()).some(
      ({ path, headers }) => path === 'v1/product/1004/show' && headers.authorization,
    );
  await expect.poll(isAskedAnew).toBe(true);
  await page.waitForTimeout(1500);
  expect(await place()).toBe(before);
});

test.describe('a page of sign-in that was left', () => {
  const goBack = (page: Page) => button(page, 'بازگشت').last().click();
  const openPasswordPage = (page: Page) => button(page, 'ورود با رمز عبور').click();
  const typePassword = async (page: Page, name: string) => {
    await openPasswordPage(page);
    await page.getByRole('textbox', { name: 'شماره موبایل یا ایمیل' }).fill(name);
    await page.getByRole('textbox', { name: 'رمز عبور' }).fill('Sorvenda1');
    await button(page, 'ورود').click();
  };

  type Step = (page: Page) => Promise<void>;
  const cases: [outcome: string, call: string, start: Step, leave: Step][] = [
    ['opens no page for its code', 'v1/auth/otp', askForCode, openPasswordPage],
    [
      'signs nobody in with its code',
      'v1/auth/otp/validate',
      async (page) => {
        await askForCode(page);
        await expect(codeField(page)).toBeFocused();
        await page.keyboard.type('12345');
      },
      goBack,
    ],
    [
      'signs nobody in with their password',
      'v1/auth/basic',
      (page) => typePassword(page, 'sara@example.com'),
      goBack,
    ],
    [
      'leads nobody on to their devices',
      'v1/auth/basic',
      (page) => typePassword(page, 'mina@example.com'),
      goBack,
    ],
  ];
  for (const [outcome, path, start, leave] of cases) {
    test(outcome, async ({ page, server }) => {
      await server.reply({ path, delay: 3000 });
      await page.goto('/login');
      await start(page);
      await expect
        .poll(async () => (await server.requests()).map((request) => request.path))
        .toContain(path);
      await leave(page);
      await page.waitForTimeout(300);
      const address = page.url();
      await page.waitForTimeout(3500);
      expect(page.url()).toBe(address);
      expect(await isSignedIn(page)).toBe(false);
    });
  }
});
