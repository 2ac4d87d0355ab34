/*
 * Checks the demo platform that the other tests lean on: its covers, its replaceable answers and
 * who may replace them. Most calls go straight to the server; one test opens a page to see a
 * replaced answer arrive there.
 */
import { expect, test } from './fixtures';

test('every course on the demo platform has a cover', async ({ request }) => {
  const list = await request.get('/api/v1/home/cards/mostRateProductMonetary?count=100');
  const { data } = await list.json();
  for (const { title, png_featured_image } of data.products) {
    const cover = await request.get(png_featured_image);
    // The closing tag shows that the picture arrived to its end. The title is passed along to name
    // the course if the check fails.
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
  // `responseStart` counts milliseconds from the start of the request, so the delay of 800 must be
  // contained in it.
  expect((await answer).request().timing().responseStart).toBeGreaterThan(800);

  await page.getByRole('button', { name: 'تلاش دوباره' }).click();
  await expect(page.getByRole('button', { name: 'افزودن به سبد خرید' }).first()).toBeVisible();
});

test('another web site can neither read nor steer it', async ({ request, server }) => {
  const steer = { data: { path: 'v1/user/profile', body: { data: { first_name: 'x' } } } };
  // Browsers send the word `null` as the origin of pages without one of their own, such as
  // sandboxed frames.
  for (const origin of ['https://example.com', 'null']) {
    const reply = await request.post('/__demo/replies', { ...steer, headers: { origin } });
    expect(reply.status()).toBe(403);
  }
  const own = { origin: server.url };
  // The same body passes with the server's own origin, so it was the origin that brought the 403.
  expect((await request.post('/__demo/replies', { ...steer, headers: own })).status()).toBe(200);
});
