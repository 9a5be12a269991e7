const NEW_VERSION = 'There is a new version of the app. Please reload the page.';
const LOST = 'Part of the app failed to load. Please reload the page.';

/**
 * Whether a code file failed to load, judging by the messages of browsers and the bundler. Other errors come from the
 * code itself.
 */
export const isOfFile = (error: unknown) =>
  /dynamically imported|module script|MIME type|preload/.test(String(error));

/** Firefox caches a failed import and never requests the file again. */
const isRemembered = (error: unknown) => /error loading dynamically/.test(String(error));

/** The bundler preloads the files that an `import()` needs. These are the ones that failed to load. */
const lostAhead = new Set<string>();
// Unit tests run without a page.
globalThis.addEventListener?.(
  'error',
  ({ target }) => target instanceof HTMLLinkElement && lostAhead.add(target.href),
  true,
);

/** Safari's error doesn't name the file. If the page's entry file is gone, so are all others of its version. */
function filesIn(error: unknown): Iterable<string> {
  const named = /https?:\S+/.exec(String(error));
  if (named) return named;
  const first = document.querySelector<HTMLScriptElement>('script[type=module][src]');
  const ahead = document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]');
  // A preloading link doesn't fail if the server responds with an HTML page instead of the file.
  const suspects = /MIME type/.test(String(error)) ? Array.from(ahead, ({ href }) => href) : lostAhead;
  return [...(first ? [first.src] : []), ...suspects];
}

/** Some file stores respond with 403 for missing files. Any other error may be temporary. */
const MISSING = [403, 404, 410];

/** Bypasses the cache: Safari would reuse the failed response, even after a reload. */
async function isGone(file: string) {
  const { ok, status, headers } = await fetch(file, { cache: 'reload' });
  if (ok) lostAhead.delete(file);
  else if (!MISSING.includes(status)) throw new Error(`The server responded with status ${status}`);
  // Some servers respond with the start page instead of an error.
  return !ok || headers.get('content-type')?.includes('html');
}

/**
 * Returns why only a reloaded page can get the code that an `import()` failed to load, or undefined if a retry may
 * help. A tab can stay open for weeks, and a new deployment removes the old files.
 */
export async function findDeadEnd(error: unknown) {
  if (!isOfFile(error)) return undefined;
  try {
    for (const file of filesIn(error)) if (await isGone(file)) return NEW_VERSION;
    return isRemembered(error) ? LOST : undefined;
  } catch {
    return undefined;
  }
}
