import { spawnSync } from 'node:child_process';
import { chromium } from '@playwright/test';

/** The browser that is here already; without one the test library takes its own. */
export const findChromium = (): string | undefined =>
  process.env.CHROMIUM ||
  spawnSync('which', ['chromium'], { encoding: 'utf8' }).stdout?.trim() ||
  undefined;

const run = (command: string) => spawnSync(command, { shell: true, stdio: 'inherit' }).status === 0;

async function canStart(): Promise<boolean> {
  try {
    const browser = await chromium.launch({ executablePath: findChromium() });
    await browser.close();
    return true;
  } catch {
    return false;
  }
}

/** Sees to it that the browser tests find a browser, and tells whether they will. */
export async function prepareBrowser(): Promise<boolean> {
  if (await canStart()) return true;
  if (process.env.CHROMIUM) return false;
  if (run('npx playwright install chromium')) {
    // A bare system lacks the libraries that the browser needs.
    return (await canStart()) || (run('npx playwright install-deps chromium') && canStart());
  }
  const install = 'DEBIAN_FRONTEND=noninteractive apt-get install -y --no-install-recommends';
  return run(`apt-get update && ${install} chromium`) && canStart();
}
