import type { CDPSession, Page } from '@playwright/test';

/** What was measured, and the most that it may be. */
export interface Figure {
  name: string;
  value: number;
  goal: number;
  unit?: string;
}

export type OpenPage = (slowdown?: number) => Promise<{ page: Page; tools: CDPSession }>;

/** How much slower than this machine a cheap phone is. */
export const PHONE_SLOWDOWN = 4;

export const FIRST_COVER = 'img[src*="/files/covers/"]';

/** Waits until an element can be seen, and says when that was, counted from the page's start. */
export async function timeOf(page: Page, selector: string): Promise<number> {
  const time = await page.waitForFunction((wanted) => {
    const isSeen = document.querySelector(wanted)?.checkVisibility();
    return isSeen && performance.now();
  }, selector);
  return Number(await time.jsonValue());
}

/** Home with the cards of its first section. */
export const timeOfHome = (page: Page) => timeOf(page, FIRST_COVER);

export const medianOf = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
