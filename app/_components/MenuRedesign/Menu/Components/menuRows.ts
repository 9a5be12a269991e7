import { draftsPath } from 'app/_helpers/router/pathTo';
import { toAppPath } from 'app/_helpers/toAppPath';
import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';

/** A row of the menu, in render order. */
export interface MenuRow {
  /** The ids from the root down to this item. The same item can appear in two places. */
  rowKey: string;
  item: MenuTreeItem;
  /** The parent category; undefined at the top level. */
  parent?: string;
  isOpen: boolean;
}

interface Tree {
  ids: readonly string[];
  menuItems: Record<string, MenuTreeItem>;
  /** The categories that the member has expanded or collapsed. All others use the menu's default. */
  openStates: Record<string, boolean>;
  /** Leaves out the children of items. */
  isFlat?: boolean;
}

/** The visible rows: each item, followed by its children if it is expanded. */
export function walkMenu({ ids, ...tree }: Tree, around: readonly string[] = []): MenuRow[] {
  return ids.flatMap((id) => {
    const item = tree.menuItems[id];
    // An edited menu may contain a cycle, which must not loop endlessly.
    if (!item || around.includes(id)) return [];
    const isOpen = tree.openStates[id] ?? (item.expand === undefined || Boolean(item.expand));
    const row = { rowKey: [...around, id].join('/'), item, parent: around.at(-1), isOpen };
    const children = isOpen && !tree.isFlat && item.children ? item.children : [];
    return [row, ...walkMenu({ ids: children, ...tree }, [...around, id])];
  });
}

interface Location {
  pathname: string;
  search: string;
}

/** Whether the link leads to the current page or one of its parents. */
export function isLinkSelected(href: string | undefined, { pathname, search }: Location) {
  if (!href || href === '/') {
    const isFeed = pathname.startsWith('/posts') && search !== '?status=draft';
    return pathname === '/' || pathname.startsWith('/home') || isFeed;
  }
  if (href === draftsPath) return pathname + search === href;
  // In the URL, spaces, accents and non-Latin letters are encoded.
  const path = (toAppPath(href) ?? href).split(/[?#]/)[0] ?? '';
  return pathname === path || pathname.startsWith(`${path}/`);
}
