import type { Page } from '@playwright/test';

/** The user was in another app, such as the bank's page, and comes back. */
export const returnToApp = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
