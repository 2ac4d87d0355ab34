import type { CDPSession, Page } from '@playwright/test';
import { signIn } from '../../e2e/signIn';
import { FIRST_COVER, type Figure, type OpenPage, PHONE_SLOWDOWN, timeOfHome } from './openPage';

const SWIPE = { x: 195, y: 700, speed: 6000 };
const SWIPE_LENGTH = 3000;
/** In which replies arrive and the last cards are drawn. */
const SETTLE_TIME = 2000;
const ONE_FRAME = 17;
const OWN_COURSES = 200;

declare global {
  var isFlung: boolean;
  var longTasks: number[];
}

/** Flings through all of a page, or back up. */
export async function flingThrough(tools: CDPSession, direction: 'down' | 'up') {
  const yDistance = direction === 'down' ? -SWIPE_LENGTH : SWIPE_LENGTH;
  for (let swipe = 0; swipe < 3; swipe += 1) {
    await tools.send('Input.synthesizeScrollGesture', { ...SWIPE, yDistance });
  }
}

/** How smoothly lists scroll: the first time, when everything is drawn, and from then on. */
export async function measureFling(openPage: OpenPage, url: string): Promise<Figure[]> {
  const home = await measureFirstFling(openPage, url, 'Home', (page) => page.goto(url));
  const nextFling = await measureFrames(home.page, () => flingThrough(home.tools, 'up'));
  await home.page.close();

  const results = await measureFirstFling(openPage, url, '30 results', async (page) => {
    await page.goto(`${url}/explore`);
    await page.getByRole('search').click();
    await page.getByPlaceholder('جستجوی آموزش...').fill('انگل');
    await page.getByRole('button', { name: 'زبان انگلیسی', exact: true }).click();
  });
  await results.page.close();

  const own = await measureFirstFling(openPage, url, `${OWN_COURSES} own courses`, async (page) => {
    await signIn(page);
    await giveCourses(url);
    await page.goto(`${url}/my-account`);
  });
  await own.page.close();
  await fetch(`${url}/__demo/replies`, { method: 'DELETE' });

  return [
    home.figure,
    { name: '95 % of frames, next fling', value: nextFling, goal: ONE_FRAME, unit: ' ms' },
    results.figure,
    own.figure,
    {
      name: `longest task of the first fling, ${PHONE_SLOWDOWN} times slower`,
      value: await measureLongestTask(openPage, url),
      goal: 100,
      unit: ' ms',
    },
  ];
}

/** The goal is what this machine can do: as smooth as a plain page with the same pictures. */
async function measureFirstFling(
  openPage: OpenPage,
  url: string,
  name: string,
  openList: (page: Page) => Promise<unknown>,
) {
  const { page, tools } = await openPage();
  const pictures = new Set<string>();
  page.on('request', (request) => {
    if (request.resourceType() === 'image') pictures.add(request.url());
  });
  await openList(page);
  // Home may lie beneath the list, with covers of its own.
  await page.locator(FIRST_COVER).filter({ visible: true }).first().waitFor();
  await page.waitForTimeout(SETTLE_TIME);
  const value = await measureFrames(page, () => flingThrough(tools, 'down'));
  await page.waitForTimeout(SETTLE_TIME);

  const plainFling = await measurePlainFling(openPage, url, [...pictures]);
  const figure: Figure = {
    name: `95 % of frames, first fling through ${name}`,
    value,
    goal: Math.max(ONE_FRAME, plainFling),
    unit: ' ms',
  };
  return { page, tools, figure };
}

async function measurePlainFling(openPage: OpenPage, url: string, pictures: string[]) {
  const { page, tools } = await openPage();
  await page.goto(`${url}/api/health`);
  const images = pictures.map((address) => `<img loading="lazy" src="${address}">`).join('');
  await page.setContent(
    `<meta name="viewport" content="width=device-width">
    <style>img { width: 160px; height: 91px; margin: 8px 8px 160px; object-fit: cover }</style>${images}`,
  );
  await page.waitForTimeout(SETTLE_TIME);
  const frames = await measureFrames(page, () => flingThrough(tools, 'down'));
  await page.close();
  return frames;
}

/** Answers as if the person owned many courses, each with a picture of its own. */
async function giveCourses(url: string) {
  const reply = await fetch(`${url}/api/v1/user/profile/products`, {
    headers: { Authorization: 'Bearer demo-token-1' },
  });
  const { data } = await reply.json();
  const products = Array.from({ length: OWN_COURSES }, (_, index) => ({
    ...data.products[index % data.products.length],
    id: 1001 + index,
  }));
  const body = { status: true, data: { ...data, products }, pagination: { total: OWN_COURSES } };
  await fetch(`${url}/__demo/replies`, {
    method: 'POST',
    body: JSON.stringify({ path: 'v1/user/profile/products', body }),
  });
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
  const { page, tools } = await openPage(PHONE_SLOWDOWN);
  await page.goto(url);
  await timeOfHome(page);
  await page.waitForTimeout(SETTLE_TIME);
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
