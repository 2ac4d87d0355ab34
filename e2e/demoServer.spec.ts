import { expect, test } from './fixtures';

test('every course on the demo platform has a cover', async ({ request }) => {
  const list = await request.get('/api/v1/home/cards/mostRateProductMonetary?count=100');
  const { data } = await list.json();
  for (const { title, png_featured_image } of data.products) {
    const cover = await request.get(png_featured_image);
    expect(await cover.text(), title).toContain('</svg>');
  }
});

test('a test decides how the next call is answered, and when', async ({ page, server }) => {
  const message = 'این آموزش بازبینی می‌شود.';
  const path = 'v1/product/1014/show';
  await server.reply({ path, status: 404, body: { message }, delay: 800, times: 1 });
  const answer = page.waitForResponse(`**/${path}*`);

  await page.goto('/courses/1014');
  await expect(page.getByText(message)).toBeVisible();
  expect((await answer).request().timing().responseStart).toBeGreaterThan(800);

  await page.getByRole('button', { name: 'تلاش دوباره' }).click();
  await expect(page.getByRole('button', { name: 'افزودن به سبد خرید' }).first()).toBeVisible();
});
