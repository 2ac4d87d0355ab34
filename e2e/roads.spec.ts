import type { Page } from '@playwright/test';
import { cutConnection } from './cutConnection';
import { expectGone } from './expectGone';
import { expect as plainExpect, test } from './fixtures';
import { openEditor } from './openEditor';
import { signIn } from './signIn';

// Long ways, on machines that may be busy: what counts is that each step comes.
test.describe.configure({ timeout: 180_000 });
const expect = plainExpect.configure({ timeout: 30_000 });

/** Whoever is new: nothing is bought, written or watched yet. */
const NEWCOMER = '09120000001';

const EXCEL = 'اکسل کاربردی برای محیط کار';
const COURSE = 'یادگیری ماشین با پایتون؛ از داده خام تا مدل کارآمد';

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
  await expect(page.getByRole('textbox', { name: 'کد تأیید را وارد کنید' }).last()).toBeFocused();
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
  await page.getByRole('searchbox').fill('اکسل');
  await page.getByRole('searchbox').press('Enter');
  await page.getByRole('link', { name: EXCEL }).tap();
  await button(page, 'افزودن به سبد خرید').tap();
  await button(page, 'پرداخت و شروع').tap();
  await expect(text(page, '1,203,000')).toBeVisible();
  await page.goBack();
  await button(page, 'پرداخت و شروع').tap();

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
  await expect(text(app, '۱٬۲۰۳٬۰۰۰ تومان')).toBeVisible();
  await button(app, 'پرداخت').tap();

  await expect(text(app, 'پرداخت شما با موفقیت انجام شد.')).toBeVisible();
  await button(app, 'شروع یادگیری').first().tap();
  await button(app, 'پخش').tap();
  await expectPlaying(app);

  await button(app, 'بازگشت').tap();
  await button(app, 'بازگشت').tap();
  await expect(tab(app, 'سبد خرید')).not.toContainText(/\d/);
  await tab(app, 'آموزش‌های من').tap();
  await expect(text(app, EXCEL)).toBeVisible();

  // The app that was left for the bank has to find out by itself.
  await tab(page, 'خانه').tap();
  const title = page.getByText('اکسل کاربردی', { exact: true });
  const card = page.getByRole('link').filter({ has: title });
  await expect(card.filter({ visible: true })).toContainText('شروع یادگیری');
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
    const failure = /مشکلی رخ داده است/;
    await expect(text(page, failure).last()).toBeVisible();
    await context.setOffline(false);
    await expectGone(page, failure);
    await button(page, name).tap();
  };

  await signIn(page);
  await page.goto('/');
  await tab(page, 'آموزش‌های من').tap();
  await page.getByRole('link', { name: EXCEL }).tap();
  await button(page, 'پخش').tap();
  await expectPlaying(page);
  await tab(page, 'یادداشت‌های من').tap();
  await openEditor(button(page, 'افزودن یادداشت'));
  await writingArea.tap();
  await page.keyboard.type('هر ستون یک نوع داده');
  await sendTwice('ذخیره یادداشت');
  await expect(text(page, 'هر ستون یک نوع داده')).toBeVisible();

  await tab(page, 'پرسش و پاسخ').tap();
  await openEditor(button(page, 'افزودن پرسش'));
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

  await button(page, 'بازگشت').tap();
  await button(page, 'گواهینامه').tap();
  await button(page, 'مشاهده گواهینامه').tap();
  const certificate = page.getByRole('link', { name: EXCEL });
  await expect(certificate.filter({ visible: true })).toContainText('مشاهده گواهینامه');
});

test('from a subscription bought signed out to a course that it opens, by way of a closed bank page', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await text(page, 'اینجا کلیک کنید').tap();
  await button(page, 'یک‌ساله').tap();
  await button(page, 'فعال‌سازی اشتراک یک‌ساله').tap();
  await signInAs(page, NEWCOMER);

  // A slow reply, and then the wrong card at hand.
  await server.reply({ path: 'v1/subscription/purchase', delay: 1000, times: 1 });
  await button(page, 'تأیید و پرداخت').tap();
  const bank = await page.waitForEvent('popup');
  await expect(text(bank, '۱٬۹۴۴٬۰۰۰ تومان')).toBeVisible();
  await bank.close();
  await button(page, 'فعال‌سازی اشتراک یک‌ساله').tap();
  const opened = page.waitForEvent('popup');
  await button(page, 'تأیید و پرداخت').tap();
  const app = await opened;
  await button(app, 'پرداخت').tap();
  await expect(text(app, 'اشتراک یک‌ساله سوروندا برای شما فعال شد')).toBeVisible();

  await button(app, 'جستجو و شروع یادگیری').tap();
  await expect(text(app, 'محبوب‌ترین آموزش‌ها')).toBeVisible();
  await expect(text(app, 'اینجا کلیک کنید')).toBeHidden();
  await app.getByRole('link', { name: 'انگلیسی از پایه' }).tap();
  await button(app, 'پخش').tap();
  await expectPlaying(app);
  await button(app, 'بازگشت').tap();
  await expect(button(app, /^انگلیسی از پایه.*ادامه یادگیری/)).toBeVisible();
});

test('from a download through a flight to a deleted file, with a network that goes too early', async ({
  page,
  context,
  server,
}) => {
  await signIn(page);
  await page.goto('/');
  await tab(page, 'آموزش‌های من').tap();
  await page.getByRole('link', { name: /یادگیری ماشین/ }).tap();
  await button(page, 'دانلود شناخت داده').tap();
  await expect(button(page, 'درس دانلودشده شناخت داده')).toBeVisible();
  await server.reply({ path: 'files/lesson-720.mp4', breakOff: true });
  await button(page, 'دانلود پاک‌سازی').tap();
  await expect(text(page, /درس «پاک‌سازی» دانلود نشد/)).toBeVisible();
  await cutConnection(context);

  await button(page, 'بازگشت').tap();
  await tab(page, 'دانلودهای من').tap();
  await expect(text(page, /1 ویدیو/)).toBeVisible();
  await text(page, COURSE).tap();
  await button(page, /^شناخت داده/).tap();
  await expectPlaying(page);

  await button(page, 'بازگشت').tap();
  await button(page, 'حذف از دانلودها شناخت داده').tap();
  await expect(text(page, 'هنوز آموزشی دانلود نکرده‌اید.')).toBeVisible();
});
