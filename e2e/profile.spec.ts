import type { Locator, Page } from '@playwright/test';
import type { ScreenKey } from '#/core/navigation/ScreenKeys';
import { expect, test } from './fixtures';
import { signIn } from './signIn';

/** His number waits for its code. */
const REZA = 3;
const UNKNOWN_FAILURE = 'مشکلی پیش آمد. لطفاً دوباره تلاش کنید.';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const codeField = (page: Page) => page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' });

test.slow();

async function openAs(page: Page, userId?: number) {
  if (userId) await signIn(page, userId);
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
}

/** Goes to a page as a banner's link would. */
const goTo = (page: Page, name: ScreenKey) =>
  page.evaluate((name) => appNavigation.navigate({ name } as never), name);

async function changePassword(page: Page, current: string) {
  await field(page, 'رمز عبور فعلی').fill(current);
  await field(page, 'رمز عبور جدید').fill('taze1404');
  await field(page, 'تکرار رمز عبور جدید').fill('taze1404');
  await button(page, 'تغییر رمز عبور').last().click();
}

test('one changes what is theirs, signs out, and leaves nothing to the next', async ({
  page,
  server,
}) => {
  await openAs(page, REZA);
  await tab(page, 'پروفایل').click();
  await expect(page.getByText('رضا کریمی (۰۹۱۲۰۰۰۰۰۰۲)')).toBeVisible();
  await button(page, 'اطلاعات کاربری').click();

  await field(page, 'شماره موبایل').fill('09121112233');
  await button(page, 'تأیید').first().click();
  await expect(codeField(page)).toBeFocused();
  await codeField(page).fill('11111');
  await expect(page.getByText('کد وارد شده درست نیست.')).toBeVisible();
  await codeField(page).fill('12345');
  await expect(page.getByText('شماره موبایل با موفقیت تایید شد.')).toBeVisible();
  await expect(button(page, 'تأیید شده')).toBeVisible();

  await button(page, 'تغییر رمز عبور').click();
  await changePassword(page, 'wrong');
  await expect(page.getByText('رمز عبور فعلی درست نیست.')).toBeVisible();
  await changePassword(page, 'Sorvenda1');
  await expect(page.getByText('رمز عبور تغییر کرد.')).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(globalThis.deviceLog))).not.toContain('taze1404');

  await tab(page, 'موضوعات موردعلاقه').click();
  await button(page, 'افزودن موضوع موردعلاقه').click();
  const topic = button(page, 'عکاسی');
  const icon = { x: 16, y: 16 };
  await topic.click({ position: icon });
  await expect(topic).toHaveAttribute('aria-pressed', 'true');
  await expect(topic).toBeEnabled();
  await topic.click();
  await expect(page.getByText('هنوز موضوع موردعلاقه‌ای انتخاب نکرده‌اید.')).toBeVisible();
  await button(page, 'بازگردانی').click();
  await expect(topic).toHaveAttribute('aria-pressed', 'true');
  const storedInterests = async () =>
    (await server.requests())
      .filter(({ method }) => method === 'PATCH')
      .map(({ body }) => (body as { interests?: number[] }).interests);
  await expect.poll(storedInterests).toEqual([[], undefined, undefined, [10], [], [10]]);

  await page.goBack();
  await button(page, 'خروج از حساب کاربری').click();
  await button(page, 'خروج').click();
  await expect(tab(page, 'خانه')).toHaveAttribute('aria-selected', 'true');
  const before = (await server.requests()).length;

  await tab(page, 'پروفایل').click();
  await field(page, 'شماره موبایل').fill('09121234567');
  await button(page, 'تأیید و دریافت کد').click();
  await codeField(page).fill('12345');
  await tab(page, 'پروفایل').click();
  await expect(page.getByText(/سارا احمدی/)).toBeVisible();
  for (const name of ['اطلاعات کاربری', 'سفارش‌ها', 'کیف پول من'] as const) {
    await button(page, name).click();
    await expect(page.getByText('رضا')).toHaveCount(0);
    await page.goBack();
  }
  const later = JSON.stringify((await server.requests()).slice(before));
  expect(later).not.toMatch(/demo-token-3|09121112233|رضا|reza@/);
});

test('what the platform refuses or never hears stays in the form, and is told', async ({
  page,
  context,
  server,
}) => {
  await openAs(page, REZA);
  await goTo(page, 'AccountInfo');
  const mobile = field(page, 'شماره موبایل');
  await mobile.fill('09121112233');
  const refusal = { method: 'PATCH', path: 'v1/user/profile', body: { status: false } };
  await server.reply({ ...refusal, times: 1 });
  await button(page, 'تأیید').first().click();
  await expect(page.getByText(UNKNOWN_FAILURE)).toBeVisible();
  await expect(mobile).toHaveValue('09121112233');
  expect((await server.requests()).map(({ path }) => path)).not.toContain(
    'v1/user/profile/confirmation/request',
  );

  await tab(page, 'موضوعات موردعلاقه').click();
  await button(page, 'افزودن موضوع موردعلاقه').click();
  await server.reply({ ...refusal, times: 1 });
  await button(page, 'عکاسی').click();
  await expect(button(page, 'عکاسی')).toBeEnabled();
  await expect(button(page, 'عکاسی')).toHaveAttribute('aria-pressed', 'false');
  await expect(page.getByText(/اضافه شد/)).toHaveCount(0);

  await goTo(page, 'PersonalInfo');
  const name = field(page, 'نام');
  await expect(name).toHaveValue('رضا');
  await name.fill('ر');
  await button(page, 'ذخیره تغییرات').click();
  await expect(page.getByText(/از بیش از ۳ حروف فارسی/)).toBeVisible();
  await name.fill('رضای نو');
  await context.setOffline(true);
  await button(page, 'ذخیره تغییرات').click();
  await expect(page.getByText(/در برقراری ارتباط با سرور/).first()).toBeVisible();
  await expect(name).toHaveValue('رضای نو');
  await context.setOffline(false);
  await button(page, 'ذخیره تغییرات').click();
  await expect(page.getByText('اطلاعات با موفقیت تغییر کرد.')).toBeVisible();
  await expect(button(page, 'ذخیره تغییرات')).toBeHidden();
  await tab(page, 'مشخصات فردی').click();
  await expect(name).toHaveValue('رضای نو');
});

