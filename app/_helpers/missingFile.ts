const NEW_VERSION = 'There is a new version of the app. Please reload the page.';
const LOST = 'Part of the app failed to load. Please reload the page.';

/** As the browsers and the build say it. Any other failure is one of the code itself. */
export const isOfFile = (error: unknown) =>
  /dynamically imported|module script|MIME type|preload/.test(String(error));

/** Firefox never asks again for what once got lost. */
const isRemembered = (error: unknown) => /error loading dynamically/.test(String(error));

/** The build has links fetch ahead what an `import()` needs. These files got lost there. */
const lostAhead = new Set<string>();
// Tests of plain logic have no page.
globalThis.addEventListener?.(
  'error',
  ({ target }) => target instanceof HTMLLinkElement && lostAhead.add(target.href),
  true,
);

/** Safari doesn't name the file. The page's first one goes with all others of its version. */
function filesIn(error: unknown): Iterable<string> {
  const named = /https?:\S+/.exec(String(error));
  if (named) return named;
  const first = document.querySelector<HTMLScriptElement>('script[type=module][src]');
  const ahead = document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]');
  // Another page in place of the file is no loss for a link.
  const suspects = /MIME type/.test(String(error)) ? Array.from(ahead, ({ href }) => href) : lostAhead;
  return [...(first ? [first.src] : []), ...suspects];
}

/** Some stores forbid what isn't there. Any other refusal may end. */
const MISSING = [403, 404, 410];

/** Asks for the file anew: Safari would go on with what it once got, even after a reload. */
async function isGone(file: string) {
  const { ok, status, headers } = await fetch(file, { cache: 'reload' });
  if (ok) lostAhead.delete(file);
  else if (!MISSING.includes(status)) throw new Error(`The server answered ${status}`);
  // A server may give the start page for what it doesn't have.
  return !ok || headers.get('content-type')?.includes('html');
}

/**
 * Tells why only a page that is loaded anew can get the code that an `import()` has failed for; nothing where another try
 * may bring it. A tab can stay open for weeks, and with a new version the files of the old one are gone.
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
