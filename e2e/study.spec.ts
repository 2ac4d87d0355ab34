import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { signIn } from './signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const film = (page: Page) => page.locator('video');
const time = (page: Page) => film(page).evaluate((video: HTMLVideoElement) => video.currentTime);
const skipToEnd = (page: Page) =>
  film(page).evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 0.5;
  });

declare global {
  /** Where the video stood, in whole seconds, each time that the app told the platform. */
  var toldPositions: number[];
}

const notePositions = (page: Page) =>
  page.addInitScript(() => {
    globalThis.toldPositions = [];
    const send = globalThis.fetch;
    globalThis.fetch = (...call) => {
      if (String(call[0]).includes('lesson/watch')) {
        const video = document.querySelector('video');
        globalThis.toldPositions.push(Math.round(video?.currentTime ?? -1));
      }
      return send(...call);
    };
  });

test.beforeEach(({ page }) => signIn(page));

test('an evening of study: on from where it stopped, to the next lesson, a text, and back', async ({
  page,
  server,
}) => {
  test.setTimeout(150_000);
  await notePositions(page);
  await page.addInitScript(() =>
    localStorage.setItem('sorv-default-storage/lastViewedProductId', '1014'),
  );
  await page.goto('/');
  await button(page, /ادامه یادگیری/).tap();

  // 40 % of 80 seconds.
  await button(page, 'پخش').tap();
  await expect.poll(() => time(page), { timeout: 15_000 }).toBeGreaterThan(32);
  expect(await time(page)).toBeLessThan(36);
  await expect.poll(() => time(page), { timeout: 60_000 }).toBeGreaterThan(66);

  await button(page, 'شناخت داده').tap();
  await expect.poll(() => time(page), { timeout: 15_000 }).toBeLessThan(10);
  await skipToEnd(page);
  // The next lesson comes by itself, and after it the text that belongs to it.
  await expect(page.getByText('درس بعد')).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText('درس بعد')).toBeHidden({ timeout: 15_000 });
  await expect.poll(() => time(page), { timeout: 15_000 }).toBeLessThan(10);
  await expect(film(page)).toHaveJSProperty('paused', false);
  await skipToEnd(page);
  await button(page, 'درس بعد').tap({ timeout: 15_000 });

  await expect(page.getByRole('heading', { name: 'سه پرسش پیش از پاک‌سازی' })).toBeVisible();
  await button(page, 'درس قبل').tap();
  await expect(film(page)).toHaveJSProperty('paused', false);

  const told = (await server.requests()).filter(({ path }) => path.endsWith('lesson/watch'));
  expect(told.map(({ body }) => body)).toEqual([
    { duration: 80, time: expect.any(Number), lesson_id: '1014007', product_id: '1014' },
    { duration: 80, time: 80, lesson_id: '1014001', product_id: '1014' },
    { duration: 80, time: 80, lesson_id: '1014002', product_id: '1014' },
  ]);
  const times = told.map(({ body }) => (body as { time: number }).time);
  expect(times).toEqual(await page.evaluate(() => toldPositions));
  expect(times[0]).toBeGreaterThanOrEqual(62);
});
