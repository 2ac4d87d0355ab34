import type { Page } from '@playwright/test';
import { expect } from './fixtures';

/** A message lies over the buttons at first; one that comes up under a finger takes the press. */
export const expectGone = (page: Page, message: string | RegExp) =>
  expect(page.getByText(message)).toHaveCount(0, { timeout: 15_000 });
