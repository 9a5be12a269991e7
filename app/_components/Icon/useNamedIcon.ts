import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { retryUntilSuccess } from 'app/_helpers/retry';
import { useEffect, useState } from 'react';

type IconStyle = 'regular' | 'solid';

type Icons = Record<string, IconDefinition>;

const loaded: Record<string, Icons> = {};

/** Loads the group of icons whose names start with the same letters. Returns an empty group if there is none. */
async function loadPart(part: string): Promise<Icons> {
  const { default: parts } = await import('virtual:icons');
  return (await parts[part]?.())?.default ?? {};
}

/** "address-book" and "faAddressBook" both refer to the icon `faAddressBook`. */
const exportOf = (name: string) =>
  /^fa[A-Z]/.test(name)
    ? name
    : `fa-${name}`.replace(/-+(.)/g, (_dash, letter: string) => letter.toUpperCase());

/** Returns the icon, null if no style has it, or the name of the group that has to be loaded first. */
function find(name: string, style: IconStyle): IconDefinition | string | null {
  const icon = exportOf(name);
  const part = `${style}/${icon.slice(2, 4).toLowerCase()}`;
  if (!loaded[part]) return part;
  return loaded[part][icon] ?? (style === 'regular' ? find(name, 'solid') : null);
}

/**
 * The icon with a stored name, in the requested style or the solid one. Undefined while it loads, null if it doesn't
 * exist.
 */
export function useNamedIcon(name: string | null | undefined, style: IconStyle = 'regular') {
  const [, setLoaded] = useState(0);
  const found = name ? find(name, style) : null;
  const missing = typeof found === 'string' ? found : undefined;
  useEffect(() => {
    if (!missing) return;
    void retryUntilSuccess(() => loadPart(missing)).then((icons) => {
      loaded[missing] = icons;
      setLoaded((count) => count + 1);
    });
  }, [missing]);
  return typeof found === 'string' ? undefined : found;
}
