/*
 * Plays the lessons of a course in a real browser and checks the video element against what the
 * demo server was told. Each test is signed in first, then scripts the server's answers before the
 * step that asks for them, so that a refusal or a delay meets the right request. The place in the
 * film is read from the video itself and moves while it plays, so checks of it mostly poll or
 * allow a range. What the app reported is read back afterwards from the requests that the server
 * kept.
 */
import type { Page } from '@playwright/test';
import { DOUBLE_PRESS } from '../src/core/doublePress';
import { expect, test } from './fixtures';
import { pressTwice } from './pressTwice';
import { signIn } from './signIn';

/**
 * A name given as text also matches inside longer names, so several buttons may fit; the first in
 * document order is taken, as Playwright refuses to act on more than one match.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const film = (page: Page) => page.locator('video');
const time = (page: Page) => film(page).evaluate((video: HTMLVideoElement) => video.currentTime);
/**
 * Both bounds test the same reading and are tried again together. Above 0.1 the film is moving;
 * below 10 it cannot be the place that the previous lesson had reached, such as 79.5.
 */
const startsAnew = (page: Page) =>
  expect(async () => {
    const place = await time(page);
    expect(place).toBeGreaterThan(0.1);
    expect(place).toBeLessThan(10);
  }).toPass({ timeout: 20_000 });
/**
 * For a film of 80 seconds this sets 79.5, so that it runs out by itself and ends as it would for
 * a viewer. The duration must be known, which is why callers wait for startsAnew first.
 */
const skipToEnd = (page: Page) =>
  film(page).evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 0.5;
  });

declare global {
  /** Where the video stood, in whole seconds, each time that the app told the platform. */
  var toldPositions: number[];
}

/**
 * Must be called before the page is opened, as the script runs ahead of the app's own in each new
 * document, where the list starts empty again. The place is noted before the request is passed on;
 * -1 stands for a page without a video.
 */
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
  // More than thirty seconds of film are played in real time below, besides the waiting between
  // lessons.
  test.setTimeout(150_000);
  await notePositions(page);
  await page.addInitScript(() =>
    localStorage.setItem('sorv-default-storage/lastViewedProductId', '1014'),
  );
  await page.goto('/');
  await button(page, /^یادگیری ماشین.*ادامه یادگیری/).tap();

  // 40 % of 80 seconds.
  await button(page, 'پخش').tap();
  await expect.poll(() => time(page), { timeout: 15_000 }).toBeGreaterThan(32);
  // The film has played on since the poll passed 32, so a few seconds are allowed, but not a start
  // from somewhere else.
  expect(await time(page)).toBeLessThan(36);
  await expect.poll(() => time(page), { timeout: 60_000 }).toBeGreaterThan(66);

  await button(page, 'شناخت داده').tap();
  await startsAnew(page);
  await skipToEnd(page);
  // The next lesson comes by itself, and after it the text that belongs to it.
  await expect(page.getByText('درس بعد')).toBeVisible({ timeout: 15_000 });
  // The notice has to go before the film is looked at, or the reading could still belong to the
  // lesson that just ended.
  await expect(page.getByText('درس بعد')).toBeHidden({ timeout: 15_000 });
  await startsAnew(page);
  await skipToEnd(page);
  await button(page, 'درس بعد').tap({ timeout: 15_000 });

  await expect(page.getByRole('heading', { name: 'سه پرسش پیش از پاک‌سازی' })).toBeVisible();
  // Whoever reads before pressing on is slower than a double press.
  await page.waitForTimeout(DOUBLE_PRESS);
  await button(page, 'درس قبل').tap();
  await expect(film(page)).toHaveJSProperty('paused', false);
  // The way back leads through the course once, however often it gave way to a text.
  const pages = await page.evaluate(() => appNavigation.getRootState()?.routes);
  // The comparison covers the whole list: a second ProductAccess left over from the text would
  // make it fail.
  expect(pages?.map(({ name }) => name)).toEqual(['MainStack', 'ProductAccess']);

  // The list is compared in order and length, so neither the text nor the return to the film may
  // add a report. The first time is left open here, since it depends on when the lesson was left.
  const told = (await server.requests()).filter(({ path }) => path.endsWith('lesson/watch'));
  expect(told.map(({ body }) => body)).toEqual([
    { duration: 80, time: expect.any(Number), lesson_id: '1014007', product_id: '1014' },
    { duration: 80, time: 80, lesson_id: '1014001', product_id: '1014' },
    { duration: 80, time: 80, lesson_id: '1014002', product_id: '1014' },
  ]);
  const times = told.map(({ body }) => (body as { time: number }).time);
  // Each reported time must equal the rounded place of the video when its request was sent.
  expect(times).toEqual(await page.evaluate(() => toldPositions));
  expect(times[0]).toBeGreaterThanOrEqual(62);
});

test('a tap on the bar of a lesson that is still on its way loses no place in it', async ({
  page,
  server,
}) => {
  // The film is held back for four seconds, so the tap on the bar comes while there is nothing to
  // play yet.
  await server.reply({ path: 'files/lesson-720.mp4', delay: 4000, times: 1 });
  await page.goto('/courses/1014');
  await button(page, 'پخش').tap();
  await page.getByRole('slider', { name: 'زمان پخش' }).tap();
  // A film that had fallen back to 0 would need 32 seconds to get here, and the poll gives it 15.
  await expect.poll(() => time(page), { timeout: 15_000 }).toBeGreaterThan(32);
});

