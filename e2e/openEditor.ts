import type { Locator } from '@playwright/test';

/**
 * Opens an editor by its button, and waits until it takes presses: over a frame in a sheet the runner doesn't
 * see what takes them first, and would press at once.
 */
export async function openEditor(button: Locator) {
  await button.click();
  await button.page().locator('iframe').last().hover();
}
