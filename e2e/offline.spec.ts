/*
 * Tests lessons that are kept on the device: downloading, playing them with and without a
 * connection, deleting them, and what becomes of them when users change. Most tests begin with
 * openCourse, which leaves a signed-in user on a course with four lessons to download. From there
 * the state of a lesson is read from its button, and the space in use is read from the browser's
 * storage estimate, which shows leftovers that no page would. Connections are cut in the middle of
 * a test, once what is needed offline has arrived.
 */
import type { Page } from '@playwright/test';
import { cutConnection } from './cutConnection';
import { type DemoServer, expect, test } from './fixtures';
import { pressTwice } from './pressTwice';

/**
 * The file that the tests of broken, refused and slow transfers put another answer in place of.
 */
const FILM = 'files/lesson-720.mp4';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** A lesson's buttons go by what they do and its title. */
const downloads = (page: Page) => page.getByRole('button', { name: /^دانلود / });
/**
 * Goes by test id and not by name, unlike the buttons to start and to cancel a download.
 */
const downloaded = (page: Page) => page.getByTestId(/^cachedLessonBtn/);
const running = (page: Page) => page.getByRole('button', { name: /^انصراف / });
/** In kilobytes: empty folders take a few bytes, too. */
const usedSpace = (page: Page) =>
  page.evaluate(async () => Math.round(((await navigator.storage.estimate()).usage ?? 0) / 1024));

/** Signs Sara in for good, until somebody signs out. */
async function openCourse(page: Page) {
  // localStorage belongs to an origin, so some address of it must be open first. This one answers
  // without starting the app, which would otherwise run before the token is there.
  await page.goto('/api/health');
  await page.evaluate(() => {
    localStorage.setItem('sorv-default-storage/token', 'demo-token-1');
    localStorage.setItem('sorv-default-storage/userid', '1');
  });
  await page.goto('/courses/1014');
  // The tests count on these four: each download that starts takes one button away from this list.
  await expect(downloads(page)).toHaveCount(4, { timeout: 15_000 });
}

