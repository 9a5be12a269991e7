/*
 * Connects the menu to the API: reading it, changing it, and telling clients when it has changed.
 * Mutations that affect other devices write to the database first and then publish `menuChanged`,
 * so a client that reloads on the event finds the new state. Subscriptions turn these events into
 * a plain signal without the menu itself.
 */
import type { UpdateMenuEditsInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import type { Domain } from '../../domain';
import { isAtLeast } from '../members/rights';
import { roomChanged } from '../rooms/events';
import { rearrange } from './editing';
import { menuChanged } from './events';
import { menuOf } from './menu';

/** Creates a resolver that changes the signed-in member's own menu on all of their devices. */
const changeOwn =
  (sql: string) =>
  ({ id }: { id: string }, context: Context) => {
    // Binds the member first and the link second, so the placeholders in `sql` must follow this
    // order.
    context.database.run(sql, context.viewer.id, id);
    context.events.publish(menuChanged, { memberIds: [context.viewer.id] });
    return menuOf(context);
  };

export const menu: Domain = {
  queries: {
    getMyMenu: (_: unknown, context: Context) => menuOf(context),
  },

  mutations: {
    addLinkToFavorites: changeOwn(
      "INSERT OR IGNORE INTO menu_favorites VALUES (?, ?, unixepoch('subsec') * 1000)",
    ),
    removeLinkFromFavorites: changeOwn('DELETE FROM menu_favorites WHERE member_id = ? AND link_id = ?'),

    toggleCategoryOpenState: (
      { id, isOpen }: { id: string; isOpen: boolean },
      { database, viewer }: Context,
    ) => {
      // Stored for each member, and without an event, so the member's other devices aren't told
      // about it.
      database.run('INSERT OR REPLACE INTO menu_open_states VALUES (?, ?, ?)', viewer.id, id, isOpen ? 1 : 0);
      return { id, isOpen };
    },

    updateMenuFromEdit: ({ input }: { input: UpdateMenuEditsInput }, context: Context) => {
      if (!isAtLeast('app', context.viewer)) refuse('Only an administrator can edit the menu.');
      context.database.transaction(() => rearrange(input, context));
      // Without `memberIds`, the event concerns everybody. It follows the transaction, so nobody
      // is told about an edit that was rolled back.
      context.events.publish(menuChanged, {});
      return menuOf(context);
    },
  },

  subscriptions: {
    menuUpdates: ({ userId }: { userId: number }, { events, viewer }: Context) => {
      if (userId !== viewer.id) refuse('You can only change your own menu.');
      // For member 7, an event for members [3] gives undefined, while one for [3, 7] or without a
      // list gives true.
      return events.listen([menuChanged, roomChanged], ({ memberIds }) =>
        !memberIds || memberIds.includes(userId) ? true : undefined,
      );
    },
  },
};
