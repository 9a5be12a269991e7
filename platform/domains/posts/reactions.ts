import { type Context, refuse } from '../../context';
import { notifyOfLike, withdrawLike } from '../notifications/recipients';
import { commentChanged, postChanged } from './events';
import { announce, mark, unmark } from './publishing';
import { commentRecord, postRecord } from './records';
import { requirePost, requirePostToEdit } from './rights';
import type { Comment } from './tables';

const likePost =
  (isLiked: boolean) =>
  ({ postId }: { postId: number }, context: Context) => {
    const post = requirePost(context, postId);
    if (post.deleted) refuse('This post has been deleted.');
    if (isLiked) mark(context, postId, 'like');
    else unmark(context, postId, 'like');
    (isLiked ? notifyOfLike : withdrawLike)(context, post, post.member_id);
    // Updates the count on every client that shows the post.
    context.events.publish(postChanged, { postId });
    return postRecord(post, context);
  };

const likeComment =
  (isLiked: boolean) =>
  ({ commentId }: { commentId: number }, context: Context) => {
    const { database, viewer, events } = context;
    const comment = database.one<Comment>('SELECT * FROM comments WHERE id = ?', commentId);
    if (!comment || comment.deleted || comment.draft) return refuse('This comment no longer exists.');
    const post = requirePost(context, comment.post_id);
    database.run(
      isLiked
        ? 'INSERT OR IGNORE INTO comment_likes VALUES (?, ?)'
        : 'DELETE FROM comment_likes WHERE comment_id = ? AND member_id = ?',
      commentId,
      viewer.id,
    );
    (isLiked ? notifyOfLike : withdrawLike)(context, post, comment.member_id);
    events.publish(commentChanged, comment);
    return commentRecord(comment, context);
  };

const openComments =
  (isOpen: boolean) =>
  ({ postId }: { postId: number }, context: Context) => {
    requirePostToEdit(context, postId);
    context.database.run('UPDATE posts SET prohibit_comments = ? WHERE id = ?', isOpen ? 0 : 1, postId);
    return announce(context, postId);
  };

const followPost =
  (isFollowed: boolean) =>
  ({ postId }: { postId: number }, context: Context) => {
    const post = requirePost(context, postId);
    if (isFollowed) mark(context, postId, 'follow');
    else unmark(context, postId, 'follow');
    return postRecord(post, context);
  };

export const reactionMutations = {
  likePost: likePost(true),
  unlikePost: likePost(false),
  likeComment: likeComment(true),
  unlikeComment: likeComment(false),
  enableComments: openComments(true),
  disableComments: openComments(false),
  subscribeToPost: followPost(true),
  unsubscribeFromPost: followPost(false),
};
