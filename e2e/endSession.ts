import type { Page } from '@playwright/test';
import { type DemoServer, expect } from './fixtures';
import { returnToApp } from './returnToApp';

/** The platform no longer knows who is signed in, as the app learns with its next call. */
export async function endSession(page: Page, server: DemoServer) {
  await server.reply({ path: 'v1/*', method: 'GET', status: 401 });
  await expect(async () => {
    await returnToApp(page);
    expect(await page.evaluate(() => localStorage['sorv-default-storage/token'])).toBeUndefined();
  }).toPass();
}
