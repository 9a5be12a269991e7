import type { Context } from '../../context';
import { now } from '../../context';
import { announceUnread, announceUnreadNotifications, notificationsRead } from '../notifications/signals';
import type { Post } from './tables';

/** SQL that holds for the published posts that a member hasn't opened yet; it takes the values of `unreadBy`. */
export const UNREAD = `NOT posts.draft AND NOT posts.deleted AND NOT posts.archived AND posts.member_id != ?
  AND NOT EXISTS (SELECT 1 FROM post_marks AS seen
    WHERE seen.post_id = posts.id AND seen.kind = 'read' AND seen.member_id = ?)`;

/** What stands for the question marks of `UNREAD`. */
export function unreadBy(memberId: number) {
  return [memberId, memberId] as const;
}

/** The asker has these posts before them now, and with them what their notifications say about them. */
export function markRead(context: Context, posts: readonly Pick<Post, 'id' | 'room_id'>[]) {
  const { database, asker, events } = context;
  const changed = new Set<number | null>();
  let hasReadNotifications = false;
  database.together(() => {
    for (const { id, room_id } of posts) {
      if (database.one(`SELECT 1 FROM posts WHERE id = ? AND ${UNREAD}`, id, ...unreadBy(asker.id)))
        changed.add(room_id);
      database.run("INSERT OR REPLACE INTO post_marks VALUES (?, ?, 'read', ?)", id, asker.id, now());
      const unread = 'member_id = ? AND post_id = ? AND NOT read';
      if (database.one(`SELECT 1 FROM notifications WHERE ${unread}`, asker.id, id)) {
        hasReadNotifications = true;
        database.run(`UPDATE notifications SET read = 1 WHERE ${unread}`, asker.id, id);
      }
    }
  });
  for (const roomId of changed) announceUnread(context, roomId, [asker.id]);
  if (!hasReadNotifications) return;
  announceUnreadNotifications(context, [asker.id]);
  events.publish(notificationsRead, { memberId: asker.id });
}
