/*
 * Checks the tabs in Home's sections. One test follows a chosen tab through a visit to a course
 * and a refused call, counting the calls the server received; the other delays the categories and
 * looks at which tab is in view first.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { signIn } from './signIn';

/** Scrolls Home until a section has come near and drawn itself. */
async function reach(page: Page, target: Locator) {
  // The wheel turns whatever is under the pointer, so the pointer must stand over the page before
  // the first scroll.
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(target).toBeInViewport({ timeout: 200 });
  }).toPass();
}

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test('a chosen tab outlasts a visit to a course and the end of a session', async ({
  page,
  server,
}) => {
  const cardCalls = async () =>
    (await server.requests())
      .filter(({ path }) => path === 'v1/home/cards/mostRateProductMonetary')
      .map(({ query }) => query.category_id);

  await signIn(page);
  await page.goto('/');
  const stocks = tab(page, 'بورس و بازار مالی').first();
  await stocks.click();
  await page.getByRole('link', { name: 'تحلیل بنیادی' }).click();
  await page.getByRole('button', { name: 'بازگشت', exact: true }).click();
  await expect(stocks).toHaveAttribute('aria-selected', 'true');
  // Coming back from the course adds no call: one without a category, then one for the chosen tab.
  expect(await cardCalls()).toEqual([undefined, '196579']);

  // The platform ends the session: the guest's Home is drawn anew.
  await server.reply({ path: 'v1/home/cards/*', status: 401, times: 1 });
  await tab(page, 'هوش مصنوعی').first().click();
  // The first 333222 meets the single 401, and the second is the same call made again for the
  // guest.
  await expect.poll(cardCalls).toEqual([undefined, '196579', '333222', '333222']);
  await expect(tab(page, 'هوش مصنوعی').first()).toHaveAttribute('aria-selected', 'true');
});

test('tabs that the platform names begin at the right', async ({ page, server }) => {
  await server.reply({ path: 'v1/product/category', delay: 500 });
  await page.goto('/');
  const english = tab(page, 'زبان انگلیسی');
  await reach(page, english);
  await tab(page, 'زبان فرانسوی').click();
  await expect(english).not.toBeInViewport();
});