/** The platform no longer knows whoever has the course open; somebody signs in and looks for their lessons. */
async function openDownloadsAs(page: Page, server: DemoServer, mobile: string) {
  // Opening the notes brings the single 401 that ends the session, without a press on any sign-out
  // button.
  await server.reply({ path: 'v1/product/1014/notes', status: 401, times: 1 });
  await page.getByText('یادداشت‌های من').tap();
  await button(page, 'بازگشت').tap();
  await page.getByRole('tab', { name: 'پروفایل' }).tap();
  await page.getByLabel('شماره موبایل').fill(mobile);
  await button(page, 'تأیید و دریافت کد').tap();
  // The code is typed blindly into whatever has the focus, so the field must have it first.
  await expect(page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' })).toBeFocused();
  await page.keyboard.type('12345');
  await page.getByRole('tab', { name: 'آموزش‌های من' }).tap();
  await page.getByRole('tab', { name: 'دانلودهای من' }).tap();
}

test('what was downloaded plays after a restart without a connection, and gives its space back', async ({
  page,
  context,
}) => {
  test.slow();
  await openCourse(page);
  // Takes the first one each time, not the nth: a lesson whose download began leaves the list, and
  // the next moves up.
  for (let left = 4; left > 0; left--) await downloads(page).first().tap();
  await expect(downloaded(page)).toHaveCount(4, { timeout: 15_000 });

  // Cut before the app is loaded anew, so that even its start has to do without the platform.
  await cutConnection(context);
  await page.goto('/');
  await button(page, 'رفتن به دانلودهای من').tap();
  await page.getByText('4 ویدیو').tap();
  await page.getByText('پاک‌سازی').tap();
  const film = page.locator('video');
  // A player that merely opened would stay at 0; a place past second 1 shows that the file really
  // plays.
  await expect
    .poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(1);

  await downloaded(page).first().tap();
  await button(page, 'حذف از دانلودها').tap();
  await expect(downloaded(page)).toHaveCount(3);
  await button(page, 'بازگشت').tap();
  await button(page, 'گزینه‌ها').tap();
  await button(page, 'رفتن به صفحه آموزش').tap();
  // The course's cover, too, is on the device.
  await expect(page.locator('img[src^="blob:"]')).toBeVisible();
  await button(page, 'بازگشت').tap();
  await button(page, 'گزینه‌ها').tap();
  await button(page, 'حذف همه درس‌ها').tap();
  await button(page, 'بله، حذف شود').tap();
  await expect(page.getByText('هنوز آموزشی دانلود نکرده‌اید.')).toBeVisible();
  // Files are removed in the background, so the space is polled until nothing is left, the cover
  // included.
  await expect.poll(() => usedSpace(page)).toBe(0);
});

test('a lesson whose file is deleted while it plays goes on with that of the platform', async ({
  page,
}) => {
  test.slow();
  await openCourse(page);
  await downloads(page).first().tap();
  await expect(downloaded(page)).toHaveCount(1, { timeout: 15_000 });
  await page.getByText('شناخت داده').tap();
  const film = page.locator('video');
  const time = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect(film).toHaveAttribute('src', /^blob:/);
  // The player knows its place to a quarter of a second.
  await expect.poll(time, { timeout: 15_000 }).toBeGreaterThan(3.5);

  await downloaded(page).tap();
  await button(page, 'حذف از دانلودها').tap();
  // The source changes from the device to the platform, while the video neither stops nor goes
  // back to its start.
  await expect(film).toHaveAttribute('src', /^http/);
  await expect(film).toHaveJSProperty('paused', false);
  expect(await time()).toBeGreaterThan(3);
});

test('a lesson that was downloaded while it played goes on from the device without a connection', async ({
  page,
  context,
}) => {
  test.slow();
  await openCourse(page);
  await page.getByText('شناخت داده').tap();
  const film = page.locator('video');
  const time = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  await expect.poll(time, { timeout: 15_000 }).toBeGreaterThan(3);
  await downloads(page).first().tap();
  await expect(downloaded(page)).toHaveCount(1, { timeout: 15_000 });
  // A finished download alone doesn't change the source, as there is no reason to interrupt a film
  // that runs.
  await expect(film).toHaveAttribute('src', /^http/);

  await context.setOffline(true);
  // Without a connection the player turns to the downloaded file and keeps its place.
  await expect(film).toHaveAttribute('src', /^blob:/);
  await expect(film).toHaveJSProperty('paused', false);
  expect(await time()).toBeGreaterThan(3);
});

test('a lesson that was finished without a connection is not offered again, also once that was told', async ({
  page,
  context,
}) => {
  test.slow();
  const film = page.locator('video');
  const time = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  await openCourse(page);
  // Opens the two chapters, whose lessons have no buttons to press before.
  await page.getByRole('button', { name: /2\. پیش‌بینی عدد/ }).tap();
  await page.getByRole('button', { name: /3\. دسته‌بندی/ }).tap();
  await button(page, 'دانلود قیمت خانه').tap();
  await button(page, 'دانلود رگرسیون لجستیک').tap();
  await expect(downloaded(page)).toHaveCount(2, { timeout: 15_000 });

  await context.setOffline(true);
  await button(page, 'پخش').tap();
  // Far beyond the 10 seconds of the last check, so that the place in this lesson can't be taken
  // for the beginning of another.
  await expect.poll(time).toBeGreaterThan(32);
  await film.evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 0.5;
  });
  await expect.poll(time).toBe(0);
  // The course doesn't come anew for a page that shows something else.
  await button(page, 'بازگشت').tap();
  // Listens before the connection returns, because the report may go out at once.
  const report = page.waitForResponse('**/lesson/watch');
  await context.setOffline(false);
  await report;

  // Offline again from the start: that the lesson is finished must be known from the device,
  // although the report was already delivered.
  await cutConnection(context);
  await page.goto('/');
  await button(page, 'رفتن به دانلودهای من').tap();
  await page.getByText('2 ویدیو').tap();
  await button(page, 'گزینه‌ها').tap();
  await button(page, 'رفتن به صفحه آموزش').tap();
  await button(page, 'پخش').tap();
  // Something plays, and near its beginning. Above 32 or close to the end it would be the finished
  // lesson again.
  await expect.poll(time).toBeGreaterThan(0.5);
  expect(await time()).toBeLessThan(10);
});

test('a transfer that breaks or is refused is told, leaves nothing behind and can be tried again', async ({
  page,
  server,
}) => {
  await openCourse(page);
  // The first transfer breaks on its way, the second is answered with 404. Both must end alike: a
  // message, four lessons on offer and no space in use.
  for (const [place, name, trouble] of [
    [0, 'شناخت داده', { breakOff: true }],
    [1, 'پاک‌سازی', { status: 404 }],
  ] as const) {
    // One bad answer per round, so the try after the loop gets the real file.
    await server.reply({ path: FILM, times: 1, ...trouble });
    await downloads(page).nth(place).tap();
    await expect(page.getByText(`درس «${name}» دانلود نشد.`)).toBeVisible();
    await expect(downloads(page)).toHaveCount(4);
    expect(await usedSpace(page)).toBe(0);
  }
  await downloads(page).first().tap();
  await expect(downloaded(page)).toHaveCount(1);
});

test('a lesson for which there is no room says so', async ({ page, context }) => {
  await openCourse(page);
  const browser = await context.newCDPSession(page);
  const { origin } = new URL(page.url());
  // Chromium then grants this origin 500,000 bytes. Set after the course has loaded, so that the
  // download is what meets the limit.
  await browser.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 500_000 });
  await downloads(page).first().tap();
  await expect(page.getByText('حافظه گوشی پر است و دانلود')).toBeVisible();
});

