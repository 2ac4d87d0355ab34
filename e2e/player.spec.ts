/*
 * Plays lessons in a real page and works the player by touch, mouse, keys and the browser's back.
 * Position, speed and file are read from the video element itself, so a test can hold what really
 * plays against what the controls say. Most tests begin with play(), which returns with the film
 * running and the controls in view; as these fade, the tests that work on the seek bar pause
 * first. Failing or slow films are staged before the press that asks for them.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { watchRedraws } from './watchRedraws';

const COURSE = '/courses/1014';
const FILMS = '**/files/lesson-*.mp4';

const button = (page: Page, name: string) => page.getByRole('button', { name }).first();
const controls = (page: Page) => page.getByRole('slider', { name: 'زمان پخش' });
const film = (page: Page) => page.locator('video');
/**
 * The file is the last part of the source's address, so a change of quality shows as another name,
 * such as lesson-480.mp4.
 */
const state = (page: Page) =>
  film(page).evaluate(({ currentTime, paused, playbackRate, src }: HTMLVideoElement) => ({
    time: currentTime,
    paused,
    rate: playbackRate,
    file: src.split('/').pop(),
  }));
const time = async (page: Page) => (await state(page)).time;

async function tap(page: Page, side: 'left' | 'right', taps: number) {
  const box = await film(page).boundingBox();
  if (!box) throw new Error('No video');
  const x = box.x + box.width * (side === 'left' ? 0.2 : 0.8);
  // The taps follow each other without a pause, so that the player can take them as one gesture.
  for (let count = 0; count < taps; count++) {
    await page.touchscreen.tap(x, box.y + box.height / 3);
  }
}

async function play(page: Page, course = COURSE) {
  await page.goto(course);
  await button(page, 'پخش').tap();
  // Half a second of film shows that it really runs, which the press alone doesn't.
  await expect.poll(() => time(page)).toBeGreaterThan(0.5);
  // A film that is long in coming finds them gone.
  if (await controls(page).isHidden()) await tap(page, 'left', 1);
  await expect(controls(page)).toBeVisible();
}

test('a video plays, its controls fade, and taps bring them back or skip', async ({ page }) => {
  await play(page);
  await expect(controls(page)).toBeVisible();
  await expect(controls(page)).toBeHidden({ timeout: 6000 });

  await tap(page, 'left', 1);
  await expect(controls(page)).toBeVisible();
  await expect(controls(page)).toBeHidden({ timeout: 6000 });

  const before = await time(page);
  // A single tap just brings the controls back, as above; three on the right come to a skip of 20
  // seconds.
  await tap(page, 'right', 3);
  await expect(page.getByText('20 ثانیه')).toBeVisible();
  // It counts from the position of the last report, up to a second old.
  expect(await time(page)).toBeGreaterThan(before + 19);
});

test('a drag, the quality and the speed keep their place', async ({ page }) => {
  await play(page);
  // Taken before a list is opened, to tell later when the list's own entry has left the history.
  const depth = await page.evaluate(() => history.state.depth);
  await button(page, 'توقف').tap();
  const bar = await controls(page).boundingBox();
  if (!bar) throw new Error('No seek bar');
  const y = bar.y + bar.height / 2;
  await page.mouse.move(bar.x + 10, y);
  await page.mouse.down();
  await page.mouse.move(bar.x + bar.width / 2, y, { steps: 5 });
  // The film lasts 80 seconds, so the middle of the bar is 40. While the button is down only the
  // label moves; the film, still under 10 seconds, follows on release.
  await expect(page.getByText('00 : 40 / 01 : 20')).toBeVisible();
  expect(await time(page)).toBeLessThan(10);
  await page.mouse.up();
  await expect.poll(() => time(page)).toBeCloseTo(40, 0);

  const { time: place } = await state(page);
  await button(page, 'تنظیمات').tap();
  await page.getByText('480p (SD)').tap();
  await expect.poll(() => state(page)).toMatchObject({ file: 'lesson-480.mp4', paused: true });
  // Another file would start at zero, so the player has to put the position back, here to within
  // half a millisecond.
  expect(await time(page)).toBeCloseTo(place, 3);

  await button(page, 'سرعت پخش').tap();
  await page.getByText('سرعت ۱/۵x').tap();
  await expect.poll(() => state(page)).toMatchObject({ rate: 1.5, paused: true });

  // The list leaves the way back a moment after it closes.
  await page.waitForFunction((depth) => history.state.depth === depth, depth);
  await page.reload();
  await button(page, 'پخش').tap();
  await expect.poll(() => state(page)).toMatchObject({ file: 'lesson-480.mp4', rate: 1.5 });
});

