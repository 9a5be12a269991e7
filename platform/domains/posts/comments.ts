import type { CreateCommentInput, UpdateCommentInput } from '../../../__generated__/operations';
import { type Context, now, refuse } from '../../context';
import { topic } from '../../events';
import { notifyOfComment } from '../notifications/hearers';
import { markRead } from './reading';
import { commentRecord } from './records';
import { requireOwnComment, requirePost } from './rights';
import type { Comment } from './tables';

const commentPublished = topic<Comment>('comment published');

export const commentQueries = {
  getPostComments: ({ postId }: { postId: number }, context: Context) => {
    // Whoever asks for the thread has the post open. The post alone is also asked for by links to it.
    markRead(context, [requirePost(context, postId)]);
    return context.database
      .all<Comment>(
        'SELECT * FROM comments WHERE post_id = ? AND NOT deleted AND (NOT draft OR member_id = ?) ORDER BY id',
        postId,
        context.asker.id,
      )
      .map((comment) => commentRecord(comment, context));
  },
};

export const commentMutations = {
  createPostCommentDraft: ({ input }: { input: CreateCommentInput }, context: Context) => {
    const post = requirePost(context, input.postId);
    if (post.prohibit_comments) refuse('Comments are closed on this post.');
    const id = context.database.run(
      'INSERT INTO comments (post_id, parent_id, member_id, body, created, draft) VALUES (?, ?, ?, ?, ?, 1)',
      input.postId,
      input.parentId ?? 0,
      context.asker.id,
      input.content.body,
      now(),
    );
    return commentRecord(requireOwnComment(context, id), context);
  },

  savePostCommentDraft: ({ input }: { input: UpdateCommentInput }, context: Context) =>
    commentRecord(save(input, context), context),

  publishPostComment: ({ input }: { input: UpdateCommentInput }, context: Context) => {
    const comment = save(input, context);
    const post = requirePost(context, comment.post_id);
    if (post.prohibit_comments) refuse('Comments are closed on this post.');
    const time = now();
    if (comment.draft) {
      context.database.run('UPDATE comments SET draft = 0, created = ? WHERE id = ?', time, comment.id);
      context.database.run('UPDATE posts SET active = ? WHERE id = ?', time, post.id);
    } else {
      context.database.run('UPDATE comments SET edited = ? WHERE id = ?', time, comment.id);
    }
    const published = requireOwnComment(context, comment.id);
    if (comment.draft) notifyOfComment(context, post, published, input.notifyPolicy ?? undefined);
    context.events.publish(commentPublished, published);
    return commentRecord(published, context);
  },

  deletePostComment: ({ commentId }: { commentId: number }, context: Context) => {
    const comment = requireOwnComment(context, commentId);
    context.database.run('UPDATE comments SET deleted = 1 WHERE id = ?', commentId);
    return commentRecord({ ...comment, deleted: 1 }, context);
  },
};

export const commentSubscriptions = {
  postCommentPublished: ({ postId }: { postId: number }, context: Context) => {
    requirePost(context, postId);
    return context.events.listen(commentPublished, (comment) =>
      comment.post_id === postId ? commentRecord(comment, context) : undefined,
    );
  },
};

/** What the input leaves out stays as it is. */
function save({ commentId, content, parentId }: UpdateCommentInput, context: Context) {
  const comment = requireOwnComment(context, commentId);
  context.database.run(
    'UPDATE comments SET body = ?, parent_id = ? WHERE id = ?',
    content?.body ?? comment.body,
    parentId ?? comment.parent_id,
    commentId,
  );
  return requireOwnComment(context, commentId);
}
