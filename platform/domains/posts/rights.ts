import { type Context, refuse } from '../../context';
import type { FormField } from '../forms/tables';
import { isAppAdmin, membershipOf, VISIBLE_ROOMS } from '../rooms/rights';
import { optionsOf, type Room } from '../rooms/tables';
import type { Comment, Post } from './tables';

type Reader = Pick<Context, 'viewer' | 'database'>;

/**
 * SQL for the posts that a member may read. `readableBy` returns its parameters. A pending post is visible only to
 * its author and to those who can approve it; some rooms limit all posts in the same way. Authors can read their
 * drafts even if they can no longer see the room, so that they can move them.
 */
export const READABLE = `((room_id IN ${VISIBLE_ROOMS} AND (posts.member_id = ? OR (NOT draft AND (NOT (
    pending OR room_id IN (SELECT id FROM rooms WHERE options ->> 'request_loop' = 1)) OR EXISTS (
    SELECT 1 FROM members AS reader LEFT JOIN room_members AS place
      ON place.member_id = reader.id AND place.room_id = posts.room_id
    WHERE reader.id = ? AND (is_admin OR admin_level IN ('app', 'super')))))))
  OR (room_id IS NULL AND (posts.member_id = ? OR (NOT draft AND EXISTS (
    SELECT 1 FROM post_marks WHERE post_id = posts.id AND kind = 'recipient' AND member_id = ?))))
  OR (draft AND posts.member_id = ?))`;

/** The parameters of `READABLE`. */
export function readableBy({ viewer }: Pick<Context, 'viewer'>) {
  return [viewer.id, viewer.id, viewer.id, viewer.id, viewer.id, viewer.id] as const;
}

/** Returns the post if the member may read it. */
export function findPost(context: Reader, postId: number) {
  return context.database.one<Post>(
    `SELECT * FROM posts WHERE id = ? AND ${READABLE}`,
    postId,
    ...readableBy(context),
  );
}

export function requirePost(context: Reader, postId: number) {
  return findPost(context, postId) ?? refuse('This post doesn’t exist, or you don’t have access to it.');
}

/** Returns the post if the member may edit it: its author, administrators, and every member of a wiki room. */
export function requirePostToEdit(context: Reader, postId: number) {
  const post = requirePost(context, postId);
  if (post.deleted) refuse('This post has been deleted.');
  return mayEdit(context, post) ? post : refuse('You can only edit your own posts.');
}

function mayEdit(context: Reader, post: Post) {
  if (post.member_id === context.viewer.id) return true;
  if (post.draft || post.room_id === null) return false;
  return administers(context, post) || isWiki(context, post.room_id);
}

/** The content and comments of a deleted post are visible only to members who could have deleted it. */
export function mayRead(context: Reader, post: Post) {
  return !post.deleted || mayEdit(context, post);
}

/** Some fields are reserved for administrators, and some are filled by the platform. */
export function mayFill(context: Reader, post: Post, { type, security, editable, options }: FormField) {
  const isFixed = type === 'input' && (JSON.parse(options) as { default_value?: string }).default_value;
  if (isFixed || !editable) return false;
  return security !== 'owners_only' || administers(context, post);
}

function roomOptions({ database }: Pick<Context, 'database'>, roomId: number | null) {
  const room = database.one<Room>('SELECT * FROM rooms WHERE id = ?', roomId);
  return room ? optionsOf(room) : {};
}

function isWiki(context: Reader, roomId: number) {
  const isMember = membershipOf(context, roomId, context.viewer.id) !== undefined;
  return isMember && roomOptions(context, roomId).wiki_room === 1;
}

/** Comments can be turned off for a post or for the whole room. */
export function prohibitsComments(context: Pick<Context, 'database'>, post: Post) {
  return post.prohibit_comments === 1 || roomOptions(context, post.room_id).prohibit_comments === 1;
}

export function administers({ database, viewer }: Reader, { room_id }: Post) {
  if (isAppAdmin(viewer)) return true;
  return room_id !== null && membershipOf({ database }, room_id, viewer.id)?.is_admin === 1;
}

export function requireOwnComment(context: Reader, commentId: number) {
  const comment = context.database.one<Comment>('SELECT * FROM comments WHERE id = ?', commentId);
  if (!comment || comment.deleted) return refuse('This comment no longer exists.');
  requirePost(context, comment.post_id);
  return comment.member_id === context.viewer.id ? comment : refuse('You can only edit your own comments.');
}
