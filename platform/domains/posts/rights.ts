import { type Context, refuse } from '../../context';
import { VISIBLE_ROOMS } from '../rooms/rights';
import type { Comment, Post } from './tables';

/** SQL that holds for the posts that a member may read; it takes the values of `readableBy`. */
export const READABLE = `((room_id IN ${VISIBLE_ROOMS} AND (NOT draft OR posts.member_id = ?))
  OR (room_id IS NULL AND (posts.member_id = ? OR (NOT draft AND EXISTS (
    SELECT 1 FROM post_marks WHERE post_id = posts.id AND kind = 'recipient' AND member_id = ?)))))`;

/** What stands for the question marks of `READABLE`. */
export function readableBy({ asker }: Context) {
  return [asker.id, asker.id, asker.id, asker.id] as const;
}

export function requirePost(context: Context, postId: number) {
  const post = context.database.one<Post>(
    `SELECT * FROM posts WHERE id = ? AND ${READABLE}`,
    postId,
    ...readableBy(context),
  );
  return post ?? refuse('This post is not here, or you have no access to it.');
}

export function requireOwnComment({ database, asker }: Context, commentId: number) {
  const comment = database.one<Comment>('SELECT * FROM comments WHERE id = ?', commentId);
  if (!comment || comment.deleted) return refuse('This comment is not here any more.');
  return comment.member_id === asker.id ? comment : refuse('You can only change your own comments.');
}
