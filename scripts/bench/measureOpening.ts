import type { Page } from '@playwright/test';
import {
  FIRST_COVER,
  type Figure,
  medianOf,
  type OpenPage,
  PHONE_SLOWDOWN,
  timeOfHome,
} from './openPage';

const RUNS = 7;
/** In which Home comes to rest. */
const SETTLE_TIME = 2000;

/** From pressing a course's card to its title, in a browser that has opened a course before. */
export async function measureOpening(openPage: OpenPage, url: string): Promise<Figure> {
  const { page } = await openPage(PHONE_SLOWDOWN);
  const times: number[] = [];
  for (let run = 0; run <= RUNS; run += 1) {
    await page.goto(url);
    await timeOfHome(page);
    await page.waitForTimeout(SETTLE_TIME);
    const time = await openCourse(page);
    if (run > 0) times.push(time);
  }
  await page.close();
  return {
    name: `from a card to the course's title, ${PHONE_SLOWDOWN} times slower`,
    value: Math.round(medianOf(times)),
    goal: 300,
    unit: ' ms',
  };
}

async function openCourse(page: Page): Promise<number> {
  const card = page.getByRole('link').filter({ has: page.locator(FIRST_COVER) });
  const time = page.evaluate(async () => {
    const press = await new Promise<Event>((resolve) =>
      document.addEventListener('pointerup', resolve, { once: true, capture: true }),
    );
    // The title is the first heading that Home didn't have.
    const former = new Set(document.querySelectorAll('h1'));
    while (![...document.querySelectorAll('h1')].some((one) => !former.has(one))) {
      await new Promise(requestAnimationFrame);
    }
    return performance.now() - press.timeStamp;
  });
  await card.first().tap();
  return time;
}
