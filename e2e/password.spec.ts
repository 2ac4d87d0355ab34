/*
 * Signs in with a password and recovers a forgotten one, by mail or by a code. Each test starts on
 * the password form, one press away from the login page. Locators are built anew at each use, so
 * the same helper serves the form and the recovery screen, whichever is showing.
 */
import type { Page } from '@playwright/test';
import { expectSignedIn } from './expectSignedIn';
import { expect, test } from './fixtures';

const SARA = { mobile: '09121234567', email: 'sara@example.com', password: 'Sorvenda1' };
/** Signed in on more devices than anybody may be. */
const MINA = { email: 'mina@example.com', password: 'Sorvenda1' };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * A screen opened earlier may leave a field of this name in the page. Several matches would make
 * an action fail, so the last is taken.
 */
const nameField = (page: Page) =>
  page.getByRole('textbox', { name: 'شماره موبایل یا ایمیل' }).last();
const passwordField = (page: Page) => page.getByRole('textbox', { name: 'رمز عبور' });
const codeField = (page: Page) => page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' });

async function signIn(page: Page, name: string, password: string) {
  await nameField(page).fill(name);
  await passwordField(page).fill(password);
  await button(page, 'ورود').click();
}

async function askForRecovery(page: Page, name: string) {
  await button(page, 'رمز عبور را فراموش کرده‌ام').click();
  await expect(page.getByRole('heading', { name: 'بازیابی رمز عبور' })).toBeVisible();
  await nameField(page).fill(name);
  await button(page, 'تأیید').click();
}

test.beforeEach(async ({ page }) => {
  await page.goto('/login');
  await button(page, 'ورود با رمز عبور').click();
});

test('a password signs in; a wrong one is told, and never reported', async ({ page, server }) => {
  await nameField(page).fill('+۹۸ ۹۱۲ ۱۲۳ ۴۵۶۷');
  await nameField(page).press('Enter');
  await expect(passwordField(page)).toBeFocused();
  // keyboard.type writes to whatever has the focus, which Enter has just moved to the password.
  // The newline at the end submits the form.
  await page.keyboard.type('Sorvenda2\n');
  await expect(page.getByText('نام کاربری یا رمز عبور درست نیست.')).toBeVisible();
  await expect(passwordField(page)).toHaveValue('Sorvenda2');
  const reports = await page.evaluate(() => JSON.stringify(globalThis.deviceLog));
  // Shows that the log does hold entries of this screen; an empty one would pass the next check
  // for nothing.
  expect(reports).toContain('Login With User/Pass Screen');
  expect(reports).not.toContain('Sorvenda2');

  await passwordField(page).fill(SARA.password);
  await expect(page.getByRole('alert')).toBeHidden();
  await passwordField(page).press('Enter');
  await expectSignedIn(page);
  // The wrong password went to the same path, so the latest request is the one to look at. The
  // number typed with +98, spaces and Persian digits has to arrive as 09121234567.
  const { body } = (await server.requests()).findLast(({ path }) => path === 'v1/auth/basic') ?? {};
  expect(body).toEqual({
    username: SARA.mobile,
    password: SARA.password,
    device_name: 'Mobile - Android 13 - Application',
    recaptcha_token: '',
  });
});

test('the form says what is missing, and refuses a Persian keyboard', async ({ page }) => {
  await nameField(page).fill('8');
  await expect(page.getByText('شماره موبایل باید با ۰۹ یا ۹ شروع شود.')).toBeVisible();
  // Typed key by key, so that the two Persian characters are refused as they come and abc stays.
  await passwordField(page).pressSequentially('abcس۱');
  await expect(passwordField(page)).toHaveValue('abc');
  await expect(page.getByText('زبان صفحه‌کلید را به انگلیسی تغییر دهید.')).toBeVisible();
  // Seven characters are one too few, which is said when the field loses the focus.
  await passwordField(page).fill('abcdefg');
  await passwordField(page).blur();
  await expect(page.getByText('رمز عبور باید حداقل ۸ کاراکتر باشد.')).toBeVisible();
  await expect(button(page, 'ورود')).toBeDisabled();
});

test('over the limit on devices, a code shows them, and back leads to the first page', async ({
  page,
}) => {
  await signIn(page, MINA.email, MINA.password);
  await expect(page.getByText(`کد به ایمیل ${MINA.email} ارسال شد.`)).toBeVisible();
  await codeField(page).fill('12345');
  await expect(page.getByText('محدودیت دستگاه‌های فعال')).toBeVisible();
  await page.goBack();
  // The password form's label begins with the same words, so only an exact match proves the first
  // page.
  await expect(page.getByLabel('شماره موبایل', { exact: true })).toBeVisible();
});

test('a forgotten password is recovered by mail', async ({ page }) => {
  await nameField(page).fill(SARA.email);
  await askForRecovery(page, 'nobody@example.com');
  await expect(page.getByText('هیچ حساب کاربری با این ایمیل یافت نشد.')).toBeVisible();

  // The space at the end stays in the field, as the edit further down shows, but the address in
  // the message is without it.
  await nameField(page).fill(`${SARA.email} `);
  await button(page, 'تأیید').click();
  await expect(page.getByText(/لینک بازیابی به sara@example.com/)).toBeVisible();
  await button(page, 'ایمیل را دریافت نکردید؟ ارسال دوباره').click();
  await expect(page.getByText('لینک بازیابی فرستاده شد.')).toBeVisible();

  await button(page, 'ویرایش ایمیل').click();
  await expect(nameField(page)).toHaveValue(`${SARA.email} `);
  await page.goBack();
  await expect(nameField(page)).toHaveValue('');
});

test('a forgotten password is recovered by a code that signs in', async ({ page, server }) => {
  // Only the first request fails, so pressing the same button again has to go through.
  await server.reply({ path: 'v1/auth/password/forgot', status: 500, times: 1 });
  await askForRecovery(page, SARA.mobile);
  await expect(page.getByRole('alert')).toBeVisible();
  await button(page, 'تأیید').click();
  await codeField(page).fill('12345');
  await expectSignedIn(page);
});
