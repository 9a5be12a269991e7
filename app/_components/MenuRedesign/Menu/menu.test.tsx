import type { MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { describe, expect, test } from 'vitest';
import { isLinkSelected, walkMenu } from './Components/menuRows';
import { fixOrderMenuItems } from './Hooks/useMenuItemsCleaned';

type Items = Record<string, Partial<MenuTreeItem>>;

const category = (...children: string[]): Partial<MenuTreeItem> => ({ __typename: 'Category', children });
const zone = (...children: string[]): Partial<MenuTreeItem> => ({ __typename: 'landingZone', children });
const link: Partial<MenuTreeItem> = { __typename: 'Link' };

/** The rows that a member sees for a stored menu. */
function rowsOf(order: string[], items: Items) {
  const menuItems = Object.fromEntries(Object.entries(items).map(([id, item]) => [id, { id, ...item }]));
  const cleaned = fixOrderMenuItems({ order, menuItems });
  return walkMenu({ ids: cleaned.order, menuItems: cleaned.menuItems, openStates: {} }).map(
    ({ place }) => place,
  );
}

test.each<[string, string[], Items, string[]]>([
  [
    'a landing zone gives its place to what landed in it',
    ['A', 'zone', 'B'],
    { A: link, B: link, zone: zone('X', 'V'), X: link, V: link },
    ['A', 'X', 'V', 'B'],
  ],
  [
    'also inside a category, and inside another zone',
    ['C'],
    { C: category('P', 'zone', 'Q'), P: link, Q: link, zone: zone('inner'), inner: zone('X'), X: link },
    ['C', 'C/P', 'C/X', 'C/Q'],
  ],
  [
    'a favourite stands among the favourites only, and what it leaves empty goes',
    ['favoritesSection', 'C'],
    { favoritesSection: category('L'), C: category('L'), L: link },
    ['favoritesSection', 'favoritesSection/L'],
  ],
  [
    'empty groups go, unless they are to stay',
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
    'nothing hidden shows, nor what isn’t there',
    ['hiddenSection', 'C', 'gone'],
    { hiddenSection: { ...category('L'), alwaysVisible: true }, C: category('L', 'gone'), L: link },
    ['C', 'C/L'],
  ],
  [
    'a closed category keeps its links to itself, and one inside itself has an end',
    ['closed', 'circle'],
    { closed: { ...category('L'), expand: 0 }, circle: category('circle', 'L'), L: link },
    ['closed', 'circle', 'circle/L'],
  ],
])('%s', (_name, order, items, rows) => {
  expect(rowsOf(order, items)).toEqual(rows);
});

describe('the link to the current page is marked', () => {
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
  ])('%s at %s: %s', (href, address, isSelected) => {
    const [pathname = '', query] = address.split('?');
    expect(isLinkSelected(href, { pathname, search: query ? `?${query}` : '' })).toBe(isSelected);
  });
});
