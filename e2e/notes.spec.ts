/*
 * Tests the notes that users write to a lesson: typing and formatting in the editor, saving,
 * refusals, changes and removal, and how writing stops and resumes the video. The editor is a
 * Quill page in an iframe, so tools and save buttons lie outside it while the text lies inside.
 * Each test starts signed in on the page of course 1001, and most of the checks compare three
 * things: the text in the editor, the state of the video element and the body of the request that
 * the server recorded.
 */
import type { Page } from '@playwright/test';
import type { FormatName, FormatValue } from '../src/editor/page/messages';
import { expect, test } from './fixtures';
import { openEditor } from './openEditor';
import { signIn } from './signIn';

const STORE = 'v1/user/notes/store';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
/**
 * The class is Quill's own for the element that takes the text. It is looked up through the
 * iframe, as locators of the page don't reach into it.
 */
const writingArea = (page: Page) => page.frameLocator('iframe').locator('.ql-editor');

/** Whether it plays and where it is are written nowhere on the page. */
const readVideo = (page: Page) =>
  page
    .locator('video')
    .evaluate((video: HTMLVideoElement) => ({ isPaused: video.paused, second: video.currentTime }));

/** Letters as the platform gets them. */
const references = (text: string) =>
  [...text].map((letter) => `&#x${letter.charCodeAt(0).toString(16)};`).join('');

const openNotes = (page: Page) => page.getByRole('tab', { name: 'یادداشت‌های من' }).click();

/**
 * Leaves the cursor in the editor. With an empty text it just opens and focuses it, which the
 * tests of composed words rely on.
 */
async function write(page: Page, text: string) {
  await openEditor(button(page, 'افزودن یادداشت'));
  await writingArea(page).click();
  await page.keyboard.type(text);
}

// Runs ahead of each test, those in the group below included. Whoever needs another course goes
// there afterwards.
test.beforeEach(async ({ page }) => {
  await signIn(page);
  await page.goto('/courses/1001');
});

test('a note written while a lesson plays remembers its second', async ({ page, server }) => {
  await button(page, /پخش/).first().click();
  await openNotes(page);
  // Past second 2, the time of the note can't be 00:00:00, which is what a forgotten time would
  // look like.
  await expect.poll(async () => (await readVideo(page)).second).toBeGreaterThan(2);
  await write(page, 'می‌خواهم ');
  // Opening the editor has to stop the video, or its second would move on while somebody writes.
  expect((await readVideo(page)).isPaused).toBe(true);
  // The time stands in Persian digits, and the pattern allows for the first minute alone.
  const time = await page.getByText(/^۰۰:۰۰:[۰-۵][۰-۹]$/).textContent();
  expect(time).not.toBe('۰۰:۰۰:۰۰');

  await button(page, 'پررنگ').click();
  await page.keyboard.type('Python');
  await page.keyboard.press('Enter');
  await button(page, 'فهرست').click();
  await page.keyboard.type('یک');
  // The first Enter opens an empty item, the second one on it ends the list, so that the code
  // stands on a line of its own.
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await button(page, 'کد').click();
  await page.keyboard.type('a < 1');
  await button(page, 'ذخیره یادداشت').click();

  await expect(page.getByText('می‌خواهم Python')).toBeVisible();
  // After saving, the time shows exactly once: on the note, and no longer on the sheet.
  await expect(page.getByText(time ?? '', { exact: true })).toHaveCount(1);
  await expect.poll(async () => (await readVideo(page)).isPaused).toBe(false);
  const sent = (await server.requests()).find(({ path }) => path === STORE);
  // Persian letters go out as character references, the joiner within a word included, while Latin
  // ones stay as they are. The typed '<' has to arrive as &lt;, or it would be read as the start
  // of a tag.
  expect(sent?.body).toMatchObject({
    note: `<p>${references('می‌خواهم')} <strong>Python</strong></p><ul><li>${references('یک')}</li></ul><pre>a &lt; 1</pre>`,
    product_id: 1001,
  });
});

test("a tool's press leaves the cursor in the text, so that no letter can come meanwhile", async ({
  page,
}) => {
  await openNotes(page);
  await write(page, 'a');
  // Makes each loss of focus visible: it would add ' left' to the text, and the last check for
  // 'ab' would fail.
  await writingArea(page).evaluate((area) => {
    area.addEventListener('blur', () => area.append(' left'));
  });
  await button(page, 'پررنگ').click();
  await page.keyboard.type('b');
  await expect(writingArea(page).locator('strong')).toHaveText('b');
  await expect(writingArea(page)).toHaveText('ab');
});

