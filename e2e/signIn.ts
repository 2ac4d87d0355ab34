import type { Page } from '@playwright/test';

/** Opens every page as Sara, who owns some courses, or as another account, without the sign-in screens. */
export const signIn = (page: Page, accountId = 1) =>
  page.addInitScript((id) => {
    localStorage.setItem('sorv-default-storage/token', `demo-token-${id}`);
    localStorage.setItem('sorv-default-storage/userid', String(id));
  }, accountId);
