/*
 * Writes to the support desk as a user would: new tickets, answers with files, a letter, and a
 * look at the common questions. The screens are reached through the app's global navigation
 * object, so tests wait until the route is Home before they use it. Failures and delays are
 * scripted on the server or held in the browser's own routing, which gives time to look at a form
 * while it is being sent. Where the content matters, the last POST that the server kept is
 * compared with what was typed.
 */
import type { Request } from '@playwright/test';
import { expectGone } from './expectGone';
import { expect, test } from './fixtures';
import { signIn } from './signIn';

/**
 * Stands in for any file that is attached, also under the name of a PDF. The tests compare only
 * its length with the size that arrived.
 */
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGP4z8DwHwAFAAH/iZk9HQAAAABJRU5ErkJggg==',
  'base64',
);

test('a ticket with a picture is sent after a refusal, read and answered', async ({
  page,
  server,
}) => {
  test.slow();
  await signIn(page);
  await page.goto('/');
  // The navigation object does not exist until the app has started, hence the optional chaining;
  // navigating before Home is reached could fail or be overtaken by the start.
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => appNavigation.navigate('Support'));
  await page.getByText('درخواست جدید').tap();

  await page.getByRole('button', { name: /موضوع درخواست/ }).tap();
  await page.getByRole('radio', { name: 'سایر' }).tap();
  await page.getByRole('button', { name: /اولویت/ }).tap();
  await page.getByRole('radio', { name: 'زیاد' }).tap();
  await page.getByLabel('متن درخواست').fill('تصویر پیوست را ببینید.');
  // The title is still empty at this point, and the form says so before anybody presses send.
  await expect(page.getByText('لطفا این فیلد را تکمیل کنید')).toBeVisible();
  await page.getByLabel('عنوان درخواست').fill('رنگ دکمه‌ها');

  // The chooser opens as a result of the tap, so the wait for it has to be there first.
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('پیوست فایل').tap();
  await (await chooser).setFiles({ name: 'صفحه.png', mimeType: 'image/png', buffer: PICTURE });
  await expect(page.getByRole('button', { name: /صفحه.png/ })).toBeVisible();

  // Limited to POST, because the list of tickets is read from the same path and should go on
  // working. The refusal counts once, so the second press gets through.
  await server.reply({ path: 'v1/user/profile/tickets', method: 'POST', status: 503, times: 1 });
  const send = page.getByText('ارسال درخواست', { exact: true });
  await send.tap();
  await expect(page.getByText('مشکلی پیش آمد')).toBeVisible();
  // The old message has to be gone before sending again, or it could be taken for a second
  // failure.
  await expectGone(page, 'مشکلی پیش آمد');
  await send.tap();

  await expect(page.getByText('درخواست شما ثبت شد.')).toBeVisible();
  // The last POST is the one that was accepted, whatever came before it. Reading requests are
  // passed over.
  const sent = (await server.requests()).findLast(({ method }) => method === 'POST');
  // Compares the whole body: the chosen labels must arrive as the values others and high, and the
  // file with its name, type and length.
  expect(sent?.body).toEqual({
    subject: 'others',
    subject_value: 'رنگ دکمه‌ها',
    priority: 'high',
    message: 'تصویر پیوست را ببینید.',
    'attachment[]': [{ name: 'صفحه.png', type: 'image/png', size: PICTURE.length }],
  });

  await page.getByRole('button', { name: /مشاهده آموزش‌ها/ }).tap();
  await expect(page.getByRole('link', { name: 'راهنمای پخش' })).toBeVisible();
  await page.getByLabel('پاسخ خود را بنویسید').fill('درست شد، ممنون!');
  await page.getByText('ارسال', { exact: true }).tap();
  await expect(page.getByText('پاسخ شما ثبت شد.')).toBeVisible();
  await expect(page.getByText('درست شد، ممنون!')).toBeVisible();
  // An answer that was accepted leaves an empty field, ready for another.
  await expect(page.getByLabel('پاسخ خود را بنویسید')).toHaveValue('');

  // The list knows of it before it is back, however slow the platform is.
  await server.reply({ path: 'v1/user/profile/tickets', method: 'GET', delay: 10_000 });
  await page.goBack();
  await expect(page.getByRole('button', { name: /مشاهده آموزش‌ها/ })).toContainText(
    'پاسخ داده شده توسط کاربر',
  );
});

