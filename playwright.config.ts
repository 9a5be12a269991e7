import { defineConfig } from '@playwright/test';
import { CHROMIUM } from './tools/chromium.mjs';

export default defineConfig({
  testDir: 'browser-tests',
  globalSetup: './browser-tests/makeSample.ts',
  fullyParallel: true,
  workers: 4,
  timeout: 30_000,
  use: {
    launchOptions: CHROMIUM,
    viewport: { width: 1400, height: 900 },
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