test('a refresh that fails covers the page, and its film goes on when that is back', async ({
  page,
  context,
  server,
}) => {
  await page.goto('/courses/1014');
  await button(page, 'مصورسازی').tap();
  // An answer counts as new for five seconds, and nothing is asked again.
  await expect.poll(() => time(page), { timeout: 15_000 }).toBeGreaterThan(6);
  const refuse = { path: 'v1/product/1014/show', body: { status: false, message: 'نشد.' } };
  // Only one request is refused, so the later press on the retry button gets the real course.
  await server.reply({ ...refuse, times: 1 });
  await page.getByTestId('tapCatcher').tap();
  await button(page, 'تمام صفحه').tap();
  // The wait is set up before the connection drops and returns, which makes the app ask again; set
  // up later, it could miss the answer.
  const refusal = page.waitForResponse('**/1014/show?*');
  await context.setOffline(true);
  await context.setOffline(false);
  await refusal;
  const place = await time(page);
  // In full screen the film runs on although the refusal has arrived; the error and the pause show
  // only after Escape.
  await expect.poll(() => time(page)).toBeGreaterThan(place + 1);

  await page.keyboard.press('Escape');
  await expect(page.getByText('نشد.')).toBeVisible();
  await expect(film(page)).toHaveJSProperty('paused', true);
  await button(page, 'تلاش دوباره').tap();
  await expect(film(page)).toBeVisible();
  await expect(film(page)).toHaveJSProperty('paused', false);
  expect(await time(page)).toBeGreaterThan(place + 1);
});

test('the end of a lesson is told when the platform can be reached again', async ({
  page,
  context,
  server,
}) => {
  const path = 'v1/product/lesson/watch';
  await server.reply({ path, status: 503, times: 1 });
  await page.goto('/courses/1014');
  await button(page, 'شناخت داده').tap();
  await startsAnew(page);
  const loss = page.waitForResponse(`**/${path}`);
  await skipToEnd(page);
  // The refused report must be over before the next wait begins, or that wait would be met by the
  // same 503.
  await loss;
  const report = page.waitForResponse(`**/${path}`);
  await context.setOffline(true);
  await context.setOffline(false);
  const told = (await report).request().postDataJSON();
  // The repeated report still carries the end of the lesson, 80 of 80 seconds.
  expect(told).toEqual({ duration: 80, time: 80, lesson_id: '1014001', product_id: '1014' });
});

test('an owner whom the platform no longer knows signs in from the course, and studies on', async ({
  page,
  server,
}) => {
  await page.goto('/courses/1014');
  await expect(button(page, 'پاک‌سازی')).toBeVisible({ timeout: 15_000 });
  await server.reply({ path: 'v1/product/1014/notes', status: 401, times: 1 });
  await page.getByRole('tab', { name: 'یادداشت‌های من' }).tap();
  await button(page, 'ورود به حساب کاربری').tap();
  await page.getByLabel('شماره موبایل').fill('09121234567');
  await button(page, 'تأیید و دریافت کد').tap();
  // The field must have taken the focus by itself, as the code is typed on the keyboard without
  // choosing a field.
  await expect(page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' })).toBeFocused();
  await page.keyboard.type('12345');
  await expect(button(page, 'پاک‌سازی')).toBeVisible();
});

test('a double press leads to the next text, not past it', async ({ page }) => {
  await page.goto('/courses/1014');
  await button(page, '6. محتوای تکمیلی').tap({ timeout: 15_000 });
  await button(page, 'خلاصه متنی آموزش').tap();
  const next = page.getByRole('button', { name: 'درس بعد' }).last();
  await pressTwice(next);
  // A second step forward would need a moment to show; checked at once, the right text might only
  // be passing by.
  await page.waitForTimeout(1000);
  await expect(page.getByText('واژه‌نامه', { exact: true })).toBeVisible();
});

test('the interview questions are read under tabs that follow', async ({ page }) => {
  // In so low a window the questions do not fit, so the page has to scroll.
  await page.setViewportSize({ width: 390, height: 480 });
  await page.goto('/courses/1014');
  await button(page, '6. محتوای تکمیلی').tap();
  await button(page, 'نمونه پرسش‌های مصاحبه شغلی').tap();
  const tab = (name: string) => page.getByRole('tab', { name });
  await expect(tab('مفاهیم پایه')).toHaveAttribute('aria-selected', 'true');

  await tab('حل مسئله').tap();
  await expect(page.getByText('برنامه‌ای کند شده است')).toBeInViewport();
  await expect(tab('حل مسئله')).toHaveAttribute('aria-selected', 'true');
  // The scroll that a press starts must not move the tabs; the next one does.
  await page.waitForTimeout(1100);
  // The wheel acts on whatever lies under the mouse, so the pointer is put over the questions
  // first.
  await page.mouse.move(200, 250);
  await page.mouse.wheel(0, -1000);
  await expect(tab('مفاهیم پایه')).toHaveAttribute('aria-selected', 'true');
  await expect(tab('مفاهیم پایه')).toBeInViewport();
});
