import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { openEditor } from './openEditor';
import { signIn } from './signIn';

const BOARD = 'v1/product/1001/question';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
const writingArea = (page: Page) => page.frameLocator('iframe').locator('.ql-editor');

async function openQuestions(page: Page) {
  await page.goto('/courses/1001');
  await page.getByRole('tab', { name: 'پرسش و پاسخ' }).click();
}

test.beforeEach(({ page }) => signIn(page));

test('a question is asked, removed and asked again', async ({ page }) => {
  await openQuestions(page);
  await openEditor(button(page, 'افزودن پرسش'));
  const send = button(page, 'ارسال پرسش');
  await page.getByLabel('عنوان پرسش').fill('فرق <b> و <strong>');
  await expect(send).toBeDisabled();
  await writingArea(page).click();
  await page.keyboard.type('کدام بهتر است؟');
  await send.click();
  const question = page.getByText('فرق <b> و <strong>');
  await expect(question).toBeVisible();
  await expect(page.getByText('پرسش شما ارسال شد').first()).toBeVisible();
  await expect(page.getByText('7 پرسش و پاسخ')).toBeVisible();

  await button(page, 'گزینه‌ها').first().click();
  await button(page, 'حذف پرسش').click();
  await button(page, 'بله، حذف شود').click();
  await expect(question).toBeHidden();
  await expect(page.getByText('6 پرسش و پاسخ')).toBeVisible();
  await button(page, 'بازگردانی').click();
  await expect(question).toBeVisible();
});

test('an own question is changed, and not before something in it is', async ({ page, server }) => {
  await openQuestions(page);
  await button(page, 'گزینه‌ها').first().click();
  await button(page, 'ویرایش پرسش').click();
  const title = page.getByLabel('عنوان پرسش');
  const save = button(page, 'ذخیره تغییرات');
  await expect(title).toHaveValue('تفاوت این دو خط کد چیست؟');
  await expect(writingArea(page)).toContainText('items = list((1, 2, 3))');
  await expect(save).toBeDisabled();
  await title.fill('کدام خط بهتر است؟');

  await server.reply({ path: `${BOARD}/*`, drop: true });
  await save.click();
  await expect(page.getByText(/مشکلی رخ داده است/).first()).toBeVisible();
  await expect(title).toHaveValue('کدام خط بهتر است؟');
  await page.request.delete('/__demo/replies');
  await save.click();
  await expect(page.getByText('کدام خط بهتر است؟')).toBeVisible();
  await expect(page.getByText('items = list((1, 2, 3))')).toBeVisible();
});

test('an answer shows under its question, and others are liked', async ({ page }) => {
  await openQuestions(page);
  await openEditor(button(page, 'پاسخ').first());
  await writingArea(page).click();
  await page.keyboard.type('با همین دکمه.');
  await button(page, 'ارسال پاسخ').click();
  await expect(page.getByText('با همین دکمه.')).toBeVisible();
  await expect(button(page, 'بستن پاسخ‌ها')).toBeVisible();

  await button(page, 'پسندیدن (۱۲)').click();
  await expect(button(page, 'پس گرفتن پسند (۱۳)')).toBeVisible();
  // As the platform has it.
  await openQuestions(page);
  await button(page, 'پس گرفتن پسند (۱۳)').click();
  await expect(button(page, 'پسندیدن (۱۲)')).toBeVisible();
});

test('a question that nothing can draw leaves the others, which come as they are read', async ({
  page,
  server,
}) => {
  const data = Array.from({ length: 40 }, (_, index) => ({ id: index, content: `پرسش ${index}.` }));
  const broken = { id: 40, title: 'خراب', content: { text: 'پرسش' } };
  await server.reply({ path: BOARD, body: { status: true, data: [broken, ...data] } });
  await openQuestions(page);
  await expect(page.getByText('خطای پیش‌بینی‌نشده‌ای رخ داد')).toBeVisible();
  await expect(page.getByText('پرسش 0.')).toBeVisible();
  await expect(page.getByText('پرسش 39.')).toBeHidden();

  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('پرسش 39.')).toBeInViewport({ timeout: 500 });
  }).toPass();
});

test('on the older board a like on its way is not drawn beside the questions that follow in its row', async ({
  page,
  server,
}) => {
  const data = Array.from({ length: 40 }, (_, id) => ({ id, content: `<p>پرسش شماره ${id}</p>` }));
  await server.reply({ path: BOARD, body: { status: true, data, pagination: { total: 40 } } });
  await server.reply({ path: `${BOARD}/*`, delay: 8000 });
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => appNavigation.navigate('Questions', { productId: 1001 }));
  await page
    .getByRole('button', { name: /^پسندیدن/ })
    .first()
    .click();
  const running = page.getByRole('progressbar');
  await expect(running).toBeVisible();
  for (let step = 0; step < 10; step++) {
    await page.mouse.wheel(0, 250);
    await page.waitForTimeout(100);
  }
  await expect(page.getByText('پرسش شماره 20')).toBeAttached();
  await expect(running).toHaveCount(0, { timeout: 100 });
});
