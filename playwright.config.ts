import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.road.ts',
  globalSetup: './e2e/buildPages',
  outputDir: '.build/roads',
  fullyParallel: true,
  retries: 1, // a busy machine can be too slow for a moment
  workers: Number(process.env.ROAD_WORKERS ?? 4),
  reporter: 'list',
  use: {
    launchOptions: { executablePath: findChromium() },
    screenshot: 'only-on-failure',
    locale: 'en-US',
    timezoneId: 'Asia/Ho_Chi_Minh',
    contextOptions: { reducedMotion: 'reduce' },
  },
});
