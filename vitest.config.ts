import react from '@vitejs/plugin-react';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { CHROMIUM } from './tools/chromium.mjs';
import { importedPackages } from './tools/importedPackages.ts';
import { namedIcons } from './tools/namedIcons.ts';
import { alias } from './vite.config.ts';

/** `*.test.ts` runs in Node, `*.test.tsx` on a page in a real browser. */
export default defineConfig({
  plugins: [namedIcons()],
  resolve: { alias },
  cacheDir: '.data/vitest',
  test: {
    // Generous for a busy machine.
    testTimeout: 120_000,
    expect: { poll: { timeout: 15_000 } },
    browser: { connectTimeout: 300_000 },
    setupFiles: './tools/waitTimeouts.ts',
    projects: [
      {
        extends: true,
        test: { name: 'node', include: ['{app,platform}/**/*.test.ts'], environment: 'node' },
      },
      {
        extends: true,
        plugins: [react({ jsxImportSource: '@emotion/react' })],
        optimizeDeps: { include: importedPackages() },
        test: {
          name: 'page',
          include: ['app/**/*.test.tsx'],
          globalSetup: './tools/testOrganisations.ts',
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({ launchOptions: CHROMIUM }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
    ],
  },
});
