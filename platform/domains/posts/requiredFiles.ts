import type { Context, Platform } from '../../context';
import { postChanged } from './events';
import type { Attachment, Post } from './tables';

/** Records that the member has seen a file completely. This may allow them to respond to its post. */
export function markSeen(
  { database, events }: Pick<Platform, 'database' | 'events'>,
  { id, post_id }: Attachment,
  memberId: number,
) {
  const isNewView = database.one(
    'INSERT OR IGNORE INTO attachment_views VALUES (?, ?) RETURNING member_id',
    id,
    memberId,
  );
  if (isNewView && post_id !== null) events.publish(postChanged, { postId: post_id });
}

/** Whether the member has seen every required file of the post. */
export function meetsRequirements(post: Post, { database, viewer }: Pick<Context, 'viewer' | 'database'>) {
  const unseen = database.one(
    `SELECT 1 FROM attachments WHERE post_id = ? AND required AND NOT draft AND NOT EXISTS (
       SELECT 1 FROM attachment_views WHERE attachment_id = attachments.id AND member_id = ?)`,
    post.id,
    viewer.id,
  );
  return unseen === undefined;
}