test('a request that is called off while it is sent stays at home, also after a look elsewhere', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => appNavigation.navigate('SupportRequest'));
  await page.getByRole('button', { name: /موضوع درخواست/ }).tap();
  await page.getByRole('radio', { name: 'پیشنهاد و انتقاد' }).tap();
  await page.getByRole('button', { name: /اولویت/ }).tap();
  await page.getByRole('radio', { name: 'کم' }).tap();
  await page.getByLabel('متن درخواست').fill('نه، خودم پیدا کردم.');

  // The handler neither answers nor passes the request on, so it stays under way until the page
  // itself gives it up.
  await page.route('**/v1/user/profile/tickets', () => {});
  // The method is checked as well, since reading the list uses the same address.
  const isTicket = (call: Request) => call.method() === 'POST' && call.url().endsWith('/tickets');
  const sending = page.waitForRequest(isTicket);
  // Giving up a request counts as a failed one in Playwright. The wait begins before the sending,
  // so that it cannot be missed.
  const ending = page.waitForEvent('requestfailed', isTicket);
  await page.getByText('ارسال درخواست', { exact: true }).tap();
  await sending;
  await page.evaluate(() => appNavigation.goBack());
  // The form has really been taken down, so the cancel button pressed below belongs to a new one,
  // which must still know of the request.
  await expect(page.getByLabel('متن درخواست')).toHaveCount(0);
  await page.evaluate(() => appNavigation.navigate('SupportRequest'));
  await page.getByText('انصراف', { exact: true }).tap();
  // As nothing ever answers, this wait ends only when the request is called off.
  await ending;
});

test('an answer stays as it is while it is under way, and then makes room for the next', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => appNavigation.navigate('SupportRequestDetails', { requestId: 502 }));
  const answer = page.getByLabel('پاسخ خود را بنویسید');
  await answer.fill('سطح مقدماتی خوب است.');
  // A second and a half is the time in which the two checks after the tap must find the field
  // locked and its text unchanged.
  await server.reply({ path: 'v1/user/profile/tickets/502/answer', delay: 1500 });
  await page.getByText('ارسال', { exact: true }).tap();
  await expect(answer).not.toBeEditable();
  await expect(answer).toHaveValue('سطح مقدماتی خوب است.');
  await expect(page.getByText('پاسخ شما ثبت شد.')).toBeVisible();
  await expect(answer).toHaveValue('');
  await expect(answer).toBeEditable();
});

test('an answer waits with its files at its own ticket, and arrives with them', async ({
  page,
  server,
}) => {
  await signIn(page);
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  // The function runs in the browser and cannot see the variables of the test, so the number is
  // handed over as an argument.
  const open = (requestId: number) =>
    page.evaluate(
      (id) => appNavigation.navigate('SupportRequestDetails', { requestId: id }),
      requestId,
    );
  // Only what is on view counts, so a field on a covered screen can neither match nor make the
  // match ambiguous.
  const answer = page.getByLabel('پاسخ خود را بنویسید').filter({ visible: true });
  const file = page.getByRole('button', { name: /صفحه.png/ }).filter({ visible: true });

  await open(502);
  await answer.fill('تصویر پیوست را ببینید.');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'پیوست فایل' }).tap();
  await (await chooser).setFiles({ name: 'صفحه.png', mimeType: 'image/png', buffer: PICTURE });
  await expect(file).toBeVisible();
  await page.evaluate(() => appNavigation.goBack());

  await open(504);
  // Ticket 504 must show nothing of the draft that was left at 502, neither text nor file.
  await expect(answer).toHaveValue('');
  await expect(file).toHaveCount(0);
  await page.evaluate(() => appNavigation.goBack());

  await open(502);
  await expect(answer).toHaveValue('تصویر پیوست را ببینید.');
  await page.getByText('ارسال', { exact: true }).tap();
  await expect(page.getByText('پاسخ شما ثبت شد.')).toBeVisible();
  const sent = (await server.requests()).findLast(({ method }) => method === 'POST');
  // The path holds the number of the ticket, so this shows that the draft went to 502 and not to
  // the ticket visited in between.
  expect(sent?.path).toBe('v1/user/profile/tickets/502/answer');
  // The type of the file is left out of the comparison; the size shows that its content survived
  // the detour as well.
  expect(sent?.body).toMatchObject({
    answer: 'تصویر پیوست را ببینید.',
    'attachment[]': [{ name: 'صفحه.png', size: PICTURE.length }],
  });
});

test('an answer is in sight once it is sent, however long the thread', async ({ page }) => {
  await signIn(page);
  // The window is kept low so that the thread does not fit and a new answer would land outside it
  // without scrolling.
  await page.setViewportSize({ width: 390, height: 480 });
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => appNavigation.navigate('SupportRequestDetails', { requestId: 504 }));
  await expect(page.getByText(/روی گوشی من پخش نمی‌شود/)).toBeInViewport();
  await page.getByLabel('پاسخ خود را بنویسید').fill('درست شد، ممنون!');
  await page.getByText('ارسال', { exact: true }).tap();
  // Being visible is not enough here: Playwright also calls an element visible when it is scrolled
  // out of sight.
  await expect(page.getByText('درست شد، ممنون!')).toBeInViewport();
});

