/*
 * Takes exams from the first question to the certificate, with replies that are late, lost or
 * refused along the way. Each test starts signed in on the home page, and `openExam` leads to the
 * exam by its number. Failures are staged in three ways: `server.reply` changes what the server
 * says, `page.route` steps in between browser and server, and `setOffline` cuts the connection.
 * Progress is kept between screens, so the order of answers within a test decides the later counts
 * and scores.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expectGone } from './expectGone';
import { expect, test } from './fixtures';
import { openExam } from './openExam';
import { signIn } from './signIn';

/**
 * A string must match the whole name, while a pattern may match a part. Of several matches the
 * last in the page is taken.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', typeof name === 'string' ? { name, exact: true } : { name }).last();
const option = (page: Page, text: string | RegExp) => page.getByRole('radio', { name: text });

test.beforeEach(async ({ page }) => {
  // These tests walk through many screens and wait for notices to go, so each gets 90 seconds,
  // this preparation included.
  test.setTimeout(90_000);
  await signIn(page);
  await page.goto('/');
});

test('a quiz tells at once how each answer was, and everything again at its end', async ({
  page,
  server,
}) => {
  await openExam(page, 1014901);
  await button(page, 'شروع آزمون').tap();
  await option(page, 'سهم مقدارهای خالی در هر ستون').tap();
  // Names only a delay, and the checks below still expect the real judgement. The 1.5 seconds hold
  // it back long enough to press another option.
  await server.reply({ path: 'v1/user/exams/1014901/questions/*', delay: 1500, times: 1 });
  await button(page, 'ثبت پاسخ و پرسش بعد').tap();
  // What was sent can't be changed while it is judged.
  await option(page, 'میانگین هر ستون').tap();
  // Read once and at once: a check that retries could pass later, when the judgement is already
  // there.
  expect(await option(page, 'میانگین هر ستون').isChecked()).toBe(false);
  await expect(page.getByText('پاسخ شما: درست')).toBeVisible();
  await expect(page.getByText(/تابع isna برای هر خانه/)).toBeVisible();

  await button(page, 'پرسش بعدی').tap();
  await option(page, 'چون محاسبه آن زمان زیادی می‌برد').tap();
  await page.context().setOffline(true);
  // The wait is set up before the tap, because offline the call fails almost immediately.
  const failure = page.waitForEvent('requestfailed', (call) => call.url().includes('/answers'));
  await button(page, 'ثبت پاسخ و پرسش بعد').tap();
  await failure;
  await expect(page.getByText(/اتصال|اینترنت/).last()).toBeVisible();
  await page.context().setOffline(false);
  await expectGone(page, /اتصال|اینترنت/);
  // The failed sending must leave the choice in place, so that the same button can send it again.
  await expect(option(page, 'چون محاسبه آن زمان زیادی می‌برد')).toBeChecked();
  await button(page, 'ثبت پاسخ و پرسش بعد').tap();
  await expect(page.getByText('پاسخ شما: نادرست')).toBeVisible();
  // After a wrong answer the right option carries a label of its own, by which it is found here;
  // its name must also hold the right text.
  await expect(option(page, 'پاسخ درست')).toHaveAccessibleName(/همیشه «سالم» بگوید/);

  // Whoever leaves in the middle goes on where they were.
  await button(page, 'بازگشت').tap();
  await button(page, 'خروج').tap();
  await openExam(page, 1014901);
  // Two questions count as answered although the second answer was wrong: this is progress, not a
  // score.
  await expect(page.getByText('شما قبلا به 2 پرسش از 3 پرسش آزمون پاسخ داده‌اید.')).toBeVisible();
  await button(page, 'ادامه آزمون').tap();
  await option(page, 'پیش از هر تصمیمی درباره مدل').tap();
  await button(page, 'ثبت و بررسی پاسخ').tap();
  // Set after the last answer was sent, so the failure meets the end of the exam. The exam must
  // still be there to be ended with a second press.
  await server.reply({ path: 'v1/user/exams/1014901', status: 500, times: 1 });
  await button(page, 'پایان آزمون').tap();
  await expect(page.getByText('مشکلی پیش آمد')).toBeVisible();
  await expectGone(page, 'مشکلی پیش آمد');
  await button(page, 'پایان آزمون').tap();
  // Here the 2 is the score: the first and third answers were right, the second was not.
  await expect(page.getByText(/شما به 2 پرسش از 3 پرسش این آزمون/)).toBeVisible();

  await button(page, 'دیدن پاسخ‌نامه').tap();
  await button(page, /از هر هزار تراکنش/).tap();
  await expect(page.getByText('پاسخ شما: نادرست').last()).toBeVisible();
  await button(page, 'پرسش بعدی').tap();
  await expect(page.getByText('داده آزمون را چه زمانی کنار می‌گذاریم؟').last()).toBeVisible();
  // The review was opened at the second question, so one step forward reaches the third and last,
  // and nothing follows it.
  await expect(button(page, 'پرسش بعدی')).toBeDisabled();
  await page.goBack();
  await button(page, 'درس بعدی').tap();
  // The route is read from the app itself, as it tells exactly which lesson was opened. It is
  // polled because the change of screen takes a moment.
  await expect
    .poll(() => page.evaluate(() => appNavigation.getCurrentRoute()))
    .toMatchObject({ name: 'ProductAccess', params: { videoLesson: { step: { id: 1014005 } } } });
});

for (const [reply, message] of [
  ['is lost', ''],
  ['says why it did not count', 'زمان این پرسش تمام شده است.'],
]) {
  test(`an exam goes on where the reply to an answer ${reply}`, async ({ page }) => {
    await openExam(page, 1014901);
    await button(page, 'شروع آزمون').tap();
    await option(page, 'سهم مقدارهای خالی در هر ستون').tap();
    await page.route(
      '**/answers?*',
      async (route) => {
        // The call is let through first, so the server has the answer before its reply is dropped
        // or replaced. The app must therefore find out that the question is done.
        await route.fetch();
        if (message) await route.fulfill({ json: { status: false, message } });
        else await route.abort();
      },
      { times: 1 },
    );
    await button(page, 'ثبت پاسخ و پرسش بعد').tap();
    await expect(option(page, 'چون محاسبه آن زمان زیادی می‌برد')).toBeVisible();
    // A reason given by the server is shown once. A lost reply must leave no notice of an error,
    // since the exam simply goes on.
    await expect(page.getByText(message || /اتصال|مشکلی/)).toHaveCount(message ? 1 : 0);
  });
}

