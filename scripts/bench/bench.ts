import { type Browser, chromium } from '@playwright/test';
import { startServer } from '../../demo-server/startServer';
import playwrightConfig from '../../playwright.config';
import { build } from '../build';
import { measureFling } from './measureFling';
import { measureMemory } from './measureMemory';
import { measureOpening } from './measureOpening';
import { measureRequests } from './measureRequests';
import { measureStart } from './measureStart';
import { measureStudy } from './measureStudy';
import type { Figure, OpenPage } from './openPage';

const { launchOptions, ...phone } = playwrightConfig.use ?? {};

/** A page in a browser that has never seen the app. */
const openPageOf =
  (browser: Browser): OpenPage =>
  async (slowdown = 1) => {
    const context = await browser.newContext({ ...phone, deviceScaleFactor: 2 });
    const page = await context.newPage();
    const tools = await context.newCDPSession(page);
    await tools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    return { page, tools };
  };

/** Measures how fast Home is and how quiet a course is, and prints each figure beside its goal. */
async function bench() {
  await build('web');
  await build('emptyPage');
  const app = await startServer({ port: 0 });
  const emptyPage = await startServer({ port: 0, appFolder: 'dist/emptyPage' });
  const browser = await chromium.launch(launchOptions);
  const openPage = openPageOf(browser);

  const figures: Figure[] = [
    ...(await measureStart(openPage, app.url, emptyPage.url)),
    ...(await measureFling(openPage, app.url)),
    await measureOpening(openPage, app.url),
    ...(await measureMemory(openPage, app.url)),
    ...(await measureRequests(openPage, app.url)),
    ...(await measureStudy(openPage, app.url)),
  ];
  await browser.close();
  app.close();
  emptyPage.close();

  console.log();
  for (const { name, value, goal, unit = '' } of figures) {
    const mark = value <= goal ? '✓' : '✗';
    console.log(`${mark} ${name}: ${value}${unit} (goal: at most ${goal}${unit})`);
  }
}

bench();
