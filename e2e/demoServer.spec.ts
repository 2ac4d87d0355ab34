import { expect, test } from './fixtures';

test('the app opens in Persian, from one address', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('سوروندا').first()).toBeVisible();
});

test('every course on the demo platform has a cover', async ({ request }) => {
  const list = await request.get('/api/v1/home/cards/mostRateProductMonetary?count=100');
  const { data } = await list.json();
  for (const { title, png_featured_image } of data.products) {
    const cover = await request.get(png_featured_image);
    expect(await cover.text(), title).toContain('</svg>');
  }
});
