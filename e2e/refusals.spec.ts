import type { Page } from '@playwright/test';
import type { Override } from '../demo-server/controls';
import { type DemoServer, expect, test } from './fixtures';
import { signIn } from './signIn';

/** By the platform itself, and by whatever stands before it. */
const REFUSALS: Partial<Override>[] = [
  { body: { status: false, message: 'کمی بعد دوباره بپرسید.' } },
  { status: 429 },
];

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Few enough to be drawn at once. */
const offerLists = (server: DemoServer) => {
  const slider_order = [
    'mostRateProductMonetary',
    'mostRateProductMonetaryAi',
    'userFavoriteProducts',
  ];
  return server.reply({ path: 'v1/user/overview', body: { data: { slider_order } } });
};

async function openHome(page: Page, server: DemoServer) {
  await offerLists(server);
  await signIn(page);
  await page.goto('/');
  await page.mouse.move(200, 700);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(page.getByText('علاقه‌مندی‌های شما')).toBeInViewport({ timeout: 200 });
  }).toPass();
}

async function visitHomeAgain(page: Page) {
  await tab(page, 'دسته‌بندی‌ها').click();
  await tab(page, 'خانه').click();
}

/** Each text on the page, and on those that it covers. What counts down is the same at any time. */
const readTexts = (page: Page) =>
  page.evaluate(() => {
    const texts: string[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walker.nextNode()) texts.push(walker.currentNode.nodeValue ?? '');
    return texts.map((text) => text.replaceAll(/\d+/g, '0'));
  });

/** Refuses whatever visits ask for anew, one call after the other: nothing goes, and at last all is as it was. */
async function refuseEach(page: Page, server: DemoServer, leaveAndReturn: () => Promise<void>) {
  test.slow();
  const opened = (await server.requests()).length;
  const visit = async () => {
    await leaveAndReturn();
    await page.waitForTimeout(500);
  };
  await visit();
  // Strips draw the card beyond their edge only once the page rests.
  let seen: string[] = [];
  await expect(async () => {
    seen = await readTexts(page);
    await page.waitForTimeout(1500);
    expect(await readTexts(page)).toEqual(seen);
  }).toPass();

  const refused: string[] = [];
  const findNext = async () =>
    (await server.requests())
      .slice(opened)
      .find(({ method, path }) => method === 'GET' && !refused.includes(path))?.path;
  for (let path = await findNext(); path; path = await findNext()) {
    await server.reply({ path, times: 1, ...REFUSALS[refused.length % REFUSALS.length] });
    refused.push(path);
    await visit();
    const left = await readTexts(page);
    expect(
      seen.filter((text) => !left.includes(text)),
      path,
    ).toEqual([]);
  }
  expect(refused.length).toBeGreaterThan(2);
  await visit();
  expect(await readTexts(page)).toEqual(seen);
}

test('Home keeps what it shows when that is refused anew', async ({ page, server }) => {
  await openHome(page, server);
  await refuseEach(page, server, () => visitHomeAgain(page));
});

test('a course’s page keeps what it shows when that is refused anew', async ({ page, server }) => {
  await page.goto('/courses/1024');
  await tab(page, /دیدگاه/).click();
  // It covers the page, which comes back as it was.
  const retry = page.getByText('تلاش دوباره');
  await refuseEach(page, server, async () => {
    if (await retry.isVisible()) return retry.click();
    await button(page, 'مشاهده همه دیدگاه‌ها').click();
    await button(page, 'بازگشت').last().click();
  });
});

test('strips keep their cards when more are refused, which come with the next visit', async ({
  page,
  server,
}) => {
  const card = (title: string) => page.getByRole('link', { name: title });
  const bookmarked = card('اکسل کاربردی');
  const lastOfFirst = card('پایان‌نامه در ورد');
  await openHome(page, server);

  await server.reply({ path: 'v1/home/cards/*', status: 429 });
  await bookmarked.getByRole('button', { name: 'علاقه‌مندی‌ها' }).click();
  await page.mouse.wheel(-30_000, 0);
  await expect(lastOfFirst).toBeInViewport();
  await expect(page.getByRole('progressbar', { name: 'در حال بارگذاری' })).toHaveCount(0);
  await expect(bookmarked).toHaveCount(0);

  await page.request.delete('/__demo/replies');
  await offerLists(server);
  await visitHomeAgain(page);
  await lastOfFirst.hover();
  await page.mouse.wheel(-30_000, 0);
  await expect(card('فیزیک ۱')).toBeInViewport();
  await expect(bookmarked).toHaveCount(1);
});
