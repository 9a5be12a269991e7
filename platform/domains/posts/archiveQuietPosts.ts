import type { Database } from '../../database';

/** In rooms that ask for it, posts go to the archive after a number of days without a comment or a change. */
export function archiveQuietPosts(database: Database) {
  // CROSS JOIN has SQLite look at the rooms first, of which few have the rule.
  database.run(
    `UPDATE posts SET archived = 1 WHERE NOT archived AND NOT draft AND id IN (
       SELECT posts.id FROM rooms CROSS JOIN posts ON room_id = rooms.id
       WHERE options ->> '$.meta.auto_archive.status' = 'active'
         AND CAST(options ->> '$.meta.auto_archive.days' AS INTEGER) > 0
         AND max(active, edited) < unixepoch() - 86400 * CAST(options ->> '$.meta.auto_archive.days' AS INTEGER))`,
  );
}