test('the next lesson waits for whoever writes a note at the end of one', async ({ page }) => {
  test.setTimeout(60_000);
  // Leaves the course of the general setup for one where another lesson follows the chosen one.
  await page.goto('/courses/1014');
  await button(page, /شناخت داده/)
    .first()
    .click();
  await expect.poll(async () => (await readVideo(page)).second).toBeGreaterThan(0.5);
  await openNotes(page);
  // Jumps to half a second before the end, so that the video ends by itself, as it does for a
  // viewer.
  await page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.currentTime = video.duration - 0.5;
  });
  const countdown = button(page, 'درس بعد');
  await expect(countdown).toBeVisible({ timeout: 15_000 });
  await write(page, 'نکته');
  // Long enough for the player to move on if it didn't wait. It must still be paused with the note
  // open.
  await page.waitForTimeout(5500);
  expect((await readVideo(page)).isPaused).toBe(true);
  await button(page, 'ذخیره یادداشت').click();
  // Saving starts the countdown again instead of skipping it; once it has run out, its button
  // goes.
  await expect(countdown).toBeVisible();
  await expect(countdown).toBeHidden({ timeout: 15_000 });
});

test('no review is asked for when a video stops for whoever begins to write', async ({ page }) => {
  // Counts what the app has asked of the device under the name 'review'. Without a log the result
  // is undefined, which is neither 0 nor 1.
  const countRequests = () =>
    page.evaluate(() => globalThis.deviceLog?.filter(({ service }) => service === 'review').length);
  await button(page, /پخش/).first().click();
  await openNotes(page);
  await expect.poll(async () => (await readVideo(page)).second).toBeGreaterThan(0.5);
  // Set while the video plays. With these values a plain pause does ask for a review, as the last
  // step shows, so the 0 before it means something. The log is emptied to count from here.
  await page.evaluate(() => {
    localStorage.setItem('sorv-default-storage/usageTime', '15');
    localStorage.setItem('sorv-default-storage/watchedVideo', '1');
    globalThis.deviceLog = [];
  });
  await write(page, 'نکته');
  expect((await readVideo(page)).isPaused).toBe(true);
  expect(await countRequests()).toBe(0);

  await button(page, 'بستن').last().click();
  // Closing the sheet resumes the video, and it has to play again before the next pause can count
  // as one.
  await expect.poll(async () => (await readVideo(page)).isPaused).toBe(false);
  // As a headset does.
  await page.locator('video').evaluate((video: HTMLVideoElement) => video.pause());
  await expect.poll(countRequests).toBe(1);
});

test('a refused note waits for the next try, also behind a closed sheet', async ({
  page,
  server,
}) => {
  await openNotes(page);
  await write(page, 'نکته مهم');
  const refusal = { status: false, message: 'کمی بعد دوباره ذخیره کنید.' };
  // The half second before the answer is the time in which the locked editor can be seen. The
  // refusal serves one request, so the second try is saved.
  await server.reply({ path: STORE, body: refusal, delay: 500, times: 1 });
  await button(page, 'ذخیره یادداشت').click();
  // Words that came now would go with the sheet.
  await expect(writingArea(page)).toHaveAttribute('contenteditable', 'false');
  await expect(page.getByText(refusal.message)).toBeVisible();
  // After the refusal the text can be edited again and is still whole.
  await expect(writingArea(page)).toHaveAttribute('contenteditable', 'true');
  await expect(writingArea(page)).toContainText('نکته مهم');
  await button(page, 'بستن').last().click();

  await button(page, 'افزودن یادداشت').click();
  await expect(writingArea(page)).toContainText('نکته مهم');
  await button(page, 'ذخیره یادداشت').click();
  await expect(page.getByText('یادداشت شما ذخیره شد.')).toBeVisible();
  // Once the note was saved nothing of it may remain, so a new sheet starts empty.
  await openEditor(button(page, 'افزودن یادداشت'));
  await expect(writingArea(page)).toHaveText('');

  // One that was never sent is given up with its sheet.
  await writingArea(page).click();
  await page.keyboard.type('نه');
  await button(page, 'بستن').last().click();
  await button(page, 'افزودن یادداشت').click();
  await expect(writingArea(page)).toHaveText('');
});