test('only a tap on the bar or a drag along it moves the film', async ({ page, context }) => {
  await play(page);
  await button(page, 'توقف').tap();
  const bar = await controls(page).boundingBox();
  if (!bar) throw new Error('No seek bar');
  const middle = { x: bar.x + bar.width / 2, y: bar.y + bar.height / 2 };
  await page.touchscreen.tap(middle.x, middle.y);
  await expect.poll(() => time(page)).toBeCloseTo(40, 0);

  const touch = await context.newCDPSession(page);
  // Playwright's touchscreen only taps, so the moves are sent through Chromium's own protocol.
  // Eight points, ten pixels apart, end 70 pixels from the middle, and the end can be a lift or a
  // cancel.
  const draw = async (stepX: number, stepY: number, end: 'touchEnd' | 'touchCancel') => {
    for (let step = 0; step < 8; step++) {
      const place = { x: middle.x + step * stepX, y: middle.y + step * stepY };
      const type = step ? 'touchMove' : 'touchStart';
      await touch.send('Input.dispatchTouchEvent', { type, touchPoints: [place] });
    }
    await touch.send('Input.dispatchTouchEvent', { type: end, touchPoints: [] });
  };
  // A way back that the system takes over, and one down the page.
  await draw(10, 0, 'touchCancel');
  await draw(0, -10, 'touchEnd');
  // The bar standing higher than before proves that the upward draw scrolled the page, while the
  // film stays at 40.
  await expect.poll(async () => (await controls(page).boundingBox())?.y).toBeLessThan(bar.y);
  expect(await time(page)).toBeCloseTo(40, 0);
  await expect(page.getByText('00 : 40 / 01 : 20')).toBeVisible();
});

test('back closes an open list before it leaves the film', async ({ page }) => {
  await play(page);
  const speeds = page.getByText('سرعت ۱/۵x');
  await button(page, 'سرعت پخش').tap();
  await expect(speeds).toBeVisible();
  await page.goBack();
  await expect(speeds).toBeHidden();
  await button(page, 'تمام صفحه').tap();
  await button(page, 'سرعت پخش').tap();
  await expect(speeds).toBeVisible();
  // Full screen and the list are two layers here, and one step back may take away only the upper
  // one.
  await page.goBack();
  await expect(speeds).toBeHidden();
  await expect(page.getByRole('dialog', { name: 'تمام صفحه' })).toBeVisible();
  expect(await state(page)).toMatchObject({ paused: false });
});

test('full screen goes on playing, there and back', async ({ page }) => {
  await play(page);
  await button(page, 'تمام صفحه').tap();
  await page.setViewportSize({ width: 844, height: 390 });
  await expect.poll(async () => (await film(page).boundingBox())?.width).toBe(844);
  // The clock has to gain more than a second after the turn; a film that stalled would still count
  // as not paused.
  const before = await time(page);
  await expect.poll(() => time(page)).toBeGreaterThan(before + 1);

  await page.keyboard.press('Escape');
  await page.setViewportSize({ width: 390, height: 844 });
  await expect.poll(async () => (await film(page).boundingBox())?.width).toBe(390);
  expect(await state(page)).toMatchObject({ paused: false });
});

test('a lesson offers its subtitle, unless the file is none', async ({ page }) => {
  await page.goto(COURSE);
  await button(page, 'شناخت داده').tap();
  await button(page, 'زیرنویس').tap();
  await expect(page.getByText('سلام! چطور یاد بگیریم که یادمان بماند؟')).toBeVisible();

  // The reply succeeds, so only its content tells that it is no subtitle.
  await page.route('**/*.srt', (route) => route.fulfill({ body: '<!DOCTYPE html>' }));
  await page.goto(COURSE);
  await button(page, 'شناخت داده').tap();
  // With the player's controls in view, the missing button can't be put down to a page that is
  // still loading.
  await expect(controls(page)).toBeVisible();
  await expect(button(page, 'زیرنویس')).toBeHidden();
});

test('a film that nobody starts costs no data', async ({ page }) => {
  const asked: string[] = [];
  // Listens before the page is opened, so that requests made while it loads count as well.
  page.on('request', (request) => asked.push(request.url()));
  await page.goto(COURSE);
  await expect(button(page, 'پخش')).toBeVisible();
  // There is no event for a request that doesn't come, so the page is given a second to make one.
  await page.waitForTimeout(1000);
  expect(asked.filter((url) => url.endsWith('.mp4'))).toEqual([]);
});

test('a film that is missing can be tried again', async ({ page }) => {
  await page.route(FILMS, (route) => route.fulfill({ status: 404 }));
  await page.goto(COURSE);
  await button(page, 'پخش').tap();
  await expect(button(page, 'تلاش دوباره')).toBeVisible();
  await page.unroute(FILMS);
  await button(page, 'تلاش دوباره').tap();
  await expect.poll(() => time(page)).toBeGreaterThan(0.5);
});

