import { type Context, refuse } from '../../context';
import { memberRecord } from '../members/records';
import type { Member } from '../members/tables';
import { requirePost } from './rights';
import type { Comment, Post } from './tables';

/** The members who can read the post: those of its room, or the recipients of a private post. */
export function audienceOf(post: Post, { database }: Pick<Context, 'database'>) {
  const source =
    post.room_id === null
      ? "SELECT member_id FROM post_marks WHERE kind = 'recipient' AND post_id = ?"
      : 'SELECT member_id FROM room_members WHERE room_id = ?';
  return database.all<Member>(
    `SELECT * FROM members WHERE NOT disabled AND id IN (${source}) ORDER BY display_name COLLATE NOCASE`,
    post.room_id ?? post.id,
  );
}

/** The members who have opened the post since a time, latest first. */
export function viewsOf(post: Post, { database }: Pick<Context, 'database'>, since = 0) {
  return database.all<Member & { viewed: number }>(
    `SELECT members.*, post_marks.created AS viewed FROM post_marks JOIN members ON members.id = member_id
     WHERE post_id = ? AND kind = 'read' AND post_marks.created > ? ORDER BY viewed DESC`,
    post.id,
    since,
  );
}

/** The client requests the count with each opened post, so this avoids loading the members. */
function viewsRecord(post: Post, { database }: Context, since = 0) {
  return {
    total: () =>
      database.one<{ total: number }>(
        "SELECT count(*) AS total FROM post_marks WHERE post_id = ? AND kind = 'read' AND created > ?",
        post.id,
        since,
      )?.total,
    views: () =>
      viewsOf(post, { database }, since).map((member) => ({
        user: memberRecord(member),
        timestamp: member.viewed,
        sinceEdit: member.viewed >= post.edited,
      })),
  };
}

/** The members of the audience who haven't opened the post. Its author never counts as unread. */
function unreadsRecord(post: Post, authorId: number, context: Context, since?: number) {
  const viewers = new Set(viewsOf(post, context, since).map(({ id }) => id));
  const unreads = audienceOf(post, context).filter(({ id }) => id !== authorId && !viewers.has(id));
  return { total: unreads.length, unreads: unreads.map(memberRecord) };
}

function commentWithPost(context: Context, commentId: number) {
  const comment = context.database.one<Comment>('SELECT * FROM comments WHERE id = ?', commentId);
  if (!comment || comment.deleted) return refuse('This comment no longer exists.');
  return { comment, post: requirePost(context, comment.post_id) };
}

export const audienceQueries = {
  getPostLikes: ({ postId }: { postId: number }, context: Context) =>
    context.database
      .all<Member>(
        `SELECT members.* FROM post_marks JOIN members ON members.id = member_id
         WHERE post_id = ? AND kind = 'like' ORDER BY post_marks.created DESC`,
        requirePost(context, postId).id,
      )
      .map(memberRecord),

  getCommentLikes: ({ commentId }: { commentId: number }, context: Context) =>
    context.database
      .all<Member>(
        `SELECT members.* FROM comment_likes JOIN members ON members.id = member_id
         WHERE comment_id = ? ORDER BY display_name COLLATE NOCASE`,
        commentWithPost(context, commentId).comment.id,
      )
      .map(memberRecord),

  getPostViews: ({ postId }: { postId: number }, context: Context) =>
    viewsRecord(requirePost(context, postId), context),

  getPostUnreads: ({ postId }: { postId: number }, context: Context) => {
    const post = requirePost(context, postId);
    return unreadsRecord(post, post.member_id, context);
  },

  /** A comment counts as seen by everybody who has opened the post since it was written. */
  getCommentViews: ({ commentId }: { commentId: number }, context: Context) => {
    const { comment, post } = commentWithPost(context, commentId);
    return viewsRecord(post, context, comment.created);
  },

  getCommentUnreads: ({ commentId }: { commentId: number }, context: Context) => {
    const { comment, post } = commentWithPost(context, commentId);
    return unreadsRecord(post, comment.member_id, context, comment.created);
  },
};