test('a double press on a download starts it, and does not cancel it', async ({ page }) => {
  await openCourse(page);
  // After the first press the same place holds the button to cancel, which the second press must
  // not set off.
  await pressTwice(downloads(page).first());
  await expect(downloaded(page)).toHaveCount(1, { timeout: 15_000 });
});

test('a double press deletes one lesson, not the next one that moves up', async ({ page }) => {
  await openCourse(page);
  for (let left = 2; left > 0; left--) await downloads(page).first().tap();
  await expect(downloaded(page)).toHaveCount(2, { timeout: 15_000 });
  // Goes straight to the list of downloaded lessons, where the one below moves up under the finger
  // after a deletion.
  await page.evaluate(() =>
    appNavigation.navigate('DownloadedLessons', { productId: 1014, courseTitle: '' }),
  );
  const bins = page.getByTestId(/^deleteLessonBtn/);
  await expect(bins).toHaveCount(2);
  await pressTwice(bins.first());
  // Waits for a second deletion that might still follow. Checked at once, the count could be 1 on
  // its way to 0.
  await page.waitForTimeout(500);
  await expect(bins).toHaveCount(1);
});

test('a page that was never opened opens without a connection', async ({ page, context }) => {
  // The wait is set before the page loads. The editor's script is taken for the last to arrive,
  // and finished() makes sure that its whole body is there before the connection goes.
  const lastScript = page.waitForResponse(/editor-.*js/);
  await page.goto('/');
  await (await lastScript).finished();
  await context.setOffline(true);
  await page.evaluate(() => appNavigation.navigate('ContactUs'));
  await expect(page.getByText('شبکه‌های اجتماعی')).toBeVisible();
});

test('after a start without a connection, deleting the last lesson leads straight back to the list', async ({
  page,
  context,
}) => {
  test.slow();
  await openCourse(page);
  await downloads(page).first().tap();
  await expect(downloaded(page)).toHaveCount(1, { timeout: 15_000 });
  await cutConnection(context);
  await page.goto('/');
  await button(page, 'رفتن به دانلودهای من').tap();
  await page.getByText('1 ویدیو').tap();
  const bin = page.getByTestId(/^deleteLessonBtn/);
  await expect(bin).toBeVisible();

  // Records in the page each added node with the text of an error page, also one that is gone
  // after a moment and that a later look would miss. The handle leaves the list in the browser,
  // where it goes on filling.
  const errorPages = await page.evaluateHandle(() => {
    const seen: Node[] = [];
    new MutationObserver((changes) => {
      for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
        if (node.textContent?.includes('تلاش دوباره')) seen.push(node);
      }
    }).observe(document.body, { childList: true, subtree: true });
    return seen;
  });
  await bin.tap();
  await expect(page.getByText('هنوز آموزشی دانلود نکرده‌اید.')).toBeVisible();
  // Read once the empty list is shown, so the whole way there has been watched.
  expect(await errorPages.evaluate(({ length }) => length)).toBe(0);
});

test('whoever signs in next gets nothing of the downloads that were running', async ({
  page,
  server,
}) => {
  test.slow();
  await openCourse(page);
  await downloads(page).first().tap();
  await expect(downloaded(page)).toHaveCount(1);
  // Set after the first download and without times: the other three stay under way for a minute,
  // longer than the change of users takes.
  await server.reply({ path: FILM, delay: 60_000 });
  for (let left = 3; left > 0; left--) await downloads(page).first().tap();
  await expect(running(page)).toHaveCount(3);
  // The finished lesson takes up more than 1000 kilobytes, so the 0 at the end can't come from a
  // storage that was empty all along.
  expect(await usedSpace(page)).toBeGreaterThan(1000);

  await openDownloadsAs(page, server, '09120000002');
  await expect(page.getByText('هنوز آموزشی دانلود نکرده‌اید.')).toBeVisible();
  await expect.poll(() => usedSpace(page)).toBe(0);
});

test('lessons wait for whoever the platform has signed out, and go when they sign out themselves', async ({
  page,
  server,
}) => {
  test.slow();
  await openCourse(page);
  await downloads(page).first().tap();
  await expect(downloaded(page)).toHaveCount(1);
  // The session was ended by the platform, and after signing in the lesson is still listed.
  // Signing out by one's own button, further down, must free the space.
  await openDownloadsAs(page, server, '09121234567');
  await expect(page.getByText('1 ویدیو')).toBeVisible();

  await page.getByRole('tab', { name: 'پروفایل' }).tap();
  await button(page, 'خروج از حساب کاربری').tap();
  await button(page, 'خروج').tap();
  await expect.poll(() => usedSpace(page)).toBe(0);
});
