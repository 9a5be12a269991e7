import type { Database } from '../../database';

/** Archives posts without a comment or an edit for a number of days, in rooms with that setting. */
export function archiveInactivePosts(database: Database) {
  // CROSS JOIN makes SQLite read the rooms first, few of which have the setting.
  database.run(
    `UPDATE posts SET archived = 1 WHERE NOT archived AND NOT draft AND id IN (
       SELECT posts.id FROM rooms CROSS JOIN posts ON room_id = rooms.id
       WHERE options ->> '$.meta.auto_archive.status' = 'active'
         AND CAST(options ->> '$.meta.auto_archive.days' AS INTEGER) > 0
         AND max(active, edited) < unixepoch() - 86400 * CAST(options ->> '$.meta.auto_archive.days' AS INTEGER))`,
  );
}
