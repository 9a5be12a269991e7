import * as regular from '@fortawesome/free-regular-svg-icons';
import * as solid from '@fortawesome/free-solid-svg-icons';
import type { Plugin } from 'vite';

type IconSet = Record<string, unknown>;

/** Groups the icons of both styles by their first letters: "solid/sh" has `faShip` and others. */
function makeParts() {
  const parts = new Map<string, IconSet>();
  for (const [style, icons] of Object.entries({ regular, solid })) {
    for (const [name, icon] of Object.entries(icons)) {
      const start = /^fa([A-Z0-9].?)/.exec(name)?.[1]?.toLowerCase();
      if (!start) continue;
      const key = `${style}/${start}`;
      parts.set(key, { ...parts.get(key), [name]: icon });
    }
  }
  return parts;
}

const INDEX = '\0virtual:icons';

/**
 * Makes icons small. Settings may name any icon: `virtual:icons` loads the small group that contains it instead of
 * thousands of icons.
 */
export function namedIcons(): Plugin {
  const parts = makeParts();
  return {
    name: 'named-icons',
    resolveId: (id) => (id.startsWith('virtual:icons') ? `\0${id}` : undefined),
    load(id) {
      // Without the icon's separate exports of its name, size and path, which bundlers can't leave out of the originals.
      const [, style, name] = /free-(regular|solid)-svg-icons[\\/](fa[A-Z]\w*)\.js$/.exec(id) ?? [];
      if (name) {
        const icons: IconSet = style === 'solid' ? solid : regular;
        return `export const ${name} = ${JSON.stringify(icons[name])}`;
      }
      if (!id.startsWith(INDEX)) return;
      const part = parts.get(id.slice(INDEX.length + 1));
      if (part) return `export default ${JSON.stringify(part)}`;
      const loaders = [...parts.keys()].map((key) => `'${key}': () => import('virtual:icons/${key}')`);
      return `export default { ${loaders.join(', ')} }`;
    },
  };
}
