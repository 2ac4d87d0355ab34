import type { CDPSession, Page } from '@playwright/test';
import { type Figure, type OpenPage, PHONE_SLOWDOWN, timeOfHome } from './openPage';

const SWIPE = { x: 195, y: 700, speed: 6000 };
const SWIPE_LENGTH = 3000;
/** In which replies arrive and the last cards are drawn. */
const SETTLE_TIME = 2000;

declare global {
  var isFlung: boolean;
  var longTasks: number[];
}

/** Flings through all of Home, or back up. */
export async function flingThrough(tools: CDPSession, direction: 'down' | 'up') {
  const yDistance = direction === 'down' ? -SWIPE_LENGTH : SWIPE_LENGTH;
  for (let swipe = 0; swipe < 3; swipe += 1) {
    await tools.send('Input.synthesizeScrollGesture', { ...SWIPE, yDistance });
  }
}

/** How smoothly Home scrolls: the first time, when every section is drawn, and from then on. */
export async function measureFling(openPage: OpenPage, url: string): Promise<Figure[]> {
  const { page, tools } = await openHome(openPage, url);
  const firstFling = await measureFrames(page, () => flingThrough(tools, 'down'));
  await page.waitForTimeout(SETTLE_TIME);
  const nextFling = await measureFrames(page, () => flingThrough(tools, 'up'));
  await page.close();

  return [
    { name: '95 % of frames, first fling', value: firstFling, goal: 17, unit: ' ms' },
    { name: '95 % of frames, next fling', value: nextFling, goal: 17, unit: ' ms' },
    {
      name: `longest task of the first fling, ${PHONE_SLOWDOWN} times slower`,
      value: await measureLongestTask(openPage, url),
      goal: 100,
      unit: ' ms',
    },
  ];
}

async function openHome(openPage: OpenPage, url: string, slowdown?: number) {
  const opened = await openPage(slowdown);
  await opened.page.goto(url);
  await timeOfHome(opened.page);
  await opened.page.waitForTimeout(SETTLE_TIME);
  return opened;
}

/** The time that 95 % of the page's frames keep within. */
async function measureFrames(page: Page, fling: () => Promise<void>): Promise<number> {
  const frames = page.evaluate(async () => {
    globalThis.isFlung = false;
    const lengths: number[] = [];
    let last = await new Promise(requestAnimationFrame);
    while (!globalThis.isFlung) {
      const next = await new Promise(requestAnimationFrame);
      lengths.push(next - last);
      last = next;
    }
    return lengths;
  });
  await fling();
  await page.evaluate(() => {
    globalThis.isFlung = true;
  });
  const lengths = (await frames).toSorted((a, b) => a - b);
  return Number((lengths[Math.floor(lengths.length * 0.95)] ?? 0).toFixed(1));
}

async function measureLongestTask(openPage: OpenPage, url: string): Promise<number> {
  const { page, tools } = await openHome(openPage, url, PHONE_SLOWDOWN);
  await page.evaluate(() => {
    globalThis.longTasks = [0];
    new PerformanceObserver((list) => {
      globalThis.longTasks.push(...list.getEntries().map(({ duration }) => duration));
    }).observe({ type: 'longtask' });
  });
  await flingThrough(tools, 'down');
  await page.waitForTimeout(SETTLE_TIME);
  const durations = await page.evaluate(() => globalThis.longTasks);
  await page.close();
  return Math.max(...durations);
}
