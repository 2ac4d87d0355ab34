import type { Page } from '@playwright/test';

/** Opens every page as Sara, who owns some courses, without the sign-in screens. */
export const signIn = (page: Page) =>
  page.addInitScript(() => {
    localStorage.setItem('sorv-default-storage/token', 'demo-token-1');
    localStorage.setItem('sorv-default-storage/userid', '1');
  });
