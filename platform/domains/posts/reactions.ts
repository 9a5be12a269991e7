/*
 * Handles likes, following and the switch for comments. Each pair of opposite mutations comes from
 * one function that takes the direction as a boolean and returns the handler. Likes and follows
 * belong to the viewer and leave the post's own row alone, so the row read at the start can still
 * be used for the answer.
 */
import { type Context, refuse } from '../../context';
import { withdrawLike } from '../notifications/notify';
import { notifyOfLike } from '../notifications/recipients';
import { commentChanged, postChanged } from './events';
import { announce, mark, unmark } from './publishing';
import { commentRecord, postRecord } from './records';
import { requirePost, requirePostToEdit } from './rights';
import type { Comment } from './tables';

/**
 * `mark` returns true only for a new like, so a repeated request sends no second notification. The
 * event goes out in either case.
 */
const likePost =
  (isLiked: boolean) =>
  ({ postId }: { postId: number }, context: Context) => {
    const post = requirePost(context, postId);
    if (post.deleted) refuse('This post has been deleted.');
    if (!isLiked) {
      unmark(context, postId, 'like');
      withdrawLike(context, postId);
    } else if (mark(context, postId, 'like')) notifyOfLike(context, post);
    // Updates the count on every client that shows the post.
    context.events.publish(postChanged, { postId });
    return postRecord(post, context);
  };

const likeComment =
  (isLiked: boolean) =>
  ({ commentId }: { commentId: number }, context: Context) => {
    const { database, viewer, events } = context;
    const comment = database.one<Comment>('SELECT * FROM comments WHERE id = ?', commentId);
    // A missing, a deleted and an unpublished comment all get the same answer.
    if (!comment || comment.deleted || comment.draft) return refuse('This comment no longer exists.');
    const post = requirePost(context, comment.post_id);
    // RETURNING gives a row only if the insert took place; a second like gives none and so
    // notifies nobody.
    const like = 'INSERT OR IGNORE INTO comment_likes VALUES (?, ?) RETURNING comment_id';
    if (!isLiked) {
      database.run('DELETE FROM comment_likes WHERE comment_id = ? AND member_id = ?', commentId, viewer.id);
      withdrawLike(context, post.id, commentId);
    } else if (database.all(like, commentId, viewer.id).length > 0) notifyOfLike(context, post, comment);
    events.publish(commentChanged, comment);
    return commentRecord(comment, context);
  };

/**
 * The column stores the opposite of the argument: opening writes 0, closing 1. `announce` reads
 * the post again, so the answer has the new value.
 */
const openComments =
  (isOpen: boolean) =>
  ({ postId }: { postId: number }, context: Context) => {
    requirePostToEdit(context, postId);
    context.database.run('UPDATE posts SET prohibit_comments = ? WHERE id = ?', isOpen ? 0 : 1, postId);
    return announce(context, postId);
  };

/**
 * Publishes no event, unlike the likes, since only the viewer's own mark changes.
 */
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
