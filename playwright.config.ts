import { defineConfig } from '@playwright/test';
import { CHROMIUM } from './tools/chromium.mjs';

export default defineConfig({
  testDir: 'browser-tests',
  globalSetup: './browser-tests/makeSample.ts',
  fullyParallel: true,
  workers: 6,
  // Generous for a busy machine; passing tests don't wait for it.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  use: {
    actionTimeout: 20_000,
    launchOptions: CHROMIUM,
    viewport: { width: 1400, height: 900 },
    screenshot: 'only-on-failure',
    // No screenshots in traces: they take as much CPU time as the tests themselves.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
});
