/*
 * Drives comment screens in a browser against a demo server and checks both what is shown and what
 * was sent. `openComments` brings a test to the preview on the course page, and pressing
 * `allComments` from there opens the full list. `server.reply` replaces answers for a path, and
 * `server.requests` gives back the calls with path, query and body. A replaced answer must be in
 * place before the press that triggers its call.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { signIn } from './signIn';

const COMMENTS = 'v1/product/1024/comments';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const allComments = (page: Page) => button(page, 'مشاهده همه دیدگاه‌ها');

async function openComments(page: Page) {
  await page.goto('/courses/1024');
  await page.getByRole('tab', { name: /دیدگاه/ }).click();
  await expect(allComments(page)).toBeVisible();
}

test('all comments load page by page, each page once', async ({ page, request, server }) => {
  // A limit of 100 brings the whole list in one answer, so `data.at(-1)` is the very last comment
  // and not the last of a page.
  const { data } = await (await request.get(`/api/${COMMENTS}?limit=100`)).json();
  await openComments(page);
  await allComments(page).click();

  const last = page.getByText(data.at(-1).message);
  await page.mouse.move(200, 500);
  // One turn of the wheel may end before the next page has loaded, so scrolling and looking are
  // repeated until the last comment is in view.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(last).toBeInViewport({ timeout: 200 });
  }).toPass();

  // The filter on a limit of 10 leaves out this test's own call above, which asked for 100.
  const pages = (await server.requests())
    .filter(({ path, query }) => path === COMMENTS && query.limit === '10')
    .map(({ query }) => query.page);
  // Ten at a time, 21 comments make three pages: 10, 10 and 1. A page asked for twice would give
  // '1', '2', '2', '3' and fail.
  expect(pages).toEqual(['1', '2', '3']);
});

test('a course whose comments fail to load is not said to have none', async ({ page, server }) => {
  await openComments(page);
  // Comes after `openComments`, which needs a working answer to show its button.
  await server.reply({ path: COMMENTS, status: 500 });
  await allComments(page).click();
  await expect(page.getByText('خطا در برقراری ارتباط')).toBeVisible();

  // The 500 was set without `times`, so it would meet the retry as well if it were not deleted
  // first.
  await page.request.delete('/__demo/replies');
  await page.getByText('تلاش دوباره').click();
  await expect(page.getByText('21 دیدگاه', { exact: true }).last()).toBeVisible();
});

test('a rating is saved first, then a comment, whose text outlives a refusal', async ({
  page,
  server,
}) => {
  await signIn(page);
  await openComments(page);
  await server.reply({ path: COMMENTS, body: { data: [], pagination: { total: 0 } } });
  await allComments(page).click();
  await button(page, 'ثبت دیدگاه').click();

  await expect(button(page, 'ثبت امتیاز')).toBeDisabled();
  await page.getByRole('radio', { name: '۴ از ۵' }).click();
  await expect(page.getByText('خوب', { exact: true })).toBeVisible();
  await button(page, 'ثبت امتیاز').click();

  const field = page.getByLabel('دیدگاه خود را بنویسید...');
  await field.pressSequentially('کوتاه و روشن');
  // With `times: 1` only the first sending is refused; the second reaches the platform's usual
  // answer.
  await server.reply({
    path: 'v1/product/comment',
    body: { status: false, message: 'کمی بعد دوباره بفرستید.' },
    times: 1,
  });
  await button(page, 'ارسال دیدگاه').click();
  await expect(page.getByText('کمی بعد دوباره بفرستید.')).toBeVisible();
  await expect(field).toHaveValue('کوتاه و روشن');

  await button(page, 'ارسال دیدگاه').click();
  await expect(page.getByText('دیدگاه شما با موفقیت ارسال شد.')).toBeVisible();
  await expect(field).toBeHidden();

  const comment = { comment: 'کوتاه و روشن', comment_post_ID: '1024' };
  // The `$` belongs to `comment` alone, so the list calls, which end in `comments`, are left out.
  const sent = (await server.requests()).filter(({ path }) => /rate|comment$/.test(path));
  // The order counts here: the rating goes first, and the comment stands twice because the refused
  // sending was a call too.
  expect(sent.map(({ path, body }) => [path, body])).toEqual([
    ['v1/product/1024/rate', { rate: 4 }],
    ['v1/product/comment', comment],
    ['v1/product/comment', comment],
  ]);
});

test('the owner of a course answers its comments', async ({ page, server }) => {
  await signIn(page);
  await page.goto('/courses/1014');
  await page.getByRole('tab', { name: 'بیشتر' }).click();
  await button(page, 'دیدگاه‌ها').click();
  await button(page, 'پاسخ به دیدگاه').first().click();
  await page.getByLabel('دیدگاه خود را بنویسید...').fill('برای من هم همین‌طور بود.');
  await button(page, 'ارسال دیدگاه').click();
  await expect(page.getByText(/^دیدگاه شما ارسال شد/)).toBeVisible();
  const sent = (await server.requests()).find(({ path }) => path === 'v1/product/comment');
  expect(sent?.body).toMatchObject({
    comment_post_ID: '1014',
    comment_parent: expect.stringMatching(/^\d+$/),
  });
});

test('an answer on its way stays with its comment while another one is answered', async ({
  page,
  server,
}) => {
  await signIn(page);
  const params = { productId: 1024, isOwn: true };
  // A banner whose address holds a screen and its parameters is the way into the comments as their
  // owner.
  const url = `app:${JSON.stringify({ screenKey: 'Comments', params })}`;
  await server.reply({ path: 'v1/banner', body: { data: [{ file: '/files/banners/1', url }] } });
  await page.goto('/');
  await page.locator('img[src="/files/banners/1"]').click();

  const answer = (place: number) => button(page, 'پاسخ به دیدگاه').nth(place).click();
  // Only a visible field counts, so a count of 0 means that none is on show, even if a closed one
  // is still in the page.
  const field = page.getByLabel('دیدگاه خود را بنویسید...').filter({ visible: true });
  await answer(0);
  await field.fill('ممنون از شما!');
  const refusal = { status: false, message: 'کمی بعد دوباره بفرستید.' };
  // The delay leaves time to close this answer and begin another before the refusal arrives.
  await server.reply({ path: 'v1/product/comment', body: refusal, delay: 2500, times: 1 });
  await button(page, 'ارسال دیدگاه').click();
  await page.keyboard.press('Escape');
  await expect(field).toHaveCount(0);

  await answer(1);
  await expect(field).toHaveValue('');
  await field.fill('پاسخی دیگر');
  await expect(page.getByText(refusal.message)).toBeVisible();
  await expect(field).toHaveValue('پاسخی دیگر');
  await page.keyboard.press('Escape');
  await expect(field).toHaveCount(0);
  // Escape has kept the refused text with its comment, whereas the cancel button further down
  // throws it away.
  await answer(0);
  await expect(field).toHaveValue('ممنون از شما!');

  await button(page, 'انصراف').click();
  await expect(field).toHaveCount(0);
  await answer(0);
  await expect(field).toHaveValue('');
});
