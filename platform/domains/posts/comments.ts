/*
 * Reads, writes and deletes comments on posts. A comment begins as a draft row that later saves
 * overwrite; publishing clears the draft flag, and the same mutation also handles edits of a
 * published comment. Creating, saving and publishing share one helper for the content and each run
 * in a transaction. Others are told only of changes to published comments, and for publishing only
 * after the transaction has ended.
 */
import type { CreateCommentInput, UpdateCommentInput } from '../../../__generated__/operations';
import { type Context, now, refuse } from '../../context';
import { countView } from '../dashboards/views';
import { notifyOfComment } from '../notifications/recipients';
import { attachFiles, type FileInput } from './attachFiles';
import { commentChanged } from './events';
import { announceComment } from './publishing';
import { markRead } from './reading';
import { commentRecord } from './records';
import { findPost, mayRead, prohibitsComments, requireOwnComment, requirePost } from './rights';
import type { Comment } from './tables';

export const commentQueries = {
  getPostComments: ({ postId }: { postId: number }, context: Context) => {
    // Requesting the comments marks the post as read, since only an opened post shows them. Links load the post alone.
    const post = requirePost(context, postId);
    markRead(context, [post]);
    countView(context, postId);
    // Viewers get their own comments, drafts included, but never the drafts of others. If mayRead
    // is false, the last argument is 0 and only their own comments remain.
    return context.database
      .all<Comment>(
        `SELECT * FROM comments WHERE post_id = ? AND NOT deleted AND (member_id = ? OR (NOT draft AND ?))
         ORDER BY created, id`,
        postId,
        context.viewer.id,
        mayRead(context, post) ? 1 : 0,
      )
      .map((comment) => commentRecord(comment, context));
  },
};

export const commentMutations = {
  createPostCommentDraft: ({ input }: { input: CreateCommentInput }, context: Context) =>
    context.database.transaction(() => {
      requireOpenPost(context, input.postId);
      // The row has to exist before save runs, since save loads it by id and attachments need a
      // comment to belong to.
      const commentId = context.database.run(
        'INSERT INTO comments (post_id, member_id, created, draft) VALUES (?, ?, ?, 1)',
        input.postId,
        context.viewer.id,
        now(),
      );
      return commentRecord(save({ commentId, ...input }, context), context);
    }),

  savePostCommentDraft: ({ input }: { input: UpdateCommentInput }, context: Context) =>
    context.database.transaction(() => {
      // Rejects a draft save that arrives after the comment was published: it must not change what readers see.
      if (!requireOwnComment(context, input.commentId).draft)
        refuse('This comment has already been published.');
      return commentRecord(save(input, context), context);
    }),

  publishPostComment: ({ input }: { input: UpdateCommentInput }, context: Context) => {
    const published = context.database.transaction(() => {
      // Read before save overwrites the row, so that notifyOfComment can compare the old comment
      // with the new one.
      const previous = requireOwnComment(context, input.commentId);
      const comment = save(input, context);
      const post = requireOpenPost(context, comment.post_id);
      const time = now();
      // save leaves the flag alone, so it still tells a first publication from an edit. The first
      // one moves created to the present, which sorts the comment by when it appeared, and renews
      // the post's active time, which postpones automatic archiving. An edit does neither.
      if (comment.draft) {
        context.database.run('UPDATE comments SET draft = 0, created = ? WHERE id = ?', time, comment.id);
        context.database.run('UPDATE posts SET active = ? WHERE id = ?', time, post.id);
      } else {
        context.database.run('UPDATE comments SET edited = ? WHERE id = ?', time, comment.id);
      }
      // Runs for edits too, since they may have added files.
      context.database.run('UPDATE attachments SET draft = 0 WHERE comment_id = ?', comment.id);
      // Loaded again because the row from save still has the old flag and times.
      const published = requireOwnComment(context, comment.id);
      notifyOfComment(context, post, published, previous, input.notifyPolicy ?? undefined);
      return published;
    });
    // Outside the transaction, so nobody hears of a comment that a late failure undoes.
    announceComment(context, published);
    return commentRecord(published, context);
  },

  deletePostComment: ({ commentId }: { commentId: number }, context: Context) => {
    const comment = requireOwnComment(context, commentId);
    context.database.run('UPDATE comments SET deleted = 1 WHERE id = ?', commentId);
    // The row stays in the table with its flag set. This copy mirrors the update without another
    // query.
    const deleted: Comment = { ...comment, deleted: 1 };
    // Nobody else could see a draft, so its removal needs no announcement.
    if (!comment.draft) announceComment(context, deleted);
    return commentRecord(deleted, context);
  },
};

export const commentSubscriptions = {
  // Access is checked on subscribing and again for each event, because the viewer may lose it
  // while the subscription is open.
  postCommentPublished: ({ postId }: { postId: number }, context: Context) => {
    requirePost(context, postId);
    return context.events.listen(commentChanged, (comment) =>
      comment.post_id === postId && findPost(context, postId) ? commentRecord(comment, context) : undefined,
    );
  },
};

function requireOpenPost(context: Context, postId: number) {
  const post = requirePost(context, postId);
  if (post.deleted) refuse('This post has been deleted.');
  return prohibitsComments(context, post) ? refuse('Comments are closed on this post.') : post;
}

/** Fields that the input leaves out keep their values. */
function save({ commentId, content, parentId }: UpdateCommentInput, context: Context) {
  const comment = requireOwnComment(context, commentId);
  context.database.run(
    'UPDATE comments SET body = ?, parent_id = ? WHERE id = ?',
    content?.body ?? comment.body,
    parentOf(comment, parentId, context),
    commentId,
  );
  // Leaving out the attachments keeps the current files, whereas an empty list detaches them all.
  if (content?.attachments) attachFiles(context, { commentId }, content.attachments as FileInput[]);
  return requireOwnComment(context, commentId);
}

/** Only a draft can get another parent, which has to be a published comment on the same post. */
function parentOf(comment: Comment, parentId: number | null | undefined, { database }: Context) {
  // A published comment keeps its parent without an error, whatever the input says.
  if (!comment.draft || parentId === null || parentId === undefined) return comment.parent_id;
  // A parentId of 0 is accepted without a lookup. NOT draft also prevents a draft from becoming
  // its own parent.
  const isThere =
    parentId === 0 ||
    database.one(
      'SELECT 1 FROM comments WHERE id = ? AND post_id = ? AND NOT draft',
      parentId,
      comment.post_id,
    );
  return isThere ? parentId : refuse('The comment that you’re replying to no longer exists.');
}
