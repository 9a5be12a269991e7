/*
 * Tests the way from a stored menu to its visible rows, and the marking of the current page's
 * link. `rowsOf` chains `fixOrderMenuItems` and `walkMenu` as the menu does and returns the row
 * keys, so one comparison covers order, nesting and omissions. The second table checks
 * `isLinkSelected` with pairs of link and URL.
 */
import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { describe, expect, test } from 'vitest';
import { isLinkSelected, walkMenu } from './Components/menuRows';
import { fixOrderMenuItems } from './Hooks/useMenuItemsCleaned';

type Items = Record<string, Partial<MenuTreeItem>>;

/**
 * The arguments are the ids of the children; with none, the group is empty.
 */
const category = (...children: string[]): Partial<MenuTreeItem> => ({ __typename: 'Category', children });
const zone = (...children: string[]): Partial<MenuTreeItem> => ({ __typename: 'landingZone', children });
const link: Partial<MenuTreeItem> = { __typename: 'Link' };

/** The rows that a member sees for a stored menu. */
function rowsOf(order: string[], items: Items) {
  // Each item takes its id from its key, because the cleaning looks up some items by key and
  // compares others by `id`.
  const menuItems = Object.fromEntries(Object.entries(items).map(([id, item]) => [id, { id, ...item }]));
  const cleaned = fixOrderMenuItems({ order, menuItems });
  // With no open states, each item's own `expand` decides, and an item without one is open.
  return walkMenu({ ids: cleaned.order, menuItems: cleaned.menuItems, openStates: {} }).map(
    ({ rowKey }) => rowKey,
  );
}

// In the nested case, `zone` holds `inner`, which holds X, so the list P, zone, Q becomes P, X, Q.
// In the last case, `expand: 0` closes the first category, while `circle` is skipped below itself
// because its id is already among its ancestors.
test.each<[string, string[], Items, string[]]>([
  [
    'a landing zone is replaced by its items',
    ['A', 'zone', 'B'],
    { A: link, B: link, zone: zone('X', 'V'), X: link, V: link },
    ['A', 'X', 'V', 'B'],
  ],
  [
    'landing zones in a category or in another zone are replaced, too',
    ['C'],
    { C: category('P', 'zone', 'Q'), P: link, Q: link, zone: zone('inner'), inner: zone('X'), X: link },
    ['C', 'C/P', 'C/X', 'C/Q'],
  ],
  [
    'a favorite is only listed among the favorites, and a category that this empties is removed',
    ['favoritesSection', 'C'],
    { favoritesSection: category('L'), C: category('L'), L: link },
    ['favoritesSection', 'favoritesSection/L'],
  ],
  [
    'empty groups are removed, unless they are always visible',
    ['favoritesSection', 'empty', 'kept', 'G'],
    {
      favoritesSection: category(),
      empty: zone(),
      kept: { ...category(), alwaysVisible: true },
      G: category('H'),
      H: category(),
    },
    ['kept', 'G'],
  ],
  [
    'hidden items and ids without an item are left out',
    ['hiddenSection', 'C', 'gone'],
    { hiddenSection: { ...category('L'), alwaysVisible: true }, C: category('L', 'gone'), L: link },
    ['C', 'C/L'],
  ],
  [
    'a collapsed category hides its links, and a category inside itself appears once',
    ['closed', 'circle'],
    { closed: { ...category('L'), expand: 0 }, circle: category('circle', 'L'), L: link },
    ['closed', 'circle', 'circle/L'],
  ],
])('the rows of the menu: %s', (_name, order, items, rows) => {
  expect(rowsOf(order, items)).toEqual(rows);
});

// A link matches whole path segments, so /rooms/12 covers /rooms/12/posts/5 but not /rooms/123.
// The drafts link needs its exact query, and the feed link gives way to it.
describe('isLinkSelected marks the menu link of the current page', () => {
  test.each([
    ['/rooms/12', '/rooms/12/posts/5', true],
    ['/rooms/12', '/rooms/123', false],
    ['/salle à louer', '/salle%20%C3%A0%20louer', true],
    ['/rooms/12', '/rooms', false],
    ['/', '/home/posts/3', true],
    ['', '/posts?status=open', true],
    ['/', '/posts?status=draft', false],
    ['/', '/rooms/1', false],
    ['/posts?status=draft', '/posts?status=draft', true],
    ['/posts?status=draft', '/posts', false],
  ])('the link "%s" at the URL "%s": %s', (href, address, isSelected) => {
    // Splits the URL as the router's location does: /posts?status=open gives the pathname /posts
    // and, with the question mark put back, the search ?status=open.
    const [pathname = '', query] = address.split('?');
    expect(isLinkSelected(href, { pathname, search: query ? `?${query}` : '' })).toBe(isSelected);
  });
});
