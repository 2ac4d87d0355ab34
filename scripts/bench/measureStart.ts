import {
  type Figure,
  medianOf,
  type OpenPage,
  PHONE_SLOWDOWN,
  timeOf,
  timeOfHome,
} from './openPage';

const RUNS = 7;

/** From the address to Home with its first cards, beside a page that only loads the same libraries. */
export async function measureStart(
  openPage: OpenPage,
  appUrl: string,
  emptyPageUrl: string,
): Promise<Figure[]> {
  const homeTimes: number[] = [];
  const emptyTimes: number[] = [];

  // By turns, so that whatever else the machine does slows both.
  for (let run = 0; run < RUNS; run += 1) {
    const empty = await openPage(PHONE_SLOWDOWN);
    await empty.page.goto(emptyPageUrl);
    emptyTimes.push(await timeOf(empty.page, '[data-testid="empty"]'));
    await empty.page.close();

    const home = await openPage(PHONE_SLOWDOWN);
    await home.page.goto(appUrl);
    homeTimes.push(await timeOfHome(home.page));
    await home.page.close();
  }

  const ratio = medianOf(homeTimes) / medianOf(emptyTimes);
  const scriptBytes = await countScriptBytes(openPage, appUrl);
  return [
    { name: 'start of Home, in starts of an empty page', value: round(ratio, 2), goal: 1.5 },
    { name: 'JavaScript before Home', value: round(scriptBytes / 1000), goal: 650, unit: ' kB' },
  ];
}

/** In a run of its own: recording the network slows the page. */
async function countScriptBytes(openPage: OpenPage, appUrl: string): Promise<number> {
  const { page, tools } = await openPage(PHONE_SLOWDOWN);
  const scripts = new Set<string>();
  let bytes = 0;
  await tools.send('Network.enable');
  tools.on('Network.responseReceived', ({ type, requestId }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  tools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  await page.goto(appUrl);
  await timeOfHome(page);
  await page.close();
  return bytes;
}

const round = (value: number, digits = 0) => Number(value.toFixed(digits));
