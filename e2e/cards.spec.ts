/*
 * Checks course cards in two places: in the gallery, where a strip is scrolled and the texts on
 * cards are measured, and in the app, where a card puts its course into the cart or starts it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { signIn } from './signIn';

/**
 * An exact match, or card 1 would also find 10 and 100.
 */
const card = (page: Page, number: number) => page.getByText(`آموزش ${number}`, { exact: true });

/** Draws a finger from the left to the right, as if to see what comes next. */
async function swipe(page: Page, y: number) {
  // Playwright's touchscreen can only tap, so the drag is sent as raw touch events through the
  // DevTools protocol, which needs Chromium.
  const touch = await page.context().newCDPSession(page);
  const moveTo = (type: 'touchStart' | 'touchMove', x: number) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y }] });
  await moveTo('touchStart', 40);
  // Sixteen moves of 20 pixels, from 60 to 360, so that the page sees a drag and not one leap.
  for (let x = 60; x <= 360; x += 20) await moveTo('touchMove', x);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('a strip begins at the right, and follows the finger and the wheel', async ({
  page,
  galleryUrl,
}) => {
  await page.goto(`${galleryUrl}/?section=CardStrip`);
  const { x = 0, y = 0, width = 0 } = (await card(page, 1).boundingBox()) ?? {};
  // Without a box the values fall back to 0 and the check fails.
  expect(x + width).toBeGreaterThan(360);

  await page.mouse.move(200, y);
  // The later cards stand to the left, hence a negative distance.
  await page.mouse.wheel(-30_000, 0);
  await expect(card(page, 100)).toBeInViewport();
  await page.mouse.wheel(30_000, 0);
  await expect(card(page, 1)).toBeInViewport();

  await swipe(page, y);
  await expect(card(page, 1)).not.toBeInViewport();
  await expect(card(page, 3)).toBeInViewport();
});

test('the stage of a course to come stands whole on each card', async ({ page, galleryUrl }) => {
  await page.goto(`${galleryUrl}/?section=Cards`);
  const stages = page.getByText('در فرایند انتشار', { exact: true });
  await expect(stages).toHaveCount(6);
  // A text is cut when it needs more width than its box shows.
  const cut = await stages.evaluateAll((all) =>
    all.filter(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth),
  );
  expect(cut).toHaveLength(0);
});

test('a course goes from its card into the cart', async ({ page, server }) => {
  await signIn(page);
  await page.goto('/');
  await page.getByRole('button', { name: 'افزودن به سبد خرید' }).first().click();
  await expect(page.getByRole('button', { name: 'سبد خرید', exact: true })).toBeVisible();
  const cartTab = page.getByRole('tab', { name: 'سبد خرید' });
  await expect(cartTab).toContainText('1');
  const calls = await server.requests();
  expect(calls.filter(({ path }) => path.includes('cart/add'))).toHaveLength(1);

  // The count must outlast the page's memory.
  await page.reload();
  await expect(cartTab).toContainText('1');
});

test('a free course starts from its card, with its lessons', async ({ page, server }) => {
  const course = { id: 1004, title: 'HTML', status: 'published', price: 0 };
  await server.reply({ path: 'v1/home/cards/*', body: { data: { products: [course] } } });
  await signIn(page, 2);
  await page.goto('/');
  await page.getByRole('button', { name: 'شروع یادگیری' }).first().click();
  await expect(page.getByText('تگ‌ها')).toBeVisible();
});
