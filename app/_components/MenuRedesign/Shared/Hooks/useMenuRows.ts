import { type MenuRow, walkMenu } from 'app/_components/MenuRedesign/Menu/Components/menuRows';
import type { MenuRecord } from 'app/graphql/hooks/menu/query/useMenu';
import { useCallback, useMemo, useState } from 'react';

interface Options extends Pick<MenuRecord, 'menuItems'> {
  /** The ids of the top level. */
  menuRoot: readonly string[];
  /** Shows only these items, without their content. */
  isFlat?: boolean;
}

/** The visible rows of a menu, and a function to open and close categories. */
export function useMenuRows({ menuRoot, menuItems, isFlat }: Options) {
  const [openStates, setOpenStates] = useState<Record<string, boolean>>({});
  const rows: MenuRow[] = useMemo(
    () => walkMenu({ ids: menuRoot, menuItems, openStates, isFlat }),
    [menuRoot, menuItems, openStates, isFlat],
  );
  const toggle = useCallback(
    (id: string, isOpen: boolean) => setOpenStates((known) => ({ ...known, [id]: isOpen })),
    [],
  );
  return { rows, toggle };
}
