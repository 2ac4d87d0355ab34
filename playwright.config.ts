import { execFileSync } from 'node:child_process';
import { defineConfig } from '@playwright/test';

const findChromium = () => execFileSync('which', ['chromium']).toString().trim();

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  timeout: 30_000,
  reporter: [['list'], ['json', { outputFile: 'test-results/browser.json' }]],
  use: {
    launchOptions: { executablePath: process.env.CHROMIUM ?? findChromium() },
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    isMobile: true,
    locale: 'fa-IR',
    timezoneId: 'Asia/Tehran',
  },
});
