import { draftsAddress } from 'app/_helpers/router/addressOf';
import { toAppPath } from 'app/_helpers/toAppPath';
import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';

/** A row of the menu, at its place in the order in which the rows are drawn. */
export interface MenuRow {
  /** The ids from the top down to this one: an item can stand in two places. */
  place: string;
  item: MenuTreeItem;
  /** The category around it; none at the top. */
  parent?: string;
  isOpen: boolean;
}

interface Tree {
  ids: readonly string[];
  menuItems: Record<string, MenuTreeItem>;
  /** What the member has opened or closed; the others stand as the menu says. */
  openStates: Record<string, boolean>;
  /** Leaves out what stands in the items. */
  isFlat?: boolean;
}

/** Every row that shows: each item, followed by what stands in it if it is open. */
export function walkMenu({ ids, ...tree }: Tree, around: readonly string[] = []): MenuRow[] {
  return ids.flatMap((id) => {
    const item = tree.menuItems[id];
    // A menu that was edited into a circle must still have an end.
    if (!item || around.includes(id)) return [];
    const isOpen = tree.openStates[id] ?? (item.expand === undefined || Boolean(item.expand));
    const row = { place: [...around, id].join('/'), item, parent: around.at(-1), isOpen };
    const children = isOpen && !tree.isFlat && item.children ? item.children : [];
    return [row, ...walkMenu({ ids: children, ...tree }, [...around, id])];
  });
}

interface Location {
  pathname: string;
  search: string;
}

/** Whether a link leads to the page on screen, or to one above it. */
export function isLinkSelected(href: string | undefined, { pathname, search }: Location) {
  if (!href || href === '/') {
    const isFeed = pathname.startsWith('/posts') && search !== '?status=draft';
    return pathname === '/' || pathname.startsWith('/home') || isFeed;
  }
  if (href === draftsAddress) return pathname + search === href;
  // In the URL, spaces, accents and non-Latin letters are encoded.
  const path = (toAppPath(href) ?? href).split(/[?#]/)[0] ?? '';
  return pathname === path || pathname.startsWith(`${path}/`);
}
