/*
 * Derives the visible menu from the saved one without changing the saved objects. On native
 * devices desktop-only items go first, then landing zones give way to their content, favorites
 * leave the other lists, and finally empty groups disappear. The filter doesn't affect these
 * steps: it only replaces the top level.
 */
import { SHOW_ALL } from 'app/_components/MenuRedesign/Shared/Hooks/useLabelFilter';
import type { MenuRecord, MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { isNative } from 'app/native/isNative';
import { useMemo } from 'react';

export const FAVORITES = 'favoritesSection';
export const HIDDEN = 'hiddenSection';

interface Options extends MenuRecord {
  filterActive: boolean;
  filteredItems: string[];
}

/** Converts the saved menu to the one that members see. */
export function useMenuItemsCleaned({ order, menuItems, filterActive, filteredItems }: Options) {
  // Depends on the saved menu alone, so typing in the filter doesn't repeat the cleaning.
  const cleaned = useMemo(() => fixOrderMenuItems({ order, menuItems }), [order, menuItems]);
  return { menuRoot: filterActive ? filteredItems : cleaned.order, menuItems: cleaned.menuItems };
}

export function fixOrderMenuItems(stored: MenuRecord): MenuRecord {
  // Must precede the check for empty groups: a category whose only link is a favorite has no
  // children left after this and is then removed.
  const { order, menuItems } = removeFavoriteDuplicates(
    assignChildrenToGrandparents(isNative() ? removeDesktopOnly(stored) : stored),
  );
  // Checked in a single pass. If G contains only the empty category H, H goes but G stays, because
  // it still had a child when checked.
  const emptyOrHidden = Object.values(menuItems).filter(
    ({ id, __typename, children = [], alwaysVisible = false }) =>
      (__typename === 'Category' || __typename === 'landingZone') &&
      (children.length === 0 || id === HIDDEN) &&
      !alwaysVisible,
  );
  const gone = new Set(emptyOrHidden.map(({ id }) => id));
  const remaining = (ids: string[]) => ids.filter((id) => !gone.has(id));
  const shown = Object.fromEntries(Object.entries(menuItems).filter(([id]) => !gone.has(id)));
  // The hidden section is filtered by id again because `alwaysVisible` would keep it out of
  // `gone`. `SHOW_ALL` is added last, after all removals.
  return {
    order: remaining(order).filter((id) => id !== HIDDEN),
    menuItems: { ...mapChildren(shown, remaining), [SHOW_ALL.id]: SHOW_ALL },
  };
}

/** Removes items that are only for wide screens. Lists also lose ids that don't exist. */
function removeDesktopOnly({ order, menuItems }: MenuRecord): MenuRecord {
  const shown = Object.entries(menuItems).filter(([, { desktopOnly }]) => !desktopOnly);
  return { order, menuItems: Object.fromEntries(shown) };
}

/** Replaces each landing zone with its content. */
function assignChildrenToGrandparents({ order, menuItems }: MenuRecord): MenuRecord {
  // Shared by the top level and all child lists, so the content of a zone appears once, where the
  // zone is met first. This also ends a cycle of zones.
  const dissolved = new Set<string>();
  const dissolve = (ids: string[]): string[] =>
    ids.flatMap((id) => {
      // An id without an item passes through here and is dropped in `removeFavoriteDuplicates`.
      const { __typename, children = [] } = menuItems[id] ?? {};
      if (__typename !== 'landingZone') return id;
      if (dissolved.has(id)) return [];
      dissolved.add(id);
      return dissolve(children);
    });
  return {
    order: dissolve(order),
    menuItems: mapChildren(menuItems, (children, { __typename }) =>
      __typename === 'landingZone' ? children : dissolve(children),
    ),
  };
}

/** Removes favorites from all other lists, and ids that don't exist. */
function removeFavoriteDuplicates({ order, menuItems }: MenuRecord): MenuRecord {
  const favorites = new Set(menuItems[FAVORITES]?.children);
  const isThere = (id: string) => id in menuItems;
  const isThereOnly = (id: string) => isThere(id) && !favorites.has(id);
  return {
    order: order.filter(isThereOnly),
    menuItems: mapChildren(menuItems, (children, { id }) =>
      children.filter(id === FAVORITES ? isThere : isThereOnly),
    ),
  };
}

/**
 * Items without a child list are reused as they are; the others are copied with their new list.
 */
function mapChildren(
  menuItems: MenuRecord['menuItems'],
  change: (children: string[], item: MenuTreeItem) => string[],
): MenuRecord['menuItems'] {
  return Object.fromEntries(
    Object.entries(menuItems).map(([id, item]) => [
      id,
      item.children ? { ...item, children: change(item.children, item) } : item,
    ]),
  );
}
