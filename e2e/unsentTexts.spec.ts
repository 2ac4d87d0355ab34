/*
 * Checks, for each form in `kinds`, that a text not yet sent survives the end of a session and a
 * refused sending, and is gone once the platform has accepted it. The entries hold only what
 * differs between the forms, and one test is made from each. A test moves from tab to tab:
 * `expectInNextSession` closes the page it is given and returns a new one, so later steps must use
 * the returned page.
 */
import type { Locator, Page } from '@playwright/test';
import { endSession } from './endSession';
import { expect, test } from './fixtures';
import { openEditor } from './openEditor';
import { openExam } from './openExam';
import { signIn } from './signIn';

const WORDS = 'این را باید حتماً به یاد بسپارم.';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Quill's editable element in the last iframe of the document, so an iframe standing earlier on
 * the page is not typed into.
 */
const writingArea = (page: Page) => page.frameLocator('iframe').last().locator('.ql-editor');
/**
 * Only a visible match counts, as a hidden copy of the field would make the locator ambiguous and
 * its actions fail.
 */
const commentField = (page: Page) =>
  page.getByLabel('دیدگاه خود را بنویسید...').filter({ visible: true });

async function openTab(page: Page, tab: string) {
  // Runs inside the page and uses the app's global `appNavigation`, so `start` must have finished
  // before.
  await page.evaluate(() => appNavigation.navigate('ProductAccess', { productId: 1001 }));
  await page.getByRole('tab', { name: tab }).click();
}

const openComments = (page: Page) =>
  page.evaluate(() => appNavigation.navigate('Comments', { productId: 1024, isOwn: true }));

interface Kind {
  /** Where it is sent. */
  path: string;
  /**
   * Called up to four times in a test, after a fresh start as well as after going back, so it must
   * not rely on being the first visit.
   */
  open: (page: Page) => Promise<void>;
  /** What is asked before the first word, and never again. */
  begin?: (page: Page) => Promise<void>;
  /**
   * A function and not a ready locator, because the test changes pages and a locator stays bound
   * to its own page.
   */
  field: (page: Page) => Locator;
  /** What the platform wants besides. */
  complete?: (page: Page) => Promise<void>;
  /**
   * Checks after the refusal that what `complete` added is back too, not only the words.
   */
  expectRest?: (page: Page) => Promise<void>;
  /**
   * Matched as the exact text on the page; where it occurs several times, the last one is clicked.
   */
  sendButton: string;
}

const kinds: Record<string, Kind> = {
  'a note': {
    path: 'v1/user/notes/store',
    async open(page) {
      await openTab(page, 'یادداشت‌های من');
      await openEditor(button(page, 'افزودن یادداشت'));
    },
    field: writingArea,
    sendButton: 'ذخیره یادداشت',
  },
  'a question': {
    path: 'v1/product/1001/question',
    async open(page) {
      await openTab(page, 'پرسش و پاسخ');
      await openEditor(button(page, 'افزودن پرسش'));
    },
    field: writingArea,
    // Filled in only after the words have come back in the second session, so the title plays no
    // part in that first check.
    complete: (page) => page.getByLabel('عنوان پرسش').fill('یک پرسش'),
    sendButton: 'ارسال پرسش',
  },
  'an answer': {
    path: 'v1/product/1001/question',
    async open(page) {
      await openTab(page, 'پرسش و پاسخ');
      await openEditor(button(page, 'پاسخ').first());
    },
    field: writingArea,
    sendButton: 'ارسال پاسخ',
  },
  'an answer to a comment': {
    path: 'v1/product/comment',
    async open(page) {
      await openComments(page);
      await button(page, 'پاسخ به دیدگاه').first().click();
    },
    field: commentField,
    sendButton: 'ارسال دیدگاه',
  },
  'a comment after a rating': {
    path: 'v1/product/comment',
    async open(page) {
      await openComments(page);
      await button(page, 'ثبت دیدگاه').click();
    },
    // The rating comes before the comment field. It is given at the start and asked again in the
    // last session, when nothing is left of the comment.
    async begin(page) {
      await page.getByRole('radio', { name: '۴ از ۵' }).click();
      await button(page, 'ثبت امتیاز').click();
    },
    field: commentField,
    sendButton: 'ارسال دیدگاه',
  },
  'a report of an exam’s question': {
    path: 'v1/user/exams/report',
    async open(page) {
      await openExam(page, 1014901);
      // The label depends on whether the exam has been begun already. Both wordings match, since
      // the same step runs on the first visit and on later ones.
      await page.getByRole('button', { name: /^(شروع|ادامه) آزمون$/ }).click();
      await button(page, 'گزارش مشکل در پرسش').click();
    },
    begin: (page) => page.getByRole('radio', { name: 'موارد دیگر' }).click(),
    field: (page) => page.getByLabel(/^توضیحات شما/),
    sendButton: 'ثبت',
  },
  'a ticket': {
    path: 'v1/user/profile/tickets',
    open: (page) => page.evaluate(() => appNavigation.navigate('SupportRequest')),
    field: (page) => page.getByLabel('متن درخواست'),
    async complete(page) {
      await page.getByRole('button', { name: /موضوع درخواست/ }).click();
      await page.getByRole('radio', { name: 'پیشنهاد و انتقاد' }).click();
      await page.getByRole('button', { name: /اولویت/ }).click();
      await page.getByRole('radio', { name: 'کم' }).click();
      // Not awaited here: the listener has to exist before the click that opens the chooser, or
      // the event could be missed.
      const chooser = page.waitForEvent('filechooser');
      await page.getByText('پیوست فایل').click();
      // Made in memory, so no file on disk is needed; its name is what `expectRest` looks for.
      const file = { name: 'رسید.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') };
      await (await chooser).setFiles(file);
    },
    expectRest: (page) => expect(page.getByRole('button', { name: /رسید.pdf/ })).toBeVisible(),
    sendButton: 'ارسال درخواست',
  },
  'an answer to the support team': {
    path: 'v1/user/profile/tickets/502/answer',
    open: (page) =>
      page.evaluate(() => appNavigation.navigate('SupportRequestDetails', { requestId: 502 })),
    field: (page) => page.getByLabel('پاسخ خود را بنویسید'),
    sendButton: 'ارسال',
  },
  'a letter': {
    path: 'v1/contact/us',
    open: (page) => page.evaluate(() => appNavigation.navigate('SendMessage')),
    field: (page) => page.getByRole('textbox', { name: 'متن پیام' }),
    async complete(page) {
      const field = (name: string) => page.getByRole('textbox', { name });
      await field('نام و نام خانوادگی').fill('سارا');
      await field('آدرس ایمیل').fill('sara@example.com');
      await field('شماره موبایل').fill('09121234567');
      await field('موضوع').fill('گواهینامه');
    },
    sendButton: 'ارسال پیام',
  },
};

