import type { Plugin } from 'vite';

/** What a signed-in member needs besides the start page's own code. */
const CHUNKS = ['signedIn', 'login'];

/**
 * Has the start page fetch the signed-in application at once where a session is stored. Its own code would only ask for
 * it after it has come itself, which on a slow line takes as long again.
 */
export function startAhead(): Plugin {
  let base = '/';
  return {
    name: 'start-ahead',
    apply: 'build',
    configResolved: (config) => {
      base = config.base;
    },
    transformIndexHtml: {
      order: 'post',
      handler: (_html, { bundle }) => {
        const files = Object.values(bundle ?? {})
          .filter((chunk) => CHUNKS.includes(chunk.name ?? ''))
          .map(({ fileName }) => `${base}${fileName}`);
        const children = `
      try {
        if (localStorage.session_key || /session_key=./.test(document.cookie))
          for (const href of ${JSON.stringify(files)})
            document.head.append(Object.assign(document.createElement('link'), { rel: 'modulepreload', href }));
      } catch {}
    `;
        return [{ tag: 'script', children, injectTo: 'head-prepend' }];
      },
    },
  };
}
