import { type Context, refuse } from '../../context';
import type { Domain } from '../../domain';
import { memberById } from '../members/records';

const changeFollow =
  (sql: string) =>
  ({ userId }: { userId: number }, context: Context) => {
    const member = memberById(context, userId);
    if (userId === context.asker.id) refuse('You can’t follow yourself.');
    context.database.run(sql, context.asker.id, userId);
    return member;
  };

export const follows: Domain = {
  mutations: {
    subscribeToUser: changeFollow('INSERT OR IGNORE INTO member_follows VALUES (?, ?)'),
    unsubscribeFromUser: changeFollow('DELETE FROM member_follows WHERE follower_id = ? AND member_id = ?'),
  },
};
