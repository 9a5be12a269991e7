import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { useEffect, useState } from 'react';

type IconSet = Record<string, unknown>;

interface IconSets {
  regular: IconSet;
  solid: IconSet;
}

let sets: IconSets | undefined;

/** Both styles whole, since any name may be stored; that is too much for pages that need none. */
async function loadSets() {
  const [regular, solid] = await Promise.all([
    import('@fortawesome/free-regular-svg-icons'),
    import('@fortawesome/free-solid-svg-icons'),
  ]);
  sets = { regular: { ...regular }, solid: { ...solid } };
}

/** "address-book" is exported as `faAddressBook`. */
const exportOf = (name: string) =>
  `fa-${name}`.replace(/-+(.)/g, (_dash, letter: string) => letter.toUpperCase());

/**
 * The icon that a stored name stands for, in the wanted style or else the solid one. Undefined while the icons load,
 * null for a name that none of them bears.
 */
export function useNamedIcon(name: string | null | undefined, style: keyof IconSets = 'regular') {
  const [, setLoaded] = useState(sets !== undefined);
  useEffect(() => {
    // Where the icons can't be loaded, their place stays empty.
    if (name && !sets)
      loadSets().then(
        () => setLoaded(true),
        () => undefined,
      );
  }, [name]);
  if (!name) return null;
  if (!sets) return undefined;
  const icon = sets[style][exportOf(name)] ?? sets.solid[exportOf(name)];
  return (icon as IconDefinition | undefined) ?? null;
}
