import { expect, type Page } from '@playwright/test';

/** Only a signed-in user reaches the profile; others are asked to sign in. */
export async function expectSignedIn(page: Page) {
  const profile = page.getByRole('tab', { name: 'پروفایل' });
  // A slow browser may still be stepping back through its history, which undoes a press.
  await expect(async () => {
    await profile.click({ timeout: 5000 });
    await expect(profile).toHaveAttribute('aria-selected', 'true', { timeout: 1000 });
  }).toPass();
}