test('a profile that does not come can be asked for again, and is never edited without', async ({
  page,
  server,
}) => {
  const message = 'حساب شما در دست بررسی است.';
  await openAs(page, REZA);
  await server.reply({ path: 'v1/user/profile', body: { status: false, message }, times: 1 });
  await goTo(page, 'PersonalInfo');
  await expect(page.getByText(message)).toBeVisible();
  await expect(field(page, 'نام')).toHaveCount(0);

  await page.getByText('تلاش دوباره').click();
  await expect(field(page, 'نام')).toHaveValue('رضا');
});

test('a sheet gives way to the next page, and is back with what was typed into it', async ({
  page,
}) => {
  await openAs(page, REZA);
  await goTo(page, 'AccountInfo');
  await button(page, 'تغییر رمز عبور').click();
  const password = field(page, 'رمز عبور فعلی');
  await password.fill('secret1');

  await goTo(page, 'ContactUs');
  await expect(password).toBeHidden();
  await page.getByText('ارسال پیام').click();
  await expect(button(page, 'ارسال پیام')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(password).toBeInViewport();
  await expect(password).toHaveValue('secret1');
  await page.keyboard.press('Escape');
  await expect(password).toHaveCount(0);
});

test('of two studies in one field only the chosen one is changed or removed', async ({
  page,
  server,
}) => {
  await openAs(page, 1);
  await goTo(page, 'Education');
  const more = button(page, 'گزینه‌ها');
  const storedNames = async () =>
    (await server.requests())
      .filter(({ method }) => method === 'PATCH')
      .map(({ body }) => (body as { education: { name: string }[] }).education.map((e) => e.name));

  const rename = async (study: Locator, name: string) => {
    await study.click();
    await button(page, 'ویرایش تحصیلات').click();
    await field(page, 'نام مؤسسه یا دانشگاه').fill(name);
    await button(page, 'تأیید و ذخیره').click();
    await expect(page.getByText(name)).toBeVisible();
  };
  await rename(more.last(), 'دانشگاه تبریز');
  await rename(more.first(), 'دانشگاه شیراز');

  await more.first().click();
  await button(page, 'حذف تحصیلات').click();
  await expect(more).toHaveCount(1);
  expect(await storedNames()).toEqual([
    ['دانشگاه تهران', 'دانشگاه تبریز'],
    ['دانشگاه شیراز', 'دانشگاه تبریز'],
    ['دانشگاه تبریز'],
  ]);
});

test('whoever is signed out is asked to sign in, and may go back', async ({ page }) => {
  await openAs(page);
  for (const name of ['AccountInfo', 'Education', 'OrdersHistory', 'WalletCharge'] as const) {
    await goTo(page, name);
    await expect(button(page, 'تأیید و دریافت کد')).toBeVisible();
    await page.goBack();
    await expect(tab(page, 'خانه')).toBeVisible();
  }
});

test('a page whose session has ended closes for whoever signs in next', async ({
  page,
  server,
}) => {
  await openAs(page, 1);
  await goTo(page, 'AccountInfo');
  await tab(page, 'موضوعات موردعلاقه').click();
  await button(page, 'جستجوی موضوع موردعلاقه...').click();
  await server.reply({ method: 'PATCH', path: 'v1/user/profile', status: 401, times: 1 });
  await page.getByRole('checkbox', { name: 'عکاسی' }).click();

  await field(page, 'شماره موبایل').fill('09120000002');
  await button(page, 'تأیید و دریافت کد').click();
  await codeField(page).fill('12345');
  await expect(tab(page, 'خانه')).toBeVisible();
  await goTo(page, 'AccountInfo');
  await expect(field(page, 'نام')).toHaveValue('رضا');
  await tab(page, 'موضوعات موردعلاقه').click();
  await expect(page.getByText('هنوز موضوع موردعلاقه‌ای انتخاب نکرده‌اید.')).toBeVisible();
});

test('who signs in again after a save that ended the session finds what they had typed', async ({
  page,
  server,
}) => {
  await openAs(page, REZA);
  for (const [screen, name, text, save] of [
    ['AccountInfo', 'ایمیل', 'karimi@example.com', 'تأیید'],
    ['PersonalInfo', 'نام', 'رضایی', 'ذخیره تغییرات'],
  ] as const) {
    await goTo(page, screen);
    await field(page, name).last().fill(text);
    await server.reply({ method: 'PATCH', path: 'v1/user/profile', status: 401, times: 1 });
    await button(page, save).last().click();
    await button(page, 'تأیید و دریافت کد').waitFor();
    await field(page, 'شماره موبایل').last().fill('09120000002');
    await button(page, 'تأیید و دریافت کد').click();
    await codeField(page).fill('12345');
    await expect(button(page, 'تأیید و دریافت کد')).toBeHidden();
    await expect(field(page, name).last()).toHaveValue(text);
  }
});
