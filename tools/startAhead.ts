import type { Plugin } from 'vite';

/** The parts of the app in the order in which a page needs them. */
const PARTS = ['react', 'app'];
const PARTS_OF_MEMBERS = [...PARTS, 'signedIn', 'frame'];
const PARTS_OF_OTHERS = [...PARTS, 'login'];

/**
 * Has the start page fetch at once what its own code would only ask for after it has come itself, which on a slow line
 * takes as long again. Parts that are fetched together delay each other, and with one alone the line would rest before
 * the next: so there are two at a time, of different sizes, that don't end together.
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
