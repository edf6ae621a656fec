/*
 * Runs the .road.ts files under e2e once buildPages has finished, in four workers unless
 * ROAD_WORKERS gives another number, with English and the time zone of Vietnam as defaults that a
 * test may override.
 */
import { defineConfig } from '@playwright/test';
import { findTestBrowser } from './scripts/chromium';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.road.ts',
  globalSetup: './e2e/buildPages',
  outputDir: '.build/roads',
  fullyParallel: true,
  // A busy machine can be too slow for a moment.
  retries: 1,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  workers: Number(process.env.ROAD_WORKERS ?? 4),
  reporter: 'list',
  use: {
    launchOptions: { executablePath: findTestBrowser() },
    screenshot: 'only-on-failure',
    locale: 'en-US',
    timezoneId: 'Asia/Ho_Chi_Minh',
    contextOptions: { reducedMotion: 'reduce' },
  },
});