test('the page of an exam that is refused says why', async ({ page, server }) => {
  const message = 'اول درس‌های فصل را ببینید.';
  await server.reply({
    path: 'v1/user/exams/1014901',
    body: { status: false, message },
    times: 1,
  });
  await openExam(page, 1014901);
  await expect(page.getByText(message)).toHaveCount(1);
  await button(page, 'تلاش دوباره').tap();
  await expect(button(page, 'شروع آزمون')).toBeVisible();
});

test('a question stands whole above more options than fit under it', async ({ page, server }) => {
  const line = 'کدام گزینه درست است؟ ';
  // Twelve options and a question of twelve repeated lines are meant to be more than one screen
  // can hold.
  const answers = Array.from({ length: 12 }, (_, id) => ({
    id,
    answer: line,
    exam_question_id: 1,
  }));
  const question = `<p>${line.repeat(12)}</p><p>همه را بخوانید.</p>`;
  const data = { number: 1, question_count: 2, question, answers };
  await server.reply({ path: 'v1/user/exams/1014901', body: { status: true, data } });
  await openExam(page, 1014901);
  await button(page, 'ادامه آزمون').tap();
  // A ratio of 1 wants the final paragraph wholly in view; a single visible edge would not do.
  await expect(page.getByText('همه را بخوانید.')).toBeInViewport({ ratio: 1 });
});

const SAVED = 'فایل دانلودشده در پوشه دانلودهای گوشی شما است.';

/**
 * In the order of the questions, as the loop below answers them one after another. The pattern
 * stands for an option of which only a part is given.
 */
const RIGHT_ANSWERS = [
  'بررسی کنیم چرا خالی است',
  'بیش‌برازش',
  'رگرسیون خطی',
  'سهم مقدارهای خالی در هر ستون',
  /همیشه «سالم» بگوید/,
  'پیش از هر تصمیمی درباره مدل',
];

