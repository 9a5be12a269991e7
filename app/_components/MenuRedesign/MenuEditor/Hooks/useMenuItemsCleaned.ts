/*
 * Derives two lookup tables from a menu: its items by id, each with its parent and predecessor,
 * and the lists that an item can be moved to. Both are rebuilt only when the menu object changes.
 */
import { FAVORITES } from 'app/_components/MenuRedesign/Menu/Hooks/useMenuItemsCleaned';
import { findPlaces, MENU_ROOT, type MenuPosition } from 'app/_components/MenuRedesign/MenuEditor/menuEdits';
import { SHOW_ALL } from 'app/_components/MenuRedesign/Shared/Hooks/useLabelFilter';
import type { MenuRecord, MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { useMemo } from 'react';

/** A menu item with its position. */
export type PlacedMenuItem = MenuTreeItem & MenuPosition;

/** A list that items can be moved to. */
export interface CategoryParentOption {
  key: string;
  value: string;
  label: string;
  children: string[];
}

/** The menu as the editor shows it: including hidden items, but without favorites. */
export function useMenuItemsCleaned(menu: MenuRecord) {
  return useMemo(() => fixOrderMenuItems(menu), [menu]);
}

function fixOrderMenuItems(menu: MenuRecord) {
  // Indexes all positions once, so that each lookup below is cheap. For a category with the
  // children a and b, b gets that category as its parent and a as sortAfter. Items in no list
  // count as first at the top level.
  const placeOf = findPlaces(menu);
  const items = Object.values(menu.menuItems).map(
    (item): PlacedMenuItem => ({
      ...item,
      ...(item.id === FAVORITES && { children: [] }),
      ...placeOf(item.id),
    }),
  );
  const options = items
    .filter(({ id, __typename }) => __typename === 'Category' && id !== FAVORITES)
    .map(({ id, value = '', children = [] }) => ({ key: id, value: id, label: value, children }));
  const root = { key: MENU_ROOT, value: MENU_ROOT, label: 'Main Root', children: menu.order };
  // The filter appends this row's id to its results, so the id needs an entry among the items too.
  const showAll = { ...SHOW_ALL, parent: MENU_ROOT, sortAfter: '' };
  return {
    menuItems: Object.fromEntries([...items, showAll].map((item) => [item.id, item])),
    categoryParents: Object.fromEntries([...options, root].map((option) => [option.key, option])) as Record<
      string,
      CategoryParentOption
    >,
  };
}
