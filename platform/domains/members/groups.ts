import type { GroupInput } from '../../../__generated__/operations';
import { type Context, refuse } from '../../context';
import { memberById } from './records';
import { requireManagedAccount } from './rights';
import type { Group } from './tables';

const changeMembership =
  (sql: string) =>
  ({ input: { userId, groupId } }: { input: GroupInput }, context: Context) => {
    requireManagedAccount(context, userId);
    const group = context.database.one<Group>('SELECT * FROM groups WHERE id = ?', groupId);
    if (!group) return refuse('This group no longer exists.');
    if (group.everybody) refuse('Every member belongs to this group automatically.');
    context.database.run(sql, groupId, userId);
    return memberById(context, userId);
  };

export const groupMutations = {
  addUserToGroup: changeMembership('INSERT OR IGNORE INTO group_members VALUES (?, ?)'),
  removeUserFromGroup: changeMembership('DELETE FROM group_members WHERE group_id = ? AND member_id = ?'),
};
