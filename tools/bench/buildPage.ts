import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { build } from 'vite';

/** Builds a page of this folder as a script, with the build settings of the client in `root`. */
export async function buildPage(root: string, file: string) {
  const result = await build({
    root,
    logLevel: 'error',
    build: {
      write: false,
      rolldownOptions: { input: join(root, 'tools/bench', file), output: { format: 'iife' } },
    },
  });
  if (!('output' in result)) throw new Error(`The build of tools/bench/${file} returned no script`);
  return result.output[0].code;
}

const ADDRESS = '/empty-page';

/** Opens an empty page at the platform's origin. */
export async function openEmptyPage(page: Page) {
  await page.route(`**${ADDRESS}`, (route) =>
    route.fulfill({ contentType: 'text/html', body: '<!doctype html><body></body>' }),
  );
  await page.goto(ADDRESS);
}
