import type { Database } from '../database';

const DAY = 24 * 3600;

/**
 * Notifies members of the activity on their posts in the last two months. All but the newest notifications are read.
 */
export function addNotifications(database: Database, today: number) {
  database.run(
    `INSERT OR REPLACE INTO notifications (member_id, post_id, kind, actor_id, reason, created, read)
     SELECT posts.member_id, posts.id, kind, event.member_id, display_name || reason, event.created, event.created < ?
     FROM (
       SELECT post_id, member_id, created, 'replied_to_post' AS kind, ' commented on your post' AS reason FROM comments
       UNION ALL
       SELECT post_id, member_id, created, 'like', ' liked your post' FROM post_marks WHERE kind = 'like'
     ) AS event JOIN posts ON posts.id = event.post_id JOIN members ON members.id = event.member_id
     WHERE event.member_id != posts.member_id AND event.created > ? ORDER BY event.created`,
    today - 2 * DAY,
    today - 60 * DAY,
  );
}
