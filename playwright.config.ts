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
  // A busy machine may miss a deadline once; the report then calls the test flaky.
  retries: process.env.CI ? 1 : 0,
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
