/*
 * Follows a free course from a banner on Home through its film, files, comments and tabs. The
 * tests read the video element itself for the time and the pause, and count the server's recorded
 * requests to see when watching was registered. Signed-in tests use an account without courses;
 * the others run as a guest, for whom the film plays without registration. Taps, film and requests
 * run side by side, so most results are polled.
 */
import type { Page } from '@playwright/test';
import { type DemoServer, expect, test } from './fixtures';
import { signIn } from './signIn';

/** Someone who has nothing on the platform yet. */
const NEWCOMER = 2;
const REGISTER = 'v1/order/register/1058';

/**
 * Unlike an exact match, a part of the name is enough here, and the first of several buttons is
 * taken.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
/**
 * A tab can bear the same words as the heading of its block, so the last exact match is taken.
 */
const heading = (page: Page, name: string) => page.getByText(name, { exact: true }).last();
// The page that is left keeps its own.
const film = (page: Page) => page.locator('video').last();
const time = (page: Page) => film(page).evaluate((video: HTMLVideoElement) => video.currentTime);
const isPaused = (page: Page) => film(page).evaluate((video: HTMLVideoElement) => video.paused);
/**
 * Counts attempts, including those the server answered with a failure.
 */
const registrations = async (server: DemoServer) =>
  (await server.requests()).filter(({ path }) => path === REGISTER).length;

/** A link of the platform leads from Home to the course. */
async function followBanner(page: Page, server: DemoServer) {
  const url = 'app:{"screenKey":"FreeCourse","params":{"slug":"where-to-start-programming"}}';
  await server.reply({ path: 'v1/banner', body: { data: [{ file: '/files/banners/4', url }] } });
  await page.goto('/');
  await page.locator('img[src="/files/banners/4"]').click();
}

/**
 * Goes on when the tabs are there. A test that expects the course to be refused has to use
 * followBanner, as the tabs would not come.
 */
async function followLink(page: Page, server: DemoServer) {
  await followBanner(page, server);
  await expect(tab(page, 'محتوای آموزش')).toBeVisible();
}

// Called outside a test, this gives every test of the file three times the usual time.
test.slow();

test('a course is watched, jumped through, its files taken, and the next one opened', async ({
  page,
  server,
}) => {
  await signIn(page, NEWCOMER);
  await followLink(page, server);
  await button(page, 'پخش').tap();
  await expect.poll(() => time(page)).toBeGreaterThan(0.3);
  await expect.poll(() => registrations(server)).toBe(1);
  // The course comes anew, and the film goes on.
  const before = await time(page);
  // A film that began again would fall behind the time noted before; it has to get 1.5 seconds
  // beyond it.
  await expect.poll(() => time(page)).toBeGreaterThan(before + 1.5);

  // Half a second before the end, so the film ends by itself without being watched through.
  await film(page).evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 0.5;
  });
  await expect.poll(() => film(page).evaluate((video: HTMLVideoElement) => video.ended)).toBe(true);
  // The film stands at its end when the chapter is pressed. Falling below 40 shows that the jump
  // has happened; being above 25 and below 30 then shows where it landed.
  await button(page, /اثر سه مرور کوتاه/).tap();
  await expect.poll(() => time(page)).toBeLessThan(40);
  await expect.poll(() => time(page)).toBeGreaterThan(25);
  expect(await time(page)).toBeLessThan(30);
  await expect(film(page)).toBeInViewport({ ratio: 0.9 });
  await expect(button(page, /اثر سه مرور کوتاه/)).toHaveAttribute('aria-current', 'true');

  await tab(page, 'فایل‌های همراه').tap();
  await button(page, 'اسلایدها و فایل‌های ارائه').tap();
  // The wait begins before the press, as a download that started earlier would be missed.
  const download = page.waitForEvent('download');
  await button(page, 'دانلود').tap();
  expect((await download).suggestedFilename()).toBe('lesson-notes.pdf');
  await expect(page.getByText('فایل دانلودشده در پوشه')).toBeVisible();
  // Jumping, ending and playing on have not registered the course a second time.
  expect(await registrations(server)).toBe(1);

  await page.getByRole('link', { name: /چطور یاد بگیریم/ }).tap();
  await expect(heading(page, 'منحنی فراموشی')).toBeVisible();
  await expect(film(page)).toBeInViewport({ ratio: 0.9 });
  expect(await isPaused(page)).toBe(true);
});

