import { flingThrough } from './measureFling';
import { type Figure, type OpenPage, timeOfHome } from './openPage';

const FLINGS = 10;
const SETTLED_AFTER = 3;

/** What Home holds on to when someone flings up and down for long. */
export async function measureMemory(openPage: OpenPage, url: string): Promise<Figure[]> {
  const { page, tools } = await openPage();
  await page.goto(url);
  await timeOfHome(page);
  await tools.send('HeapProfiler.enable');

  const sizes: number[] = [];
  for (let fling = 0; fling < FLINGS; fling += 1) {
    await flingThrough(tools, 'down');
    await flingThrough(tools, 'up');
    await tools.send('HeapProfiler.collectGarbage');
    const { usedSize } = await tools.send('Runtime.getHeapUsage');
    sizes.push(usedSize / 1_000_000);
  }
  await page.close();

  const [settled = 0] = sizes.slice(SETTLED_AFTER - 1);
  const growth = (sizes.at(-1) ?? 0) - settled;
  return [
    {
      name: `memory that flings ${SETTLED_AFTER + 1} to ${FLINGS} add`,
      value: Math.round(growth * 10) / 10,
      // What the cache and the measuring itself hold.
      goal: 0.5,
      unit: ' MB',
    },
  ];
}
