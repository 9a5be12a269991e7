import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { useEffect, useState } from 'react';

type IconStyle = 'regular' | 'solid';

/** Any name may be stored, so a style comes whole, and only where it is needed: the solid one is very large. */
const load: Record<IconStyle, () => Promise<object>> = {
  regular: () => import('@fortawesome/free-regular-svg-icons'),
  solid: () => import('@fortawesome/free-solid-svg-icons'),
};

const loaded: Partial<Record<IconStyle, Record<string, IconDefinition>>> = {};

/** "address-book" and "faAddressBook" both name the export `faAddressBook`. */
const exportOf = (name: string) =>
  /^fa[A-Z]/.test(name)
    ? name
    : `fa-${name}`.replace(/-+(.)/g, (_dash, letter: string) => letter.toUpperCase());

/** The icon, null when no style has it, or the style that has to be loaded to tell. */
function find(name: string, style: IconStyle): IconDefinition | IconStyle | null {
  const icons = loaded[style];
  if (!icons) return style;
  return icons[exportOf(name)] ?? (style === 'regular' ? find(name, 'solid') : null);
}

/**
 * The icon that a stored name stands for, in the wanted style or else the solid one. Undefined while the icons load,
 * null for a name that none of them bears.
 */
export function useNamedIcon(name: string | null | undefined, style: IconStyle = 'regular') {
  const [, setLoaded] = useState(0);
  const found = name ? find(name, style) : null;
  const missing = typeof found === 'string' ? found : undefined;
  useEffect(() => {
    if (!missing) return;
    const keep = (icons: object) => {
      loaded[missing] = { ...icons } as Record<string, IconDefinition>;
      setLoaded((count) => count + 1);
    };
    // Where the icons can't be loaded, their place stays empty.
    load[missing]().then(keep, () => undefined);
  }, [missing]);
  return typeof found === 'string' ? undefined : found;
}