test('of more files than fit, the first stands in sight, at the right', async ({ page }) => {
  await signIn(page);
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => appNavigation.navigate('SupportRequest'));
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('پیوست فایل').tap();
  const names = ['1.pdf', '2.pdf', '3.pdf', '4.pdf'];
  const mimeType = 'application/pdf';
  // Four files are given in one go; the first must be in sight and the fourth must not, which also
  // proves that the row is longer than the screen.
  await (await chooser).setFiles(names.map((name) => ({ name, mimeType, buffer: PICTURE })));
  await expect(page.getByText('1.pdf')).toBeInViewport();
  await expect(page.getByText('4.pdf')).not.toBeInViewport();
});

test('a closed ticket can be read, with a link that has no words, and not answered', async ({
  page,
}) => {
  await signIn(page);
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => appNavigation.navigate('SupportRequestDetails', { requestId: 501 }));
  // A link without words of its own takes its address as its name.
  await expect(page.getByRole('link', { name: 'https://sorvenda.org/account' })).toBeVisible();
  await expect(page.getByText('ارسال', { exact: true })).toBeHidden();
});

test('whoever is signed out signs in before they see their tickets', async ({ page }) => {
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => appNavigation.navigate('Support'));
  // This test never signs in, so the request for the tickets must end at the sign-in heading.
  await expect(page.getByRole('heading', { name: 'ورود یا ثبت‌نام' })).toBeVisible();
});

test('a letter says what is wrong with it while it is written, and outlives a failure', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => appNavigation.navigate('SendMessage'));
  const field = (name: string) => page.getByRole('textbox', { name });
  await field('نام و نام خانوادگی').fill('سارا');
  await field('آدرس ایمیل').fill('sara@example.com');
  await field('موضوع').fill('گواهینامه');
  await field('متن پیام').fill('گواهینامه‌ام نرسیده است.');
  // Four digits, written in Persian, are too few for a number; the complaint must come without a
  // press on send. The full eleven, also in Persian digits, replace them below.
  await field('شماره موبایل').fill('۰۹۱۲');
  await expect(page.getByText('شماره موبایل وارد شده صحیح نیست.')).toBeVisible();
  await field('شماره موبایل').fill('۰۹۱۲۱۲۳۴۵۶۷');

  await server.reply({ path: 'v1/contact/us', method: 'POST', status: 503, times: 1 });
  const send = page.getByRole('button', { name: 'ارسال پیام' });
  await send.tap();
  await expect(page.getByText('مشکلی پیش آمد')).toBeVisible();
  // After the failure the text is still there, so the second press sends it without typing
  // anything again.
  await expect(field('متن پیام')).toHaveValue('گواهینامه‌ام نرسیده است.');

  // What would be written while it is under way would go with the page.
  let arrive = () => {};
  // The handler puts its own release into arrive and then holds the request. Until it has caught
  // one, arrive does nothing, so calling it too early would leave the request waiting for good.
  await page.route('**/v1/contact/us', async (route) => {
    await new Promise<void>((resolve) => {
      arrive = resolve;
    });
    await route.continue();
  });
  await send.tap();
  await expect(field('متن پیام')).not.toBeEditable();
  // With force the tap skips Playwright's checks and is carried out on the locked field too. The
  // key pressed next must leave no trace in the text.
  await field('متن پیام').tap({ force: true });
  await page.keyboard.type('!');
  await expect(field('متن پیام')).toHaveValue('گواهینامه‌ام نرسیده است.');
  arrive();
  await expect(page.getByText(/درخواست شما ثبت شد/)).toBeVisible();
  await expect(send).toBeHidden();
});

test('one press leads back from the common questions, however much was searched', async ({
  page,
}) => {
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => appNavigation.navigate('CommonQuestions'));
  await page.getByRole('button', { name: 'اشتراک چه آموزش‌هایی را باز می‌کند؟' }).tap();
  // The answers are drawn in frames of their own, where a plain search of the page does not look.
  const answer = page.frameLocator('iframe').first();
  await expect(answer.getByText(/همه آموزش‌های منتشرشده/)).toBeVisible();
  await page.getByRole('textbox').last().fill('گواهی');
  await expect(answer.getByText(/قبولی در آزمون پایانی/)).toBeVisible();
  // A single step back must pass both the opened question and the search, so neither may have
  // added a step of its own to the history.
  await page.evaluate(() => history.back());
  // Going back takes effect a little later, so the route is asked for until it is Home.
  await expect.poll(() => page.evaluate(() => appNavigation.getCurrentRoute()?.name)).toBe('Home');
});
