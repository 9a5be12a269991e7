const NEW_VERSION = 'There is a new version of the app. Please reload the page.';
const LOST = 'A part of the app got lost on the way. Please reload the page.';

/** As the browsers and the build say it. Any other failure is one of the code itself. */
export const isOfFile = (error: unknown) =>
  /dynamically imported|module script|MIME type|preload/.test(String(error));

/** Firefox never asks again for what once got lost. */
const isRemembered = (error: unknown) => /error loading dynamically/.test(String(error));

/** Safari doesn't say which file it misses. The page's first one goes with all others of its version. */
const fileIn = (error: unknown) =>
  /https?:\S+/.exec(String(error))?.[0] ??
  document.querySelector<HTMLScriptElement>('script[type=module][src]')?.src;

/**
 * Tells why only a page that is loaded anew can get the code that an `import()` has failed for; nothing where another try
 * may bring it. A tab can stay open for weeks, and with a new version the files of the old one are gone.
 */
export async function findDeadEnd(error: unknown) {
  const file = isOfFile(error) && fileIn(error);
  if (!file) return undefined;
  try {
    // Safari would go on with a wrong answer from its memory, even after a reload.
    const { ok, status, headers } = await fetch(file, { cache: 'reload' });
    const isStartPage = ok && headers.get('content-type')?.includes('html');
    if (isStartPage || [403, 404, 410].includes(status)) return NEW_VERSION;
    return ok && isRemembered(error) ? LOST : undefined;
  } catch {
    return undefined;
  }
}
