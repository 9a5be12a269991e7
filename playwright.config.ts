import { defineConfig } from '@playwright/test';
import { CHROMIUM } from './tools/chromium.mjs';

export default defineConfig({
  testDir: 'browser-tests',
  globalSetup: './browser-tests/makeSample.ts',
  fullyParallel: true,
  workers: 6,
  // Long enough for a machine that does other work too; a test that passes waits for none of it.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  use: {
    actionTimeout: 20_000,
    launchOptions: CHROMIUM,
    viewport: { width: 1400, height: 900 },
    screenshot: 'only-on-failure',
    // Without a film of every test: it took as much of the machine as the tests themselves.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
});
