import type { Locator } from '@playwright/test';

/** A hasty double press: the second one meets whatever stands there by then. */
export async function pressTwice(target: Locator) {
  // A page that has just opened takes no presses yet.
  await target.click({ trial: true });
  await target.evaluate(async (element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const press = () =>
      document
        .elementFromPoint(left + width / 2, top + height / 2)
        ?.closest<HTMLElement>('button, a, [role="tab"]')
        ?.click();
    press();
    // In the page itself: a busy machine would make two slow presses of it.
    await new Promise((resolve) => setTimeout(resolve, 100));
    press();
  });
}
