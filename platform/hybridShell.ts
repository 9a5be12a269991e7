import { join } from 'node:path';
import type { Hono } from 'hono';

const ROOT = join(import.meta.dirname, '..');

const STAND_INS = ['android', 'ios', 'desktop'];

const made = new Map<string, Promise<string>>();

/** Bundles a stand-in from `shells` as a script that runs before the app. */
export function standIn(name: string) {
  const script = made.get(name) ?? makeStandIn(name);
  made.set(name, script);
  return script;
}

async function makeStandIn(name: string) {
  const { build } = await import('vite');
  const result = await build({
    root: ROOT,
    configFile: false,
    logLevel: 'warn',
    build: {
      write: false,
      minify: false,
      rolldownOptions: { input: join(ROOT, 'shells', `${name}.ts`), output: { format: 'iife' } },
    },
  });
  if (!('output' in result)) throw new Error(`The build of shells/${name}.ts returned no script`);
  return result.output[0].code;
}

/**
 * Serves the phone app's bridge script, which is empty in an ordinary browser. With `?shell=android`, `ios` or
 * `desktop` in the page's URL, it is the stand-in for that shell.
 */
export function serveHybridShell(app: Hono) {
  app.get('/hybrid-shell.js', async (context) => {
    const page = context.req.header('referer');
    const name = page ? new URL(page).searchParams.get('shell') : null;
    const script = name && STAND_INS.includes(name) ? await standIn(name) : '';
    return context.body(script, 200, {
      'Content-Type': 'text/javascript',
      'Cache-Control': 'no-store',
    });
  });
}
