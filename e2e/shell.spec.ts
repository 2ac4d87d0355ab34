/*
 * Checks the frame around the app's screens: tabs and history, a start without a network, notices
 * of a newer build, links from outside and a screen that fails to draw. Conditions are set up
 * before the page loads, through init scripts or replies given to the server, since the app reads
 * them as it starts. The selected tab then tells where the app has ended up. Some tests also steer
 * the app from within through its global appNavigation.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test('the app starts on Home, and back from another tab returns there', async ({ page }) => {
  await page.goto('/');
  await tab(page, 'سبد خرید').click();
  await expect(tab(page, 'سبد خرید')).toHaveAttribute('aria-selected', 'true');
  // Else keys and screen readers would come to what is covered.
  await expect(page.getByRole('search', { includeHidden: true })).toBeHidden();
  await page.goBack();
  await expect(tab(page, 'خانه')).toHaveAttribute('aria-selected', 'true');
});

test('one goes through the tabs as fast as one can press', async ({ page }) => {
  await page.goto('/');
  // A page that has just opened takes no presses yet.
  await tab(page, 'خانه').click({ trial: true });
  // Both places are measured beforehand, so the taps can follow each other without the waiting
  // that a locator's click does. The second tap must win although the first tab may still be
  // opening.
  const places = await Promise.all(
    ['سبد خرید', 'دسته‌بندی‌ها'].map((name) => tab(page, name).boundingBox()),
  );
  for (const place of places) {
    if (place) await page.touchscreen.tap(place.x + place.width / 2, place.y + place.height / 2);
  }
  await expect(tab(page, 'دسته‌بندی‌ها')).toHaveAttribute('aria-selected', 'true');
});

test('a start without a network offers the downloads, and goes on when it returns', async ({
  page,
}) => {
  // Runs before the app's own scripts. Its 'online' listener is therefore the first on window, and
  // onLine is already true when listeners added later are called.
  await page.addInitScript(() => {
    let isOnline = false;
    Object.defineProperty(navigator, 'onLine', { get: () => isOnline });
    window.addEventListener('online', () => {
      isOnline = true;
    });
  });
  await page.goto('/');
  await expect(page.getByText('خطا در برقراری ارتباط')).toBeVisible();
  // Trying again while still offline must leave one message, not add a second. The pause gives a
  // second one time to appear.
  await page.getByRole('button', { name: 'تلاش دوباره' }).click();
  await page.waitForTimeout(300);
  expect(await page.getByText(/اتصال اینترنت خود را بررسی/).count()).toBe(1);
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await expect(tab(page, 'خانه')).toBeVisible();
});

test('the downloads can be reached without a network', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(navigator, 'onLine', { get: () => false });
  });
  await page.goto('/');
  await page.getByRole('button', { name: /آفلاین|دانلود/ }).click();
  await expect(tab(page, 'آموزش‌های من')).toHaveAttribute('aria-selected', 'true');
});

test.describe('a newer build', () => {
  // Shared by the tests below, which spread it first so that their own frequency or force wins.
  const notice = { target_version: 20002009, force: false, nonce: 'n1', text: 'نسخه جدید رسید.' };
  const sheet = (page: Page) => page.getByText(notice.text);

  test('is offered as often as the platform says', async ({ page, server }) => {
    await server.reply({ path: 'v1/code/push', body: { ...notice, frequency: 'every-open' } });
    await page.goto('/');
    await expect(sheet(page)).toBeVisible();

    await server.reply({ path: 'v1/code/push', body: { ...notice, frequency: 'once' } });
    // Listening starts before the reload, or the answer could pass unnoticed. Awaiting it makes
    // sure that the sheet seen next belongs to the 'once' reply.
    const answer = page.waitForResponse(/code\/push/);
    await page.reload();
    await answer;
    await expect(sheet(page)).toBeVisible();
    await page.reload();
    // Waits until the app has come up, because the sheet is hidden on a page that is still blank,
    // too.
    await expect(tab(page, 'خانه')).toBeVisible();
    await expect(sheet(page)).toBeHidden();
  });

  test('that is forced locks the app until the platform withdraws it', async ({ page, server }) => {
    await server.reply({ path: 'v1/code/push', body: { ...notice, force: true } });
    await page.goto('/');
    const updateButton = page.getByRole('button', { name: 'به‌روزرسانی', exact: true });
    await expect(updateButton).toBeVisible();
    await page.goto('/login');
    await expect(updateButton).toBeVisible();

    // The withdrawal is held back for half a second. The lock must still show on the new load in
    // the meantime, so it has to outlast the page.
    await server.reply({ path: 'v1/code/push', body: { target_version: 1 }, delay: 500 });
    await page.goto('/');
    await expect(updateButton).toBeVisible();
    await expect(tab(page, 'خانه')).toBeVisible();
  });
});

test.describe('a link', () => {
  for (const [link, seen] of Object.entries({
    login: 'ورود یا ثبت‌نام',
    'courses/1001': 'سرفصل‌ها',
    explore: 'مجموعه‌های آموزشی',
    'my-account': 'آموزش‌های من',
  })) {
    test(`to ${link} opens its screen, and the browser leads back to Home`, async ({ page }) => {
      await page.goto(`/${link}`);
      await expect(page.getByText(seen, { exact: true }).first()).toBeVisible();
      // The browser may go back only when the app has put its own entry beneath the linked screen.
      // Sooner, it could leave the app.
      await page.waitForFunction(() => history.state?.depth === 1);
      await page.goBack();
      await expect(tab(page, 'خانه')).toHaveAttribute('aria-selected', 'true');
    });
  }

  test('that comes while the brand shows opens its screen, too', async ({ page }) => {
    await page.goto('/');
    // Polled inside the page, so navigate is called in the very check that finds the splash route.
    // Returning true ends the polling, and the call is made once.
    await page.waitForFunction(() => {
      if (globalThis.appNavigation?.getCurrentRoute()?.name !== 'Splash') return false;
      appNavigation.navigate('Explore');
      return true;
    });
    await page.waitForFunction(() => appNavigation.getRootState()?.routes[0]?.name === 'MainStack');
    await page.getByRole('button', { name: 'بازگشت', exact: true }).click();
    await expect(tab(page, 'خانه')).toHaveAttribute('aria-selected', 'true');
  });

  test('to the web site shows Home', async ({ page }) => {
    // The leading slash makes this a path within the app, not another host.
    await page.goto('/sorvenda.org');
    await expect(tab(page, 'خانه')).toHaveAttribute('aria-selected', 'true');
  });
});

test('a page that can’t be drawn leads back', async ({ page }) => {
  await page.goto('/');
  await expect(tab(page, 'خانه')).toBeVisible();
  // A number where the screen expects images makes it throw while drawing. The cast to never gets
  // the wrong type past the compiler.
  await page.evaluate(() => appNavigation.navigate('Image', { images: 5 } as never));
  await expect(page.getByText('خطای پیش‌بینی‌نشده')).toBeVisible();
  await page.getByRole('button', { name: 'بازگشت', exact: true }).click();
  await expect(tab(page, 'خانه')).toBeVisible();
});
