/*
 * Checks how HTML from the server is shown in frames. The tests open a gallery section, work
 * inside its frame and then read the outcome on the surrounding page, where a tapped link appears
 * as JSON. So they cover both sides: what the frame may do, and what the page accepts from it.
 */
import { expect, test } from './fixtures';

test('server HTML is shown whole, tells which link is tapped and reaches nothing of the app', async ({
  page,
  galleryUrl,
}) => {
  await page.goto(`${galleryUrl}/?section=AppHtml`);
  const frame = page.frameLocator('iframe').first();

  // The bold text inside a link counts as the link.
  await frame.getByText('صفحه بیرونی').click();
  await expect(page.getByText('{"url":"https://example.com/page"}')).toBeVisible();

  // The frame must be as tall as its text. Were it 40 pixels too short, the result would be -40
  // and the end would be cut off.
  const room = await frame.locator('html').evaluate((root) => innerHeight - root.scrollHeight);
  expect(room).toBe(0);
  // Touching localStorage throws in a frame that is kept apart from the app's origin, hence the
  // catch.
  const storage = await frame.locator('html').evaluate(() => {
    try {
      return localStorage.length;
    } catch {
      return 'refused';
    }
  });
  expect(storage).toBe('refused');
});

test('no script runs that came with the text', async ({ page, galleryUrl }) => {
  await page.goto(`${galleryUrl}/?section=AppHtmlEdges`);
  const body = page.frameLocator('iframe').first().locator('body');
  await expect(body).toContainText('Read more.');
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // This says something only because the text was awaited above; an empty frame would pass it too.
  await expect(body).not.toContainText('foreign');
});

test('nobody but the app speaks for the page, wherever it was led', async ({
  page,
  galleryUrl,
}) => {
  await page.goto(`${galleryUrl}/?section=AppHtmlEdges`);
  const frame = page.frameLocator('iframe').first();
  // A message from inside the frame claims a height of 5000, in place of the app's own script.
  await frame
    .locator('html')
    .evaluate(() => parent.postMessage(JSON.stringify({ height: 5_000 }), '*'));
  // Waiting for the link's result gives the page time to act on the claimed height before the
  // frame is measured.
  await frame.getByText('پیوندی به همین سایت').click();
  await expect(page.getByText('{"url":"https://sorvenda.org/about"}')).toBeVisible();
  expect((await page.locator('iframe').first().boundingBox())?.height).toBeLessThan(5_000);
});

test('a link without a host leads to the web site, and a fragment that never ends is shown', async ({
  page,
  galleryUrl,
}) => {
  await page.goto(`${galleryUrl}/?section=AppHtmlEdges`);
  const frame = (number: number) => page.frameLocator('iframe').nth(number);
  await frame(0).getByText('پیوندی به همین سایت').click();
  await expect(page.getByText('{"url":"https://sorvenda.org/about"}')).toBeVisible();

  for (const unclosed of [1, 2, 3, 4]) {
    await expect(frame(unclosed).getByText('متن پیش از')).toBeVisible();
  }
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('an English text has its signs at its own end, and a missing picture leaves no gap', async ({
  page,
  galleryUrl,
}) => {
  await page.goto(`${galleryUrl}/?section=AppHtmlEdges`);
  const frame = page.frameLocator('iframe').first();
  /** Whether a sign stands right of the letter before it. */
  const isRight = (text: string, sign: string) =>
    frame.getByText(text).evaluate((element, searched) => {
      // The element must begin with a text node, and the sign can't be its first character, as the
      // one before it is measured too.
      const node = element.firstChild as Text;
      const placeOf = (index: number) => {
        const range = document.createRange();
        range.setStart(node, index);
        range.setEnd(node, index + 1);
        return range.getBoundingClientRect().left;
      };
      const index = node.data.indexOf(searched);
      return placeOf(index) > placeOf(index - 1);
    }, sign);
  await expect.poll(() => isRight('Read more.', '.')).toBe(true);
  await expect.poll(() => isRight('هم هست', '+')).toBe(true);
  await expect(frame.locator('img')).toHaveCount(0);
});
