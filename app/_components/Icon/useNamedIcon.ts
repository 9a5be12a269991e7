import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { keepTrying } from 'app/_helpers/nextTry';
import { useEffect, useState } from 'react';

type IconStyle = 'regular' | 'solid';

type Icons = Record<string, IconDefinition>;

const loaded: Record<string, Icons> = {};

/** Icons whose names begin alike come together; none does where there is no such name. */
async function loadPart(part: string): Promise<Icons> {
  const { default: parts } = await import('virtual:icons');
  return (await parts[part]?.())?.default ?? {};
}

/** "address-book" and "faAddressBook" both name the icon `faAddressBook`. */
const exportOf = (name: string) =>
  /^fa[A-Z]/.test(name)
    ? name
    : `fa-${name}`.replace(/-+(.)/g, (_dash, letter: string) => letter.toUpperCase());

/** The icon, null when no style has it, or the part of the icons that has to be loaded to tell. */
function find(name: string, style: IconStyle): IconDefinition | string | null {
  const icon = exportOf(name);
  const part = `${style}/${icon.slice(2, 4).toLowerCase()}`;
  if (!loaded[part]) return part;
  return loaded[part][icon] ?? (style === 'regular' ? find(name, 'solid') : null);
}

/**
 * The icon that a stored name stands for, in the wanted style or else the solid one. Undefined while it loads, null for
 * a name that none of them bears.
 */
export function useNamedIcon(name: string | null | undefined, style: IconStyle = 'regular') {
  const [, setLoaded] = useState(0);
  const found = name ? find(name, style) : null;
  const missing = typeof found === 'string' ? found : undefined;
  useEffect(() => {
    if (!missing) return;
    void keepTrying(() => loadPart(missing)).then((icons) => {
      loaded[missing] = icons;
      setLoaded((count) => count + 1);
    });
  }, [missing]);
  return typeof found === 'string' ? undefined : found;
}
