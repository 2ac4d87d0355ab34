/*
 * Signs in from the login page by SMS code, Google and LinkedIn against a demo server. A test can
 * change, delay or limit the server's replies, which must happen before the step that sends the
 * request. askForCode leaves the focus in the code field, so typing on the keyboard goes there
 * without a further press, and a complete code is sent without a button. Afterwards bodiesOf reads
 * what the server received, which reveals a code sent twice or for the wrong number even where the
 * screen looks right.
 */
import type { Page } from '@playwright/test';
import { expectSignedIn } from './expectSignedIn';
import { type DemoServer, expect, test } from './fixtures';
import { pressTwice } from './pressTwice';

/**
 * The form in which the number must reach the platform. Tests also type it in Persian digits or
 * with spaces and still expect this.
 */
const SARA = '09121234567';
/** Signed in on more devices than anybody may be. */
const MINA = '09120000003';

/**
 * The exact match matters for short names, which would otherwise also be found inside longer ones.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const phoneField = (page: Page) => page.getByLabel('شماره موبایل');
const codeField = (page: Page) => page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' });

/**
 * Hands the app the whole message as a window event, so the app has to find the code in the text
 * itself.
 */
const receiveSms = (page: Page, code: string) =>
  page.evaluate(
    (detail) => dispatchEvent(new CustomEvent('sms', { detail })),
    `کد ورود به سوروندا: ${code}\nFA+9qCX9VSu`,
  );

/**
 * Needs the number form on screen. It returns when the code field has the focus, which takes a
 * successful reply, so tests that act before the reply do these steps by hand.
 */
async function askForCode(page: Page, mobile: string) {
  await phoneField(page).fill(mobile);
  await button(page, 'تأیید و دریافت کد').click();
  await expect(codeField(page)).toBeFocused();
}

/**
 * Compares the full path, so requests to v1/auth/otp/validate are not counted under v1/auth/otp.
 */
const bodiesOf = async (server: DemoServer, path: string) =>
  (await server.requests()).filter((request) => request.path === path).map(({ body }) => body);

test('a mobile number and its code sign in, typed on a Persian keyboard', async ({
  page,
  server,
}) => {
  await page.goto('/login');
  await askForCode(page, '۰۹۱۲۱۲۳۴۵۶۷');
  // The empty cells let a long press through to it, as to paste.
  await codeField(page).click({ trial: true });
  await page.keyboard.type('۱۲۳۴۵');
  await expectSignedIn(page);
  // toEqual on the whole list also proves that a single request went out, with the Persian digits
  // turned into ASCII ones.
  expect(await bodiesOf(server, 'v1/auth/otp')).toEqual([
    {
      mobile: SARA,
      digits: 5,
      platform: 'application',
      source: 'sorvenda',
      recaptcha_token: '',
    },
  ]);
});

test('what was typed on a touch screen leaves no box round the next button', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'پروفایل' }).tap();
  await phoneField(page).tap();
  await page.keyboard.type(SARA);
  await button(page, 'تأیید و دریافت کد').tap();
  await expect(codeField(page)).toBeFocused();
  await page.keyboard.type('12345');
  await expect(codeField(page)).toBeHidden();
  // Something must hold the focus first, or the next check would pass for want of a focused
  // element. Browsers may show a focus ring after typing even if the last press was a tap.
  await expect(page.locator(':focus')).toHaveCount(1);
  await expect(page.locator(':focus-visible')).toHaveCount(0);
});

test('a wrong code is sent once, and again only after a change', async ({ page, server }) => {
  await page.goto('/login');
  await askForCode(page, SARA);
  await page.keyboard.type('12399');
  await expect(page.getByText('کد وارد شده درست نیست.')).toBeVisible();
  await expect(button(page, 'ورود به سوروندا')).toBeDisabled();
  // Coming back to the field and leaving it must not send the same code again.
  await codeField(page).focus();
  await codeField(page).blur();
  // The device log has to tell of the failure without giving away the code that was typed.
  const reports = await page.evaluate(() => JSON.stringify(globalThis.deviceLog));
  expect(reports).toContain('Verify code Failed');
  expect(reports).not.toContain('12399');

  await codeField(page).fill('12345');
  await expectSignedIn(page);
  // One for the wrong code and one for the right one; a repeat on blur would make three.
  expect(await bodiesOf(server, 'v1/auth/otp/validate')).toHaveLength(2);
});

