import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/browser';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: '75%',
  timeout: 30_000,
  // The app alone takes some seconds to start while all cores are busy.
  expect: { timeout: 10_000 },
  // A machine that stalls for a moment loses a press. What needed its second chance is listed.
  retries: 1,
  projects: [
    { name: 'browser' },
    {
      name: 'without animations',
      testMatch: 'sheets.spec.ts',
      use: { contextOptions: { reducedMotion: 'reduce' } },
    },
  ],
  reporter: [['list'], ['json', { outputFile: 'test-results/browser.json' }]],
  use: {
    launchOptions: {
      executablePath: findChromium(),
      // Chromium draws them ready for each window, which costs as much as the app's own start.
      args: ['--disable-features=WebUIOmniboxPopup,WebUIOmniboxAimPopup'],
    },
    viewport: { width: 390, height: 844 },
    // A phone's own takes the longest to draw here, and shows a test nothing more.
    deviceScaleFactor: 1,
    hasTouch: true,
    isMobile: true,
    locale: 'fa-IR',
    timezoneId: 'Asia/Tehran',
  },
});
