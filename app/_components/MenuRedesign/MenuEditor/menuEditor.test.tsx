/*
 * Tests the edits in two ways: applyEdit alone on a small menu, and the whole editor in a browser
 * while a colleague saves another change. Both rely on edits being applicable to a menu other than
 * the one they were made on.
 */
import { UPDATE_MENU_FROM_EDIT } from 'app/graphql/hooks/menu/mutations/useUpdateMenuFromEdit';
import { GET_MY_MENU, type MenuRecord, type MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { test } from 'app/testing/organisation';
import { describe, expect, test as plainTest } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { MenuEditor } from '.';
import { applyEdit, cleanMenuChanges, type MenuEdit } from './menuEdits';

describe('applyEdit applies an edit to a menu that others have changed in the meantime', () => {
  // The rest parameter lists the ids of the children, so category('C') is empty.
  const category = (id: string, ...children: string[]): MenuTreeItem => ({
    id,
    value: id,
    __typename: 'Category',
    immutable: false,
    children,
  });
  const link = (id: string): MenuTreeItem => ({ id, value: id, __typename: 'Link' });
  const items = [
    category('A', 'a', 'B', 'c'),
    category('B', 'b'),
    category('C'),
    ...'abc'.split('').map(link),
  ];
  // A holds a, B and c; B holds b; C is empty. Only A and C are at the top level.
  const menu: MenuRecord = {
    order: ['A', 'C'],
    menuItems: Object.fromEntries(items.map((item) => [item.id, item])),
  };
  // Has no name, so the item keeps its own. 'top' is no item's id: indexOf returns -1, and adding
  // 1 gives index 0, the first place.
  const move = (id: string, parent: string, sortAfter = 'top'): MenuEdit => ({
    kind: 'update',
    id,
    position: { parent, sortAfter },
  });

  // Each row has a title, an edit and only the lists that should differ afterwards; an empty
  // object means that the menu stays the same. For example, moving c behind the missing item first
  // leaves a and B in A, then inserts c at index 0, which gives c, a, B.
  plainTest.each<[string, MenuEdit, Record<string, string[]>]>([
    ['moves an item within its category', move('a', 'A', 'B'), { A: ['B', 'a', 'c'] }],
    [
      'moves an item to the top if the item before it is gone',
      move('c', 'A', 'gone'),
      { A: ['c', 'a', 'B'] },
    ],
    ['moves an item to the top level', move('b', 'menuRoot', 'A'), { menuRoot: ['A', 'b', 'C'], B: [] }],
    ['ignores a move into a category that is gone', move('a', 'gone'), {}],
    ['ignores a move of a category into itself', move('A', 'A'), {}],
    ['ignores a move of a category into one of its subcategories', move('A', 'B'), {}],
    ['ignores a move of an item that is gone', move('gone', 'C'), {}],
    [
      'replaces a deleted category with its items',
      { kind: 'remove', id: 'B' },
      { A: ['a', 'b', 'c'], B: [] },
    ],
    [
      'creates a category at the top level if its parent is gone',
      { kind: 'create', id: 'N', position: { parent: 'gone', sortAfter: 'x' } },
      { menuRoot: ['N', 'A', 'C'] },
    ],
  ])('%s', (_name, edit, changed) => {
    const { order, parents } = cleanMenuChanges(applyEdit(menu, edit));
    const before = cleanMenuChanges(menu);
    // The defaults stand in for categories that are absent on one side: B has no entry after its
    // removal, and N has none before its creation.
    expect({ B: [], N: [], menuRoot: order, ...parents }).toEqual({
      N: [],
      menuRoot: before.order,
      ...before.parents,
      ...changed,
    });
  });
});

test("a colleague's changes to the menu are kept, and so are the edits", async ({ organisation }) => {
  const { wrapper } = await organisation.signIn('greta');
  await render(<MenuEditor />, { wrapper });
  await page.getByRole('button', { name: 'New category' }).click();
  await page.getByRole('textbox', { name: 'Name' }).fill('Harbour Fest');
  await userEvent.keyboard('{Enter}');
  // Waits until the edit is on screen, so that it precedes the colleague's save.
  await expect.element(page.getByRole('button', { name: 'Harbour Fest' })).toBeVisible();

  // This page isn't notified of the change: the sidebar handles the menu's events.
  const support = await organisation.colleague('support');
  const read = async () => (await support.run(GET_MY_MENU, {})).getMyMenu as MenuRecord;
  // Starts from the menu just read, because the mutation replaces the whole menu. Without a
  // position, the new category goes first at the top level.
  const theirs = applyEdit(await read(), { kind: 'create', id: 'sectionTheirs', name: 'Theirs' });
  await support.run(UPDATE_MENU_FROM_EDIT, { input: cleanMenuChanges(theirs) });

  await page.getByRole('button', { name: 'Save Changes' }).click();
  await expect.element(page.getByText('The menu has been saved.')).toBeVisible();
  const { order, menuItems } = await read();
  // Compares names, since the id of the category made in the editor contains the time of its
  // creation. The order and other entries don't matter.
  expect(order.map((id) => menuItems[id]?.value)).toEqual(expect.arrayContaining(['Harbour Fest', 'Theirs']));
});