test('files and comments wait for the video, which registers again after a failure', async ({
  page,
  server,
}) => {
  await signIn(page, NEWCOMER);
  // The first two registrations fail, so the files and comments stay closed until the third. The
  // counts 1, 2 and 3 below follow these attempts, each started by مشاهده ویدیو.
  await server.reply({ path: REGISTER, status: 500, times: 2 });
  await followLink(page, server);
  await button(page, 'اسلایدها و فایل‌های ارائه').tap();
  await button(page, 'مشاهده ویدیو').tap();
  await expect.poll(() => time(page)).toBeGreaterThan(0.3);
  await expect.poll(() => registrations(server)).toBe(1);
  await expect(button(page, 'مشاهده ویدیو')).toBeHidden();

  // The video goes on playing meanwhile.
  await button(page, 'ثبت دیدگاه و امتیاز').tap();
  await button(page, 'مشاهده ویدیو').tap();
  await expect.poll(() => registrations(server)).toBe(2);
  await expect(button(page, 'مشاهده ویدیو')).toBeHidden();

  // As a headset does.
  await film(page).evaluate((video: HTMLVideoElement) => video.pause());
  await button(page, 'ثبت دیدگاه و امتیاز').tap();
  await button(page, 'مشاهده ویدیو').tap();
  await expect.poll(() => registrations(server)).toBe(3);
  await expect(button(page, 'مشاهده ویدیو')).toBeHidden();
  // With the third registration accepted, the same button opens the rating form instead of the
  // request to watch. The film rests while the form is open and goes on when it is closed.
  await button(page, 'ثبت دیدگاه و امتیاز').tap();
  await expect(button(page, 'ثبت امتیاز')).toBeVisible();
  expect(await isPaused(page)).toBe(true);
  await button(page, 'بستن').tap();
  await expect.poll(() => isPaused(page)).toBe(false);
});

test('the tabs lead to their blocks and follow the reading, for guests, too', async ({
  page,
  server,
}) => {
  await followLink(page, server);
  const isActive = (name: string) =>
    expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');

  // What unfolds moves all that follows.
  await button(page, 'بیشتر').tap();
  await tab(page, 'آموزش‌های مرتبط').tap();
  await expect(async () => {
    // A heading that has no box yet gives 0, which fails the lower bound and leads to another try.
    const { y = 0 } = (await heading(page, 'آموزش‌های مرتبط').boundingBox()) ?? {};
    expect(y).toBeGreaterThan(50);
    expect(y).toBeLessThan(100);
  }).toPass();
  await isActive('آموزش‌های مرتبط');

  // The page may still be on its way to the block, and heed no wheel.
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(tab(page, 'دیدگاه‌های کاربران')).toHaveAttribute('aria-selected', 'true', {
      timeout: 1000,
    });
  }).toPass();
  await expect(tab(page, 'دیدگاه‌های کاربران')).toBeInViewport({ ratio: 1 });
  await page.mouse.wheel(0, -5000);
  await isActive('محتوای آموزش');

  await button(page, 'پخش').tap();
  await expect.poll(() => time(page)).toBeGreaterThan(0.3);
  // A guest's film is already running at this point, so a registration sent at the start of play
  // would have been recorded.
  expect(await registrations(server)).toBe(0);
  await expect(button(page, 'کدها و پروژه‌ها')).toBeDisabled();
});

test('a course that is refused says why, comes when asked again, and leads back', async ({
  page,
  server,
}) => {
  const refusal = { status: false, message: 'این آموزش پیدا نشد.' };
  const path = 'v1/product/where-to-start-programming/show';
  // Refused once, so the retry below gets the real course.
  await server.reply({ path, body: refusal, times: 1 });
  await followBanner(page, server);
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(button(page, 'بازگشت')).toBeVisible();
  await page.getByText('تلاش دوباره').tap();
  await expect(tab(page, 'محتوای آموزش')).toBeVisible();
});

test('the web address of a free course leads to its own page, with Home beneath', async ({
  page,
}) => {
  await page.goto('/courses/1058');
  await expect(tab(page, 'محتوای آموزش')).toBeVisible();
  // The page was opened by its address, with no Home visited before; going back must find one all
  // the same.
  await button(page, 'بازگشت').tap();
  await expect(tab(page, 'خانه')).toBeVisible();
});
