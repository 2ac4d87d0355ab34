/*
 * Covers what happens to open pages when the person using the app changes: someone signs in from
 * the middle of a page, leaves the sign-in while an answer is on its way, or loses the session.
 * Delayed replies from `server` open the gap in which a test acts, and the waits after them are
 * longer than the delay, so that a late answer would have shown its effect.
 */
import type { Page } from '@playwright/test';
import { endSession } from './endSession';
import { expectSignedIn } from './expectSignedIn';
import { expect, test } from './fixtures';
import { signIn } from './signIn';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const codeField = (page: Page) => page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' });

/**
 * Whether a token is stored, whatever its value.
 */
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
  // The distance of the comment from the top of the window, which changes with any scrolling;
  // undefined when it isn't drawn.
  const place = async () => (await comment.boundingBox())?.y;
  // A browser may pass over a wheel that turns while the tab still opens.
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(300);
    expect(await place()).toBeLessThan(600);
  }).toPass();
  // Lets the scrolling come to rest, or the place kept here would differ from the later ones for
  // no other reason.
  await page.waitForTimeout(300);
  const before = await place();

  const start = button(page, 'شروع یادگیری').last();
  await start.click();
  // From here on a course takes a second to load, so its fresh copy comes after the page is back.
  // The place is therefore compared twice: at once, and again when the copy has arrived.
  const isSlow = { method: 'GET', path: 'v1/product/*', delay: 1000 };
  await server.reply(isSlow);
  await askForCode(page);
  await expect(codeField(page)).toBeFocused();
  await page.keyboard.type('12345');

  await expect(start).toBeVisible();
  expect(await place()).toBe(before);
  // Only a request with an `authorization` header counts, since the course was already loaded once
  // before the sign-in.
  const isAskedAnew = async () =>
    (await server.requests()).some(
      ({ path, headers }) => path === 'v1/product/1004/show' && headers.authorization,
    );
  await expect.poll(isAskedAnew).toBe(true);
  // Longer than the delay of 1000 ms, so the new answer is in.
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
  // `call` is the path whose answer is held back, `start` sends it, and `leave` goes away before
  // it comes.
  const cases: [outcome: string, call: string, start: Step, leave: Step][] = [
    ['opens no page for its code', 'v1/auth/otp', askForCode, openPasswordPage],
    [
      'leads nobody on to their devices',
      'v1/auth/basic',
      (page) => typePassword(page, 'mina@example.com'),
      goBack,
    ],
  ];
  test('lets in whoever had the right code', async ({ page, server }) => {
    // Holds the answer for three seconds, so that the page is left while the code is still being
    // checked. The right code signs in all the same.
    await server.reply({ path: 'v1/auth/otp/validate', delay: 3000 });
    await page.goto('/login');
    await askForCode(page);
    await expect(codeField(page)).toBeFocused();
    await page.keyboard.type('12345');
    await goBack(page);
    await expect(codeField(page)).toBeHidden();
    await expectSignedIn(page);
  });

  for (const [outcome, path, start, leave] of cases) {
    test(outcome, async ({ page, server }) => {
      await server.reply({ path, delay: 3000 });
      await page.goto('/login');
      await start(page);
      // Leaving sooner could come before the call, and then no late answer would be put to the
      // test.
      await expect
        .poll(async () => (await server.requests()).map((request) => request.path))
        .toContain(path);
      await leave(page);
      await page.waitForTimeout(300);
      const address = page.url();
      // The answer takes 3000 ms, so it has come by now, and neither the address nor the stored
      // token may show it.
      await page.waitForTimeout(3500);
      expect(page.url()).toBe(address);
      expect(await isSignedIn(page)).toBe(false);
    });
  }
});

test('once a session has ended, back leads past all that was its owner’s', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/');
  const readRoutes = () =>
    page.evaluate(() => globalThis.appNavigation?.getRootState()?.routes.map(({ name }) => name));
  await expect.poll(readRoutes).toEqual(['MainStack']);
  const opened = ['AttachedFiles', 'TextLesson', 'ReviewQuestion', 'Notes'];
  await page.evaluate(() => {
    const course = { product: { id: 1014 }, user: {} };
    appNavigation.navigate('AttachedFiles', { course });
    appNavigation.navigate('TextLesson', { course, step: { id: 1, type: 'note' } });
    appNavigation.navigate('ReviewQuestion', { resultData: {}, questionIndex: 0 });
    appNavigation.navigate('Notes', { course });
  });

  await endSession(page, server);
  // The sign-in stands on top of what is left. One step back must take away both it and the page
  // below it, and as the next page needs a session too, the sign-in comes again: from four pages
  // to three, two and one, until `MainStack` is alone.
  for (let left = opened.length; left > 0; left--) {
    await expect.poll(readRoutes).toEqual(['MainStack', ...opened.slice(0, left), 'AuthStack']);
    await page.goBack();
  }
  await expect.poll(readRoutes).toEqual(['MainStack']);
});
