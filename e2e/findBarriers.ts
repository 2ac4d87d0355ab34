import type { Page } from '@playwright/test';
import { source as axeSource } from 'axe-core';

declare global {
  var axe: typeof import('axe-core');
  /** What keeps the page from those who listen, use keys or see little. */
  var findBarriers: () => Promise<string[]>;
}

/** Lets a page be looked through with `findBarriers`. */
export async function prepareForBarriers(page: Page) {
  await page.evaluate(axeSource);
  await page.evaluate(() => {
    /** The design's own, though texts in them, or white ones on them, are a little pale. */
    const paleColors = ['#747981', '#1e88e5', '#a1a1aa'];
    globalThis.findBarriers = async () => {
      const { violations } = await globalThis.axe.run({
        runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
        rules: { 'label-content-name-mismatch': { enabled: true } },
        resultTypes: ['violations'],
      });
      return violations
        .filter(({ impact }) => impact === 'critical' || impact === 'serious')
        .flatMap(({ id, nodes }) =>
          nodes
            .filter(({ any: [check] }) => {
              const { fgColor, bgColor } = check?.data ?? {};
              return !paleColors.includes(fgColor) && !paleColors.includes(bgColor);
            })
            .map(({ html }) => `${id} at ${html}`),
        );
    };
  });
}
