/*
 * Changes the state of posts and the viewer's own marks on them. The flag mutations check the
 * viewer's rights and then go through one helper, which writes a single column and announces the
 * post. Bookmarks bypass that helper and concern just the viewer. Approval also sends the
 * notifications that were held back while the post was pending, and the release of pending posts
 * reuses it for one post after another.
 */
import type { MarkAllReadInput } from '../../../__generated__/operations';
import { type Context, now, refuse } from '../../context';
import type { Member } from '../members/tables';
import { withdrawNotifications } from '../notifications/notify';
import { notifyOfPost } from '../notifications/recipients';
import { isAppAdmin, requireRoom } from '../rooms/rights';
import { allRead } from './events';
import { IN_HOMEFEED } from './lists';
import { announce, canBeApproved, mark, unmark } from './publishing';
import { markNotificationsRead, markRead, UNREAD, unreadBy } from './reading';
import { postRecord } from './records';
import { administers, READABLE, readableBy, requirePost, requirePostToEdit } from './rights';
import type { Post } from './tables';

interface Target {
  postId: number;
}

type Flag = 'archived' | 'deleted' | 'featured' | 'pending';

/**
 * The flag becomes part of the SQL text because a placeholder can't stand for a column name; the
 * Flag type limits it to four literals. Rights aren't checked here, so each caller has to do that
 * first.
 */
function set(context: Context, { postId }: Target, flag: Flag, value: 0 | 1) {
  context.database.run(`UPDATE posts SET ${flag} = ? WHERE id = ?`, value, postId);
  return announce(context, postId);
}

const archive = (value: 0 | 1) => (target: Target, context: Context) => {
  requirePostToEdit(context, target.postId);
  // Restoring counts as activity. Otherwise a room that archives inactive posts would archive it again at once.
  if (!value) context.database.run('UPDATE posts SET active = ? WHERE id = ?', now(), target.postId);
  return set(context, target, 'archived', value);
};

const feature = (value: 0 | 1) => (target: Target, context: Context) => {
  requirePost(context, target.postId);
  if (!isAppAdmin(context.viewer)) refuse('Only administrators can feature posts.');
  return set(context, target, 'featured', value);
};

export const actionMutations = {
  archivePost: archive(1),
  unArchivePost: archive(0),
  featurePost: feature(1),
  unFeaturePost: feature(0),

  deletePost: (target: Target, context: Context) => {
    requirePostToEdit(context, target.postId);
    const deleted = set(context, target, 'deleted', 1);
    withdrawNotifications(context, target.postId);
    return deleted;
  },

  approvePost: (target: Target, context: Context) => {
    // Read before the flag is cleared, so post.pending still tells whether this call releases the
    // post.
    const post = requirePost(context, target.postId);
    if (!administers(context, post)) refuse('Only room owners can approve posts.');
    const approved = set(context, target, 'pending', 0);
    const author = context.database.one<Member>(
      'SELECT * FROM members WHERE id = ?',
      post.member_id,
    ) as Member;
    // Approving a post a second time finds pending at 0 and notifies nobody again. The author
    // takes the viewer's place, so the notification doesn't come from the approver, and the copy
    // sets pending to 0 because the row was read before the update.
    if (post.pending && !post.silent) notifyOfPost({ ...context, viewer: author }, { ...post, pending: 0 });
    return approved;
  },

  bookmarkPost: ({ postId }: Target, context: Context) => {
    const post = requirePost(context, postId);
    mark(context, postId, 'bookmark');
    return postRecord(post, context);
  },

  unBookmarkPost: ({ postId }: Target, context: Context) => {
    const post = requirePost(context, postId);
    unmark(context, postId, 'bookmark');
    return postRecord(post, context);
  },

  markAllRead: ({ input }: { input: MarkAllReadInput }, context: Context) => {
    const { viewer, database, events } = context;
    if (input.type === 'notifications') {
      markNotificationsRead(context);
      return true;
    }
    const room = input.type === 'room' ? requireRoom(context, input.roomId ?? 0) : undefined;
    // The arguments must follow the order of the conditions in the SQL text: first the room's id
    // or, for the home feed, the viewer's, then those of UNREAD, then those of READABLE.
    const posts = database.all<Post>(
      `SELECT * FROM posts WHERE ${room ? 'room_id = ?' : IN_HOMEFEED} AND ${UNREAD} AND ${READABLE}`,
      room?.id ?? viewer.id,
      ...unreadBy(viewer.id),
      ...readableBy(context),
    );
    markRead(context, posts);
    // Without a room, roomId is undefined, which stands for the home feed.
    events.publish(allRead, { memberId: viewer.id, roomId: room?.id });
    return true;
  },
};

/** Publishes the posts that nobody can approve after a change of the plugins. The signed-in member administers the app. */
export function releasePendingPosts(context: Context) {
  const pending = context.database.all<Post>(
    `SELECT * FROM posts WHERE pending AND NOT deleted AND ${READABLE}`,
    ...readableBy(context),
  );
  // The rows are already loaded, so clearing pending doesn't disturb the loop. A refusal in
  // approvePost would end it early.
  for (const post of pending)
    if (!canBeApproved(context, post)) actionMutations.approvePost({ postId: post.id }, context);
}