test('a final exam ends with a certificate in the right name, to keep and to share', async ({
  page,
}) => {
  await openExam(page, 1014955);
  await button(page, 'شروع آزمون').tap();
  const next = button(page, 'ثبت پاسخ و پرسش بعد');
  // A wrong answer is sent on purpose and then revisited. The loop starts at this same question,
  // so a score of 100 shows that the correction replaced it.
  await option(page, 'ستون را حذف کنیم').tap();
  await next.tap();
  await button(page, 'پرسش قبل').tap();
  for (const answer of RIGHT_ANSWERS) {
    await option(page, answer).tap();
    await next.tap();
  }
  await expect(page.getByText('امتیاز شما 100 از ۱۰۰')).toBeVisible();

  await button(page, 'دریافت گواهینامه').tap();
  // Changes the first name only; the surname that follows it in the certificate stays as it was.
  const changeName = async (name: string) => {
    await button(page, 'ویرایش').tap();
    await page.getByRole('textbox', { name: 'نام انگلیسی', exact: true }).fill(name);
    await button(page, 'ذخیره تغییرات').tap();
  };
  await changeName('Sahra');
  await expect(page.getByText(/«Sahra Ahmadi»/)).toBeVisible();

  // On a slow connection the sheet may be left before the name is stored.
  let store = () => {};
  // The function given to a promise runs at once, so `store` already releases the wait when the
  // route below is set up.
  const isLeft = new Promise<void>((resolve) => {
    store = resolve;
  });
  // Each call to the profile stops here until `store()` is called, so the sheet can be left with
  // the new name still on its way.
  await page.route('**/v1/user/profile', async (route) => {
    await isLeft;
    await route.continue();
  });
  await changeName('Sarah');
  await button(page, 'بازگشت').tap();
  // Until the name is stored the old one must stand, as the certificate would be issued in it.
  await expect(page.getByText(/«Sahra Ahmadi»/)).toBeVisible();
  store();
  await expect(page.getByText(/«Sarah Ahmadi»/)).toBeVisible();
  await page.getByRole('checkbox', { name: 'اطلاعات بالا را تأیید می‌کنم.' }).tap();
  await button(page, 'تأیید و صدور گواهینامه').tap();

  await page.getByRole('tab', { name: 'گواهینامه انگلیسی' }).tap();
  const download = page.waitForEvent('download');
  await button(page, 'دانلود').tap();
  const file = await download;
  expect(file.suggestedFilename()).toMatch(/^certificate_\w+_en\.jpg$/);
  // A buffer gives its bytes one by one. Every JPEG file begins with FF D8, so this tells a
  // picture from an error page saved under its name.
  const [first, second] = await readFile(await file.path());
  expect([first, second]).toEqual([0xff, 0xd8]);

  await expect(page.getByText(SAVED)).toBeVisible();
  await expectGone(page, SAVED);
  await button(page, 'اشتراک‌گذاری گواهینامه').tap();
  await button(page, 'ساخت متن').tap();
  const text = page.getByRole('textbox', { name: 'متن پیشنهادی' });
  // The pattern ends in a full stop, so a half-written suggestion does not pass and `fill` only
  // replaces a finished one.
  await expect(text).toHaveValue(/یادگیری ماشین.*\.$/, { timeout: 10_000 });
  await text.fill('بالاخره تمام شد!');
  await page.getByRole('checkbox', { name: /موافقم/ }).tap();
  await button(page, 'تأیید و اشتراک‌گذاری').tap();
  // Sharing happens some time after the tap, so the log is asked repeatedly. Only the message and
  // the type of the picture are compared.
  await expect
    .poll(() => page.evaluate(() => globalThis.deviceLog))
    .toContainEqual(
      expect.objectContaining({
        service: 'share',
        data: expect.objectContaining({ message: 'بالاخره تمام شد!', mimeType: 'image/jpeg' }),
      }),
    );

  await button(page, 'بستن').tap();
  await page.evaluate(() => appNavigation.navigate('CertificateList'));
  await page.getByRole('link', { name: /یادگیری ماشین/ }).tap();
  await expect(page.getByRole('tab', { name: 'گواهینامه فارسی' }).last()).toBeVisible();
});

test('a page of certificates that is no more gives way to the one before', async ({ page }) => {
  const names = Array.from({ length: 9 }, (_, index) => `دوره شماره ${index + 1}`);
  await page.route('**/v1/user/profile/certificates?*', (route) => {
    // Cuts the pages out of `names` at each call, with the limit the app asks for. With a limit of
    // 8, page 2 is `slice(8, 16)`: the ninth course alone.
    const query = new URL(route.request().url()).searchParams;
    const [place, limit] = [Number(query.get('page')), Number(query.get('limit'))];
    const data = names
      .map((course_name) => ({ certificate_id: 'sv1001s7k2', course_name }))
      .slice((place - 1) * limit, place * limit);
    return route.fulfill({
      json: { status: true, data, pagination: { total: names.length, limit } },
    });
  });
  // Navigation does not exist until the app has started, hence the `?.`, and moving on before the
  // home screen is there could be lost.
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => appNavigation.navigate('CertificateList'));
  await button(page, '2').tap();
  await page.getByRole('link', { name: 'دوره شماره 9' }).tap();
  await expect(button(page, 'دانلود')).toBeVisible();
  // The handler reads this same array, so the next call finds eight courses. The second page is
  // then empty, and the list must go back to the one that ends with course 8.
  names.pop();
  await page.goBack();
  await expect(page.getByRole('link', { name: 'دوره شماره 8' })).toBeVisible();
});
