import type { Page } from '@playwright/test';
import { expect as patientExpect, test } from './fixtures';
import { signIn } from './signIn';

// Long ways, on machines that may be busy: what counts is that each step comes.
test.describe.configure({ timeout: 180_000 });
const expect = patientExpect.configure({ timeout: 30_000 });

/** Whoever is new: nothing is bought, written or watched yet. */
const NEWCOMER = '09120000001';

const button = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', typeof name === 'string' ? { name, exact: true } : { name })
    .filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).filter({ visible: true });
const text = (page: Page, words: string | RegExp) =>
  page.getByText(words).filter({ visible: true });

async function signInAs(page: Page, mobile: string) {
  await page.getByLabel('شماره موبایل').fill(mobile);
  await button(page, 'تأیید و دریافت کد').tap();
  await expect(page.getByLabel('کد تأیید را وارد کنید').last()).toBeFocused();
  await page.keyboard.type('12345');
}

/** The film runs: it has come further than its first moment. */
const expectPlaying = (page: Page) =>
  expect
    .poll(() => page.locator('video').evaluate((film: HTMLVideoElement) => film.currentTime))
    .toBeGreaterThan(0.2);

test('from a banner to the first lesson, with a change of mind at the bank', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'بنر 2' }).tap();
  await button(page, 'افزودن به سبد خرید').nth(1).tap();
  await expect(button(page, 'سبد خرید')).toBeVisible();
  await button(page, 'بازگشت').tap();
  await expect(tab(page, 'سبد خرید')).toContainText('1');

  await page.getByRole('search').tap();
  await page.getByRole('searchbox').fill('حسابداری');
  await page.getByRole('searchbox').press('Enter');
  await page.getByRole('link', { name: 'حسابداری مقدماتی؛ ورود به بازار کار' }).tap();
  await button(page, 'افزودن به سبد خرید').tap();
  await button(page, 'پرداخت و شروع').tap();
  await expect(text(page, '2,820,000')).toBeVisible();

  await button(page, 'ورود یا ثبت‌نام').tap();
  await signInAs(page, NEWCOMER);
  await button(page, 'ثبت سفارش').tap();
  const opened = page.waitForEvent('popup');
  await button(page, 'تأیید و پرداخت').tap();
  const bank = await opened;
  await button(bank, 'انصراف').tap();
  // Nothing is lost: the same order is paid at the second try.
  const openedAgain = bank.waitForEvent('popup');
  await button(bank, 'پرداخت مجدد').tap();
  const app = await openedAgain;
  await expect(text(app, '۲٬۸۲۰٬۰۰۰ تومان')).toBeVisible();
  await button(app, 'پرداخت').tap();

  await expect(text(app, 'پرداخت شما با موفقیت انجام شد.')).toBeVisible();
  await button(app, 'شروع یادگیری').first().tap();
  await button(app, 'پخش').tap();
  await expectPlaying(app);

  await button(app, 'آموزش برنامه‌نویسی پایتون از صفر تا اولین پروژه').tap();
  await button(app, /^جزئیات سفارش/).tap();
  await expect(tab(app, 'سبد خرید')).not.toContainText(/\d/);
  await tab(app, 'آموزش‌های من').tap();
  await expect(text(app, 'حسابداری مقدماتی؛ ورود به بازار کار')).toBeVisible();
});

test('from a lesson to the certificate, with a connection that is lost while something is sent', async ({
  page,
  context,
}) => {
  const writingArea = page.frameLocator('iframe').locator('.ql-editor').last();
  const option = (words: string | RegExp) =>
    page.getByRole('radio', { name: words }).filter({ visible: true });
  /** What was sent into the void is still there, and is sent again. */
  const sendTwice = async (name: string) => {
    await context.setOffline(true);
    await button(page, name).tap();
    await expect(text(page, /مشکلی رخ داده است/).last()).toBeVisible();
    await context.setOffline(false);
    await button(page, name).tap();
  };

  await signIn(page);
  await page.goto('/');
  await tab(page, 'آموزش‌های من').tap();
  await page.getByRole('link', { name: 'اکسل کاربردی برای محیط کار' }).tap();
  await button(page, 'پخش').tap();
  await expectPlaying(page);
  await tab(page, 'یادداشت‌های من').tap();
  await button(page, 'افزودن یادداشت').tap();
  await writingArea.tap();
  await page.keyboard.type('هر ستون یک نوع داده');
  await sendTwice('ذخیره یادداشت');
  await expect(text(page, 'هر ستون یک نوع داده')).toBeVisible();

  await tab(page, 'پرسش و پاسخ').tap();
  await button(page, 'افزودن پرسش').tap();
  await page.getByLabel('عنوان پرسش').fill('ستون خالی');
  await writingArea.tap();
  await page.keyboard.type('آن را حذف کنم؟');
  await button(page, 'ارسال پرسش').tap();
  await expect(text(page, 'آن را حذف کنم؟')).toBeVisible();

  await tab(page, 'سرفصل‌ها').tap();
  await button(page, /محتوای تکمیلی/).tap();
  await button(page, 'آزمون پایانی دوره').tap();
  await button(page, 'شروع آزمون').tap();
  await option('جدول محوری').tap();
  await sendTwice('ثبت پاسخ و پرسش بعد');
  for (const answer of [/ثابت نگه می‌دارد/, 'درآمد منهای همه هزینه‌ها', 'نتیجه و پیشنهاد']) {
    await option(answer).tap();
    await button(page, 'ثبت پاسخ و پرسش بعد').tap();
  }
  await button(page, 'دریافت گواهینامه').tap();
  await page.getByRole('checkbox', { name: 'اطلاعات بالا را تأیید می‌کنم.' }).tap();
  await button(page, 'تأیید و صدور گواهینامه').tap();
  await expect(tab(page, 'گواهینامه فارسی')).toBeVisible();
});