test('a refused note goes out with its own lesson and second, wherever its writer is by then', async ({
  page,
  server,
}) => {
  await button(page, /پخش/).first().click();
  await openNotes(page);
  await expect.poll(async () => (await readVideo(page)).second).toBeGreaterThan(2);
  await write(page, 'نکته مهم');
  // The first try is refused, which leaves the note waiting with the lesson and second it was
  // begun at.
  await server.reply({ path: STORE, body: { status: false, message: 'بعداً.' }, times: 1 });
  await button(page, 'ذخیره یادداشت').click();
  await expect(page.getByText('بعداً.')).toBeVisible();
  await button(page, 'بستن').last().click();

  // Moves on to another lesson, so that a note that took its place from the player at the time of
  // sending would go out with the wrong one.
  await page.getByRole('tab', { name: 'سرفصل‌ها' }).click();
  await button(page, /شروع کار/).click();
  await button(page, /نصب/).first().click();
  await openNotes(page);
  await button(page, 'افزودن یادداشت').click();
  await expect(page.getByText('این دوره چطور پیش می‌رود؟').last()).toBeVisible();
  await button(page, 'ذخیره یادداشت').click();
  await expect(page.getByText('یادداشت شما ذخیره شد.')).toBeVisible();
  const sent = (await server.requests()).filter(({ path }) => path === STORE);
  // Two requests, the refused and the repeated one. Equal bodies mean that text, lesson and second
  // are the same.
  expect(sent).toHaveLength(2);
  expect(sent[1]?.body).toEqual(sent[0]?.body);
});

test('to undo takes back what was written, and leaves the line running from the right', async ({
  page,
}) => {
  await openNotes(page);
  await write(page, 'Python');
  // The letters must have arrived in the editor before they are undone.
  await expect(writingArea(page)).toHaveText('Python');
  await page.keyboard.press('Control+z');
  await expect(writingArea(page)).toHaveText('');
  // A string is compared with the whole class attribute. Direction and alignment were there before
  // the typing, so undoing must not take them along.
  await expect(writingArea(page).locator('p')).toHaveClass('ql-direction-rtl ql-align-right');
});

test('a word that the keyboard still composes is saved, too, and outlives a refusal', async ({
  page,
  server,
}) => {
  await server.reply({ path: STORE, status: 503, times: 1 });
  await openNotes(page);
  await write(page, '');
  // Playwright's keyboard types finished letters. A word still being composed, as on a phone,
  // needs Chromium's own protocol.
  const keyboard = await page.context().newCDPSession(page);
  await keyboard.send('Input.imeSetComposition', {
    text: 'سلام',
    selectionStart: 4,
    selectionEnd: 4,
  });
  // Quill marks an empty editor with ql-blank. Its absence shows that the composed word has
  // reached the page before the save.
  await expect(writingArea(page)).not.toHaveClass(/ql-blank/);
  await button(page, 'ذخیره یادداشت').click();
  await expect(page.getByText('مشکلی پیش آمد')).toBeVisible();
  // Adds a letter after the failed try. The second request must hold the word and the '!', which
  // shows that the word wasn't lost or doubled.
  await writingArea(page).focus();
  await page.keyboard.press('End');
  await page.keyboard.type('!');
  await button(page, 'ذخیره یادداشت').click();
  await expect(page.getByText('یادداشت شما ذخیره شد.')).toBeVisible();
  const sent = (await server.requests()).filter(({ path }) => path === STORE);
  // In the order of sending: the try that got 503, then the one that was saved.
  expect(sent.map(({ body }) => body)).toMatchObject([
    { note: `<p>${references('سلام')}</p>` },
    { note: `<p>${references('سلام')}!</p>` },
  ]);
});

test('tools pressed within a word that the keyboard composes keep it, and hold for the next', async ({
  page,
}) => {
  await openNotes(page);
  await write(page, '');
  const keyboard = await page.context().newCDPSession(page);
  // Each call replaces the word being composed as a whole and puts the cursor behind it; nothing
  // is final until insertText.
  const compose = (text: string) =>
    keyboard.send('Input.imeSetComposition', {
      text,
      selectionStart: text.length,
      selectionEnd: text.length,
    });
  // On a phone the press leaves the cursor in the text.
  const press = (name: FormatName, value: FormatValue) =>
    writingArea(page).evaluate(
      (_, data) => document.dispatchEvent(new MessageEvent('message', { data })),
      JSON.stringify({ kind: 'format', name, value }),
    );

  // Each tool is pressed on an unfinished word, which has to stay: the list takes in 'یک', and
  // bold leaves 'دو' plain and begins with 'سه'.
  await compose('یک');
  await press('list', 'bullet');
  await compose('دو');
  await press('bold', true);
  await compose('سه');
  // Both are sent without waiting for the first to be answered, so the space follows close upon
  // the finished word.
  await Promise.all(['سه', ' '].map((text) => keyboard.send('Input.insertText', { text })));
  await compose('چهار');
  await press('bold', false);
  await keyboard.send('Input.insertText', { text: 'پنج' });
  // Bold was on from 'سه' to 'چهار' and off again before 'پنج', so the item holds all five words
  // and the strong part just two of them.
  await expect(writingArea(page).locator('li')).toHaveText('یکدوسه چهارپنج');
  await expect(writingArea(page).locator('strong')).toHaveText('سه چهار');
});

