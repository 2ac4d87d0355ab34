/*
 * Checks the image screen with real touch events and with a picture whose request fails. Both
 * tests wait until Home is the current route, since only then can they navigate to the viewer from
 * within the page.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/**
 * Where a finger lands, and how far it travels in all; a negative dx goes left.
 */
interface Finger {
  x: number;
  dx: number;
}

/** Moves fingers along the middle of the screen. */
async function drag(page: Page, fingers: Finger[]) {
  const tools = await page.context().newCDPSession(page);
  // Step 0 puts the fingers down and steps 1 to 5 move them a fifth each: from 180 with dx -80
  // they pass 164, 148, 132 and 116 to end at 100.
  for (let step = 0; step <= 5; step += 1) {
    await tools.send('Input.dispatchTouchEvent', {
      type: step ? 'touchMove' : 'touchStart',
      touchPoints: fingers.map(({ x, dx }, id) => ({
        id,
        x: x + (dx * step) / 5,
        y: 420,
      })),
    });
    await page.waitForTimeout(20);
  }
  await tools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('a zoomed picture can be dragged sideways', async ({ page }) => {
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  await page.evaluate(() => {
    const images = [{ attachment: '/files/banners/1' }, '/files/banners/2.svg'];
    appNavigation.navigate('Image', { images });
  });
  const picture = page.locator('img[src$="banners/1"]').last();
  const box = async () => (await picture.boundingBox()) ?? { x: 0, width: 0, height: 0 };
  await expect.poll(async () => (await box()).height).toBeGreaterThan(100);

  // The fingers part from 30 to 190 pixels, about six times as far, which zooms in.
  await drag(page, [
    { x: 180, dx: -80 },
    { x: 210, dx: 80 },
  ]);
  await expect.poll(async () => (await box()).width).toBeGreaterThan(700);
  const { x } = await box();
  await drag(page, [{ x: 100, dx: 150 }]);
  await expect.poll(async () => (await box()).x).toBeGreaterThan(x + 100);
});

test("a picture that doesn't come says so, and comes when asked again", async ({ page }) => {
  await page.goto('/');
  await page.waitForFunction(() => globalThis.appNavigation?.getCurrentRoute()?.name === 'Home');
  const address = '/files/covers/1031.svg';
  await page.route(`**${address}`, (route) => route.abort());
  await page.evaluate((image) => appNavigation.navigate('Image', { images: [image] }), address);
  const retry = page.getByRole('button', { name: 'تلاش دوباره' });
  await expect(retry).toBeVisible();
  // The block must be lifted before the button is tapped, or the second request would fail as
  // well.
  await page.unroute(`**${address}`);
  await retry.tap();
  const picture = page.locator(`img[src$="${address}"]`);
  // An image that failed has a natural width of 0, so 640 proves that the picture itself came.
  await expect.poll(() => picture.evaluate((img: HTMLImageElement) => img.naturalWidth)).toBe(640);
  await expect(retry).toBeHidden();
});
