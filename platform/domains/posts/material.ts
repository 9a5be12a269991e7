import type { Context } from '../../context';
import type { Database } from '../../database';
import type { Post } from './tables';

/** The member has gone through a file to its end. */
export function markSeen(database: Database, attachmentId: number, memberId: number) {
  database.run('INSERT OR IGNORE INTO attachment_views VALUES (?, ?)', attachmentId, memberId);
}

/** Whether the asker has gone through every file of the post that is marked as required. */
export function meetsRequirements(post: Post, { database, asker }: Pick<Context, 'asker' | 'database'>) {
  const unseen = database.one(
    `SELECT 1 FROM attachments WHERE post_id = ? AND required AND NOT draft AND NOT EXISTS (
       SELECT 1 FROM attachment_views WHERE attachment_id = attachments.id AND member_id = ?)`,
    post.id,
    asker.id,
  );
  return unseen === undefined;
}
