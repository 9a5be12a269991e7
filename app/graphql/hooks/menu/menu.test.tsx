/*
 * Tests the menu hooks together with the server's answers. The first test follows one member's
 * favorites and open categories to a second session, the second an administrator's rearranged menu
 * to another member. Cached results are read from the hooks, and what others see is read with a
 * separate GET_MY_MENU.
 */
import { useCreateChatRoom } from 'app/graphql/hooks/rooms/mutations/useCreateChatRoom';
import { LEAVE_ROOM } from 'app/graphql/hooks/rooms/mutations/useLeaveRoom';
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import {
  GET_MY_MENU,
  USE_MENU_UPDATES_SUBSCRIPTION,
  useAddLinkToFavorites,
  useAllMenuLinks,
  useMenu,
  useMenuPluginsSettings,
  useRemoveLinkFromFavorites,
  useToggleCategoryOpenState,
  useUpdateMenuFromEdit,
} from '.';
import { UPDATE_MENU_FROM_EDIT } from './mutations/useUpdateMenuFromEdit';
import type { MenuRecord } from './query/useMenu';

test("favorites and open categories are synced between a member's devices", async ({ organisation }) => {
  const ines = await organisation.signIn('ines');
  // Links and plugins get keys of their own, since spreading those hooks would overwrite the
  // menu's data.
  const menu = await ines.use(() => ({
    ...useMenu(),
    ...useAddLinkToFavorites({ id: 'tasks' }),
    ...useRemoveLinkFromFavorites({ id: 'calendar' }),
    ...useToggleCategoryOpenState({ id: 'sectionTeams', isOpen: false }),
    ...useCreateChatRoom(),
    links: useAllMenuLinks().data,
    plugins: useMenuPluginsSettings().data,
  }));
  // Before the response arrives, useMenu returns its empty record, which is why the checks after
  // this one poll.
  expect(menu.current.data).toEqual({ order: [], menuItems: {} });
  await expect.poll(() => menu.current.links.menuLinksMap.tasks?.href).toBe('/tasks');
  await expect
    .poll(() => menu.current.plugins)
    .toMatchObject([{ value: 'Shift Planner', deepLink: true }, { value: 'Crew Roster' }]);

  // No poll is needed afterwards, because each mutation writes the returned menu to the cache
  // before its promise resolves.
  await menu.current.addLink();
  await menu.current.removeLink();
  expect(menu.current.data.menuItems.favoritesSection?.children).toEqual(['l1', 'tasks']);
  const { data } = await menu.current.createChatRoom(false, 'Regatta', [2]);
  // A room's link id is "l" followed by the room's id, so room 15 would be l15.
  const chat = `l${data?.createChatRoom.id}`;
  await expect
    .poll(() => menu.current.links.menuLinksMap[chat])
    .toMatchObject({ value: 'Regatta', linkFormType: 'chat' });
  // The toggle's response holds no menu, so its effect is checked through a fresh read in another
  // session.
  await menu.current.toggle();
  const elsewhere = await organisation.colleague('ines');
  const { menuItems } = (await elsewhere.run(GET_MY_MENU, {})).getMyMenu as MenuRecord;
  expect(menuItems.favoritesSection?.children).toEqual(['l1', 'tasks']);
  expect(menuItems.sectionTeams?.expand).toBe(false);
});

test("a rearranged menu reaches everybody, and links that its editor can't see keep their place", async ({
  organisation,
}) => {
  // Greta leaves the room before loading her menu, so the edit below comes from someone who is not
  // a member of it.
  await (await organisation.colleague('greta')).run(LEAVE_ROOM, { roomId: 12 });
  const greta = await organisation.signIn('greta');
  const editor = await greta.use(() => ({ ...useMenu(), ...useUpdateMenuFromEdit() }));
  await expect.poll(() => editor.current.data.order).toContain('sectionTeams');
  const { order, menuItems } = editor.current.data;
  const categories = Object.values(menuItems).filter(({ __typename }) => __typename === 'Category');
  // A category without children gets an empty list, so each one is present in the edit.
  const parents = Object.fromEntries(categories.map(({ id, children = [] }) => [id, children]));
  const extend = Object.fromEntries(
    categories.map(({ id, value, expand }) => [
      id,
      { title: value, type: 'section', expand: Boolean(expand) },
    ]),
  );

  // Ines's menu is captured before the edit, as the reference for what must survive it.
  const ines = await organisation.colleague('ines');
  const before = (await ines.run(GET_MY_MENU, {})).getMyMenu as MenuRecord;
  const updates: unknown[] = [];
  greta.client
    .subscribe({ query: USE_MENU_UPDATES_SUBSCRIPTION, variables: { userId: 3 } })
    .subscribe(({ data }) => updates.push(data));
  // Later keys win in these spreads: sectionWork's children are replaced by calendar alone, and
  // sectionNew is added with tasks. The order puts sectionNew first and leaves out sectionHelp.
  const edit = {
    order: ['sectionNew', ...order.filter((id) => id !== 'sectionHelp')],
    parents: { ...parents, sectionNew: ['tasks'], sectionWork: ['calendar'] },
    extend: { ...extend, sectionNew: { title: 'To Do', type: 'section', expand: true } },
  };
  // Retries, since the first save may come before the server has started the subscription.
  await expect
    .poll(async () => {
      // The edit was built once, so each retry saves the same arrangement instead of changing it
      // further.
      await editor.current.updateMenu(edit);
      return updates;
    })
    .not.toEqual([]);
  expect(editor.current.data.menuItems.sectionNew).toMatchObject({ value: 'To Do', children: ['tasks'] });

  // The same input is refused for Ines, so the refusal depends on who sends it.
  await expect(ines.run(UPDATE_MENU_FROM_EDIT, { input: edit })).rejects.toThrow('Only an administrator');
  const theirs = (await ines.run(GET_MY_MENU, {})).getMyMenu as MenuRecord;
  expect(theirs.menuItems.sectionNew?.children).toEqual(['tasks']);
  // Greta could send only the children that her own menu showed, yet Ines's list must equal the
  // earlier one.
  expect(theirs.menuItems.sectionNews?.children).toEqual(before.menuItems.sectionNews?.children);
  expect(theirs.menuItems.roomsLanding?.children).toContain('l15');
});