const start = async (page: Page) => {
  await page.goto('/');
  // Until the app has set `appNavigation` and its first route, the optional chain gives undefined,
  // which is not `Home`, and the wait goes on.
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
};

/**
 * As whoever signs in again and comes back; `words` are what they left there. In a new tab, as the former one
 * may still be on its way back from where it was.
 */
async function expectInNextSession(former: Page, { open, begin, field }: Kind, words: string) {
  await former.request.delete('/__demo/replies');
  // Opened in the same browser context, so it shares cookies and local storage with the former
  // tab, and opened before that tab is closed.
  const page = await former.context().newPage();
  await former.close();
  await signIn(page);
  await start(page);
  await open(page);
  // With words left, the form must open past its first step. With none, it starts from the
  // beginning, and the field appears only after that step.
  if (!words) await begin?.(page);
  await expectIn(field(page), words);
  return page;
}

/**
 * An empty field would satisfy the poll at once, so when no words are expected a leftover text
 * first gets half a second to show up.
 */
const expectIn = async (field: Locator, words: string) => {
  await expect(field).toBeVisible();
  // What was left comes into an editor after the editor itself.
  if (!words) await field.page().waitForTimeout(500);
  // `inputValue` rejects for an element that is no form field, such as the editor's, and
  // `innerText` is read instead. Trimming drops the line break an editor may add at the end.
  await expect
    .poll(async () => (await field.inputValue().catch(() => field.innerText())).trim())
    .toBe(words);
};

for (const [name, kind] of Object.entries(kinds)) {
  test(`${name} is back until the platform has it, and then gone, however late the answer`, async ({
    page: firstPage,
    server,
  }) => {
    // Triples the time allowed, as the test signs in three times and sits through answers held
    // back for 1.5 and 4 seconds.
    test.slow();
    // `send` reads this variable when it is called, so after the reassignment it acts on the new
    // tab.
    let page = firstPage;
    const { path, open, begin, field, complete, expectRest, sendButton } = kind;
    const send = async () => {
      // Listening starts before the click, so a quick request is not missed. `send` ends when the
      // request has left, not when it is answered.
      const sending = page.waitForRequest((call) => new URL(call.url()).pathname.endsWith(path));
      await page.getByText(sendButton, { exact: true }).last().click();
      await sending;
    };
    await signIn(page);
    await start(page);
    await open(page);
    await begin?.(page);
    await field(page).click();
    await page.keyboard.type(WORDS);
    await endSession(page, server);
    page = await expectInNextSession(page, kind, WORDS);

    await complete?.(page);
    const refusal = { status: false, message: 'کمی بعد دوباره بفرستید.' };
    // The delay leaves time to go back before the refusal arrives: its message must then appear on
    // another screen, and the words must still be in the form.
    await server.reply({ path, method: 'POST', body: refusal, delay: 1500, times: 1 });
    await send();
    await page.evaluate(() => appNavigation.goBack());
    await expect(page.getByText(refusal.message)).toBeVisible();
    await open(page);
    await expectIn(field(page), WORDS);
    await expectRest?.(page);

    await server.reply({ path, method: 'POST', delay: 4000, times: 1 });
    // Set up before sending, and awaited only after the session has ended, so the next session is
    // not opened before the platform has answered.
    const arriving = page.waitForResponse((reply) => new URL(reply.url()).pathname.endsWith(path));
    await send();
    await endSession(page, server);
    await arriving;
    await expectInNextSession(page, kind, '');
    const sent = (await server.requests()).filter(
      (call) => call.path === path && call.method === 'POST',
    );
    // The refused sending and the accepted one; a third would mean the text went out again by
    // itself.
    expect(sent).toHaveLength(2);
    const [first, second] = sent.map(({ query, body }) => ({ query, body }));
    // The second sending has to carry the same query and body as the refused one, so nothing of
    // the form was lost in between.
    expect(second).toEqual(first);
  });
}