test.describe('an older note', () => {
  // One character may stand before the text, but no more, so the note is found by its beginning.
  const note = (page: Page) => page.getByText(/^.?نصب را یک بار/);

  // Runs after the setup of the whole file and leaves the options of the first note open, where
  // each test of the group goes on.
  test.beforeEach(async ({ page }) => {
    await openNotes(page);
    await page.getByText('همه یادداشت‌ها').click();
    await button(page, 'گزینه‌ها').first().click();
  });

  test('is changed', async ({ page }) => {
    await openEditor(button(page, 'ویرایش یادداشت'));
    await writingArea(page).click();
    // Puts the cursor behind the last letter, as a click lands wherever the middle of the area is.
    await page.keyboard.press('Control+End');
    await page.keyboard.type(' و مک');
    await button(page, 'ذخیره تغییرات').click();
    await expect(note(page)).toContainText('امتحان کنم. و مک');
  });

  test('keeps what is typed before a busy app has brought its text', async ({ page }) => {
    // Plays a busy app: messages are caught before its own listeners get them, kept in order, and
    // handed out on the event 'idle'.
    await page.evaluate(() => {
      const held: MessageEvent[] = [];
      const hold = (event: MessageEvent) => {
        event.stopImmediatePropagation();
        held.push(event);
      };
      addEventListener('message', hold, true);
      addEventListener('idle', () => {
        // Has to go before the messages are sent again. Otherwise each would be caught and
        // appended to the list being walked, and the loop would not end.
        removeEventListener('message', hold, true);
        for (const { data, source } of held) {
          // The source is handed on as well, since a new MessageEvent has none of its own.
          dispatchEvent(new MessageEvent('message', { data, source }));
        }
      });
    });
    await openEditor(button(page, 'ویرایش یادداشت'));
    await writingArea(page).click();
    // Typed while the old text is still held back. Together with the rest typed after it, it must
    // end up behind that text as one word, 'زودتر'.
    await page.keyboard.type('زود');
    await page.evaluate(() => dispatchEvent(new Event('idle')));
    await expect(writingArea(page)).toContainText('امتحان کنم.');
    await page.keyboard.type('تر');
    await button(page, 'ذخیره تغییرات').click();
    await expect(note(page)).toContainText(/امتحان کنم\.\s*زودتر/);
  });

  test('is removed and brought back', async ({ page }) => {
    await button(page, 'حذف یادداشت').click();
    await button(page, 'بله، حذف شود').click();
    await expect(note(page)).toBeHidden();
    await button(page, 'بازگردانی').click();
    await expect(note(page)).toBeVisible();
  });
});

test('a change that is saved after the page of all notes was left shows there, and nowhere else', async ({
  page,
  server,
}) => {
  // The page of all notes takes the whole course as a parameter, so it is fetched first, from
  // within the browser, where the relative address works.
  const openAllNotes = () =>
    page.evaluate(async () => {
      const headers = { Authorization: 'Bearer demo-token-1' };
      const reply = await fetch('/api/v1/product/1001/show', { headers });
      appNavigation.navigate('Notes', { course: await reply.json() });
    });
  // The app must have started before its navigation is called.
  await expect(page.getByRole('tab', { name: 'یادداشت‌های من' })).toBeVisible();
  await openAllNotes();
  await page.getByRole('button', { name: 'شروع کار' }).last().click();
  await button(page, 'گزینه‌ها').first().click();
  await openEditor(button(page, 'ویرایش یادداشت'));
  await writingArea(page).click();
  await page.keyboard.press('Control+End');
  await page.keyboard.type(' و مک');
  // A second and a half is enough to leave the page before the change is confirmed.
  await server.reply({ path: 'v1/user/notes/update', delay: 1500, times: 1 });
  await button(page, 'ذخیره یادداشت').click();
  await page.evaluate(() => appNavigation.goBack());

  // This wait may begin after going back because the answer is delayed. The half second after it
  // gives a misplaced message the time to show.
  await page.waitForResponse((reply) => reply.url().includes('notes/update'));
  await page.waitForTimeout(500);
  await expect(page.getByText('یادداشت شما ذخیره شد.')).toBeHidden();
  await openAllNotes();
  await page.getByRole('button', { name: 'شروع کار' }).last().click();
  await expect(page.getByText(/امتحان کنم\. و مک/)).toBeVisible();
});
