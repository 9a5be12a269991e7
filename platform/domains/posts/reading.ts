import type { Context } from '../../context';
import { now } from '../../context';
import { announceUnread, announceUnreadNotifications, notificationsRead } from '../notifications/signals';
import type { Post } from './tables';

/** SQL for the published posts that a member hasn't opened yet. `unreadBy` returns its parameters. */
export const UNREAD = `NOT posts.draft AND NOT posts.pending AND NOT posts.deleted AND NOT posts.archived
  AND posts.member_id != ?
  AND NOT EXISTS (SELECT 1 FROM post_marks AS seen
    WHERE seen.post_id = posts.id AND seen.kind = 'read' AND seen.member_id = ?)`;

/** The parameters of `UNREAD`. */
export function unreadBy(memberId: number) {
  return [memberId, memberId] as const;
}

/** Marks posts that the member has opened as read, together with the notifications about them. */
export function markRead(context: Context, posts: readonly Pick<Post, 'id' | 'room_id'>[]) {
  const { database, viewer } = context;
  const unread = posts.filter(({ id }) =>
    database.one(`SELECT 1 FROM posts WHERE id = ? AND ${UNREAD}`, id, ...unreadBy(viewer.id)),
  );
  for (const { id } of posts) {
    database.run("INSERT OR REPLACE INTO post_marks VALUES (?, ?, 'read', ?)", id, viewer.id, now());
  }
  for (const roomId of new Set(unread.map(({ room_id }) => room_id)))
    announceUnread(context, roomId, [viewer.id]);
  markNotificationsRead(
    context,
    posts.map(({ id }) => id),
  );
}

/** Without `postIds`, marks all notifications of the member as read. */
export function markNotificationsRead(context: Context, postIds?: readonly number[]) {
  const { database, viewer, events } = context;
  const read = database.all(
    `UPDATE notifications SET read = 1 WHERE member_id = ? AND NOT read
       AND (? IS NULL OR post_id IN (SELECT value FROM json_each(?))) RETURNING id`,
    viewer.id,
    postIds ? 1 : null,
    JSON.stringify(postIds ?? []),
  );
  if (read.length === 0) return;
  announceUnreadNotifications(context, [viewer.id]);
  events.publish(notificationsRead, { memberId: viewer.id });
}
