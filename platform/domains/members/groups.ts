/*
 * Finds the members of groups and lets those who manage an account add it to a group or take it
 * out. Membership comes either from a row in `group_members` or from the group's `everybody`
 * column, which includes members without such a row. That is why groups of the second kind refuse
 * changes.
 */
import type { GroupInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import type { Database } from '../../database';
import { menuChanged } from '../menu/events';
import { memberById } from './records';
import { requireManagedAccount } from './rights';
import type { Group } from './tables';

/** The active members of these groups, some of which include everybody or all external members automatically. */
export function memberIdsOfGroups(database: Database, groupIds: readonly number[]) {
  // The ids travel as one JSON array that `json_each` turns into rows, so a single parameter
  // serves any number of groups. An external member, for example, matches groups whose `everybody`
  // is 'all' or 'external'. Somebody in several of the groups is still returned once, and an empty
  // list returns nobody.
  return database
    .all<{ id: number }>(
      `SELECT id FROM members WHERE NOT disabled AND EXISTS (
         SELECT 1 FROM groups WHERE id IN (SELECT value FROM json_each(?)) AND (
           everybody IN ('all', iif(external, 'external', 'internal'))
           OR id IN (SELECT group_id FROM group_members WHERE member_id = members.id)))`,
      JSON.stringify(groupIds),
    )
    .map(({ id }) => id);
}

/**
 * The SQL must take the group's id first and the member's id second. Removing somebody who isn't
 * in the group changes no row and still succeeds.
 */
const changeMembership =
  (sql: string) =>
  ({ input: { userId, groupId } }: { input: GroupInput }, context: Context) => {
    requireManagedAccount(context, userId);
    const group = context.database.one<Group>('SELECT * FROM groups WHERE id = ?', groupId);
    if (!group) return refuse('This group no longer exists.');
    if (group.everybody) refuse('Every member belongs to this group automatically.');
    context.database.run(sql, groupId, userId);
    context.events.publish(menuChanged, { memberIds: [userId] });
    return memberById(context, userId);
  };

export const groupMutations = {
  addUserToGroup: changeMembership('INSERT OR IGNORE INTO group_members VALUES (?, ?)'),
  removeUserFromGroup: changeMembership('DELETE FROM group_members WHERE group_id = ? AND member_id = ?'),
};
