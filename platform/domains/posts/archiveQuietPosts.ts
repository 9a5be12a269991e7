import type { Database } from '../../database';

/** In rooms that ask for it, posts go to the archive once nobody has written to them for a number of days. */
export function archiveQuietPosts(database: Database) {
  database.run(
    `UPDATE posts SET archived = 1 WHERE NOT archived AND NOT draft AND id IN (
       SELECT posts.id FROM rooms JOIN posts ON room_id = rooms.id
       WHERE options ->> '$.meta.auto_archive.status' = 'active'
         AND CAST(options ->> '$.meta.auto_archive.days' AS INTEGER) > 0
         AND active < unixepoch() - 86400 * CAST(options ->> '$.meta.auto_archive.days' AS INTEGER))`,
  );
}