test('a code that is corrected while the wrong one is being checked is sent, too', async ({
  page,
  server,
}) => {
  await page.goto('/login');
  // Holds the first check for two seconds, so the correction is made while it is still running.
  await server.reply({ path: 'v1/auth/otp/validate', delay: 2000, times: 1 });
  await askForCode(page, ' 0912 123 4567');
  await page.keyboard.type('12399');
  await codeField(page).fill('12345');
  await expectSignedIn(page);
  const sent = await bodiesOf(server, 'v1/auth/otp/validate');
  // toMatchObject lets a body hold further fields, but the list must have this length and order,
  // so a third request would fail.
  expect(sent).toMatchObject([
    { username: SARA, code: '12399' },
    { username: SARA, code: '12345' },
  ]);
});

test('a code that arrives by SMS signs in by itself', async ({ page, server }) => {
  await page.goto('/login');
  await askForCode(page, SARA);
  await receiveSms(page, '12345');
  await expectSignedIn(page);
  expect(await bodiesOf(server, 'v1/auth/otp/validate')).toHaveLength(1);
});

test('a code that arrives before the platform tells that it was sent signs in, too', async ({
  page,
  server,
}) => {
  await server.reply({ path: 'v1/auth/otp', delay: 1500, times: 1 });
  await page.goto('/login');
  // askForCode would wait for the code field and so for the delayed reply. The message has to
  // arrive before that.
  await phoneField(page).fill(SARA);
  await button(page, 'تأیید و دریافت کد').click();
  await receiveSms(page, '12345');
  await expectSignedIn(page);
  expect(await bodiesOf(server, 'v1/auth/otp/validate')).toHaveLength(1);
});

test('a code that came for a mistyped number is not tried with the right one', async ({
  page,
  server,
}) => {
  // The reply fails after a second, and in that second the message for the first number arrives.
  // times: 1 leaves the next request to the normal answer.
  await server.reply({ path: 'v1/auth/otp', delay: 1000, status: 503, times: 1 });
  await page.goto('/login');
  await phoneField(page).fill(MINA);
  await button(page, 'تأیید و دریافت کد').click();
  await receiveSms(page, '12399');
  // The failure must be on screen before the second number is tried, or the two requests would
  // overlap.
  await expect(page.getByText('مشکلی پیش آمد')).toBeVisible();
  await askForCode(page, SARA);
  await expect(codeField(page)).toHaveValue('');
  expect(await bodiesOf(server, 'v1/auth/otp/validate')).toEqual([]);
});

test('a number that has a running code goes on with that', async ({ page }) => {
  await page.goto('/login');
  await askForCode(page, SARA);
  await button(page, 'ویرایش').click();
  // The number is not typed again, so it has to have stayed in the field.
  await button(page, 'تأیید و دریافت کد').click();
  await codeField(page).fill('12345');
  await expectSignedIn(page);
});

test('another code can be had when the time is up, and back leads to the number', async ({
  page,
  server,
}) => {
  // With one second left the button for another code comes almost at once. The second request gets
  // the usual reply and its longer time.
  const sentCode = { data: { mobile: SARA, remain_time: 1 } };
  await server.reply({ path: 'v1/auth/otp', body: sentCode, times: 1 });
  await page.goto('/login');
  await askForCode(page, SARA);
  await expect(page.getByText('۰:۰۱ مانده')).toBeVisible();
  await button(page, 'ارسال دوباره کد').click();
  // The dot stands for the last digit, as the clock may already have moved on: 1:59 and 1:52 both
  // match.
  await expect(page.getByText(/۱:۵. مانده/)).toBeVisible();
  await page.goBack();
  await expect(phoneField(page)).toHaveValue(SARA);
});

test('another code is for the number that the platform names with it', async ({ page, server }) => {
  // This reply names no number, so the typed one stands until the second reply names another.
  await server.reply({ path: 'v1/auth/otp', body: { data: { remain_time: 1 } }, times: 1 });
  await page.goto('/login');
  await askForCode(page, SARA);
  const sentCode = { data: { mobile: '09120000002', remain_time: 90 } };
  await server.reply({ path: 'v1/auth/otp', body: sentCode, times: 1 });
  await button(page, 'ارسال دوباره کد').click();
  await expect(page.getByText('۰۹۱۲۰۰۰۰۰۰۲')).toBeVisible();
  // Typed without a press on the field, so the focus has to be there after the second code was
  // asked for, too.
  await page.keyboard.type('12345');
  await expectSignedIn(page);
  expect(await bodiesOf(server, 'v1/auth/otp/validate')).toMatchObject([
    { username: '09120000002' },
  ]);
});

test('another code may arrive before the platform tells that it was sent', async ({
  page,
  server,
}) => {
  await server.reply({ path: 'v1/auth/otp', body: { data: { remain_time: 1 } }, times: 1 });
  await page.goto('/login');
  await askForCode(page, SARA);
  await page.keyboard.type('12399');
  // Held for 30 seconds, so the sign-in must come from the message and not from this reply.
  await server.reply({ path: 'v1/auth/otp', delay: 30_000 });
  await button(page, 'ارسال دوباره کد').click();
  await receiveSms(page, '12345');
  await expectSignedIn(page);
  expect(await bodiesOf(server, 'v1/auth/otp/validate')).toMatchObject([
    { username: SARA, code: '12399' },
    { username: SARA, code: '12345' },
  ]);
});

