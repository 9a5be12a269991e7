import type { Plugin } from 'vite';

/** The chunks of the app in the order in which a page needs them. */
const PARTS = ['react', 'app'];
const PARTS_OF_MEMBERS = [...PARTS, 'signedIn', 'appShell'];
const PARTS_OF_OTHERS = [...PARTS, 'login'];

/**
 * Preloads the chunks that the entry script would otherwise request only after it has loaded, which doubles the time
 * on a slow network. Loads two at a time, of different sizes: more would delay each other, and with one the network
 * would be idle between two files.
 */
export function preloadChunks(): Plugin {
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
        const chunks = Object.values(bundle ?? {});
        const fileOf = (part: string) => {
          const chunk = chunks.find(({ name }) => name === part);
          if (!chunk) throw new Error(`No chunk is named "${part}": check the patterns in vite.config.ts`);
          return base + chunk.fileName;
        };
        const filesOf = (parts: string[]) => JSON.stringify(parts.map(fileOf));
        const children = `
      {
        let isMember;
        try {
          isMember = localStorage.session_key || /session_key=./.test(document.cookie);
        } catch {}
        const parts = isMember ? ${filesOf(PARTS_OF_MEMBERS)} : ${filesOf(PARTS_OF_OTHERS)};
        const fetchNext = () => {
          const href = parts.shift();
          if (!href) return;
          const link = Object.assign(document.createElement('link'), { rel: 'modulepreload', href });
          link.onload = link.onerror = fetchNext;
          document.head.append(link);
        };
        fetchNext();
        fetchNext();
      }
    `;
        return [{ tag: 'script', children, injectTo: 'head-prepend' }];
      },
    },
  };
}