test('a film that takes long to arrive says so, and plays when it is there', async ({
  page,
  context,
  server,
}) => {
  test.setTimeout(60_000);
  const browser = await context.newCDPSession(page);
  // A film from the cache would arrive at once, and the note about a slow connection wouldn't
  // show.
  await browser.send('Network.setCacheDisabled', { cacheDisabled: true });
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await server.reply({ path: 'files/lesson-720.mp4', delay: 25_000, times: 1 });
  await page.goto(COURSE);
  await button(page, 'پخش').tap();
  await expect(page.getByText('اتصال کند است')).toBeVisible({ timeout: 23_000 });
  await expect.poll(() => time(page), { timeout: 10_000 }).toBeGreaterThan(1);
  await expect(page.getByText('اتصال کند است')).toBeHidden();
  // The player has to wait for the request it made; asking again would load the film twice.
  expect(asked.filter((url) => url.endsWith('.mp4'))).toHaveLength(1);
});

test('without a connection the player says so, and starts when it is back', async ({
  page,
  context,
}) => {
  await page.route(FILMS, (route) => route.abort());
  await page.goto(COURSE);
  await expect(button(page, 'پخش')).toBeVisible();
  await context.setOffline(true);
  await button(page, 'پخش').tap();
  await expect(page.getByText('به اینترنت متصل نیستید.')).toBeVisible();
  // The route is lifted before the connection returns, so that the player's new attempt reaches
  // the film.
  await page.unroute(FILMS);
  await context.setOffline(false);
  await expect.poll(() => time(page)).toBeGreaterThan(0.5);
});

test('playing draws nothing of the page around the player again', async ({ page }) => {
  await watchRedraws(page);
  // It is in no sale, whose clock ticks, too.
  await play(page, '/courses/1004');
  // The page's body follows its head, and much is still on its way.
  await expect(button(page, 'پیوند و تصویر')).toBeVisible();
  await expect.poll(() => time(page)).toBeGreaterThan(3);
  // Drops what was drawn while the page loaded; from here on the list holds what playing causes.
  await page.evaluate(() => {
    globalThis.redrawn = [];
  });
  const start = await time(page);
  await expect.poll(() => time(page), { timeout: 20_000 }).toBeGreaterThan(start + 4);
  const places = await film(page).evaluate((video) => {
    // The player is taken to be the video's grandparent. Should the nesting change, this line has
    // to follow, or parts of the player count as the page around it.
    const player = video.parentElement?.parentElement;
    return globalThis.redrawn.map((element) => player?.contains(element) ?? false);
  });
  // An empty list would pass the next check, so some redraws have to be there.
  expect(places.length).toBeGreaterThan(3);
  expect(places).not.toContain(false);
});

test('the next step counts down after the end, and starts by itself', async ({
  page,
  galleryUrl,
}) => {
  await page.goto(`${galleryUrl}/?section=Player`);
  await button(page, 'پخش').tap();
  await expect.poll(() => time(page)).toBeGreaterThan(0);
  await film(page).evaluate((video: HTMLVideoElement) => {
    // Skips to half a second before the end, so that the film ends by itself and the countdown
    // starts.
    video.currentTime = video.duration - 0.5;
  });
  await expect(page.getByText('درس دوم: متغیرها')).toBeVisible();
  await expect(page.getByText(/next/)).toBeVisible({ timeout: 8000 });
  await expect(page.getByText('درس دوم: متغیرها')).toBeHidden();
  expect(await state(page)).toMatchObject({ paused: false });
  expect(await time(page)).toBeLessThan(5);
});

test('the keys move the video by five seconds, and each control says what it shows', async ({
  page,
}) => {
  await play(page);
  await button(page, 'توقف').tap();
  // The bar's own value is a steady base: two steps right and one left make 10 − 5, so it ends 5
  // higher.
  const start = Number(await controls(page).getAttribute('aria-valuenow'));
  await controls(page).focus();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowLeft');
  await expect(controls(page)).toHaveAttribute('aria-valuenow', String(start + 5));
  await expect.poll(() => time(page)).toBeCloseTo(start + 5, 0);
  // The pattern allows only positions below ten seconds, so the film has to be paused early.
  await expect(controls(page)).toHaveAttribute('aria-valuetext', /^00 : 0\d از 01 : 20$/);
  await expect(button(page, 'سرعت پخش ۱x')).toBeVisible();

  // Controls that the keys are in don't go.
  await button(page, 'پخش').focus();
  await page.keyboard.press('Enter');
  await page.waitForTimeout(5000);
  // Enter goes to whatever has the focus. It pauses the film only if the button is still there
  // after five seconds.
  await page.keyboard.press('Enter');
  await expect(film(page)).toHaveJSProperty('paused', true);
});