test('a code that did not reach the platform is sent again as it is', async ({ page, context }) => {
  await page.goto('/login');
  await askForCode(page, SARA);
  // Cut off after the code was asked for, so just the check fails to get through.
  await context.setOffline(true);
  await page.keyboard.type('12345');
  await expect(page.getByRole('alert').first()).toBeVisible();
  await context.setOffline(false);
  // The same code may go out again here, whereas one that the platform has refused leaves this
  // button disabled.
  await button(page, 'ورود به سوروندا').click();
  await expectSignedIn(page);
});

test('a double press opens a page, and does nothing on it', async ({ page }) => {
  await page.goto('/login');
  const password = page.getByLabel('رمز عبور', { exact: true });
  // On the next page the way back to this one stands in the same place.
  await pressTwice(button(page, 'ورود با رمز عبور'));
  await expect(password).toBeVisible();
  // A second press that reached the number page would open the password page again, so that one is
  // expected to be hidden.
  await pressTwice(button(page, 'ورود با کد پیامکی'));
  await expect(phoneField(page)).toBeVisible();
  await expect(password).toBeHidden();
});

test('a reply that brings no token signs nobody in', async ({ page, server }) => {
  // Says status true but holds no token, so the app must go by the token. The typed code has to
  // stay for another try.
  await server.reply({ path: 'v1/auth/otp/validate', body: { status: true, data: {} } });
  await page.goto('/login');
  await askForCode(page, SARA);
  await page.keyboard.type('12345');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(codeField(page)).toHaveValue('12345');
});

test('protected calls carry a captcha’s proof once the platform wants one', async ({
  page,
  server,
}) => {
  const captcha = { data: { captcha: true } };
  await server.reply({ path: 'v1/settings/global/captcha', body: captcha, delay: 500 });
  await page.goto('/login');
  // The setting comes half a second late. The code is asked for after it has arrived, as the
  // request would otherwise carry no proof.
  await page.waitForResponse(/captcha/);
  await askForCode(page, SARA);
  expect(await bodiesOf(server, 'v1/auth/otp')).toMatchObject([
    { recaptcha_token: 'demo-captcha-token' },
  ]);
});

test('a Google account signs in', async ({ page }) => {
  await page.goto('/login');
  await button(page, 'ورود با گوگل').click();
  await expectSignedIn(page);
});

test('a LinkedIn account signs in, and a change of mind leads back', async ({ page }) => {
  await page.goto('/login');
  // A frame locator is resolved at each use, so it can be made before a frame exists and serves
  // both openings.
  const linkedin = page.frameLocator('iframe');
  const openLinkedin = async () => {
    await button(page, 'ورود با لینکدین').click();
    // What lies in a frame can't be hit while the frame slides in.
    await expect.poll(async () => (await page.getByRole('dialog').boundingBox())?.y).toBe(0);
  };
  await openLinkedin();
  await linkedin.getByText('انصراف').click();
  // The first frame has to be gone before the second comes, since two would make the locator
  // ambiguous.
  await expect(page.locator('iframe')).toHaveCount(0);
  await openLinkedin();
  await linkedin.getByText('رضا کریمی').click();
  await expectSignedIn(page);
});

test.describe('on too many devices', () => {
  test.beforeEach(async ({ page }) => {
    await page.goto('/login');
    await askForCode(page, MINA);
    await page.keyboard.type('12345');
    await expect(page.getByText('محدودیت دستگاه‌های فعال')).toBeVisible();
  });

  test('signing out of as many as needed signs in here', async ({ page, server }) => {
    const confirm = button(page, 'تأیید و ورود');
    // The same code arrives again while the list of devices is open. It must not be checked a
    // second time, which the count at the end shows.
    await receiveSms(page, '12345');
    await button(page, 'خروج').first().click();
    await expect(button(page, 'خارج شد')).toHaveCount(1);
    await expect(confirm).toBeDisabled();
    // A device that was signed out has another label, so first() now finds the next one. Two must
    // go before the confirm button is enabled, and its click waits for that.
    await button(page, 'خروج').first().click();
    await confirm.click();
    await expectSignedIn(page);
    expect(await bodiesOf(server, 'v1/auth/otp/validate')).toHaveLength(1);
  });

  test('the back button gives up', async ({ page }) => {
    await page.goBack();
    await expect(phoneField(page)).toBeVisible();
    await expect(page.getByText('محدودیت دستگاه‌های فعال')).toBeHidden();
  });
});
