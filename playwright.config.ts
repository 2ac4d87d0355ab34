import { spawnSync } from 'node:child_process';
import { defineConfig } from '@playwright/test';

function findChromium(): string {
  const path = process.env.CHROMIUM || spawnSync('which', ['chromium']).stdout.toString().trim();
  if (path) return path;
  console.error('The browser tests need Chromium on the PATH, or its place in CHROMIUM.');
  process.exit(1);
}

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  timeout: 30_000,
  reporter: [['list'], ['json', { outputFile: 'test-results/browser.json' }]],
  use: {
    launchOptions: { executablePath: findChromium() },
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'fa-IR',
    timezoneId: 'Asia/Tehran',
  },
});
