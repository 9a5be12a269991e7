import type { UpdatePostInput } from '../../../__generated__/operations';
import { type Context, now } from '../../context';
import { type NamedMembers, notifyOfPost } from '../notifications/recipients';
import { announceUnread } from '../notifications/signals';
import type { ContentInput } from './content';
import { commentChanged, postChanged, roomListChanged } from './events';
import { postRecord } from './records';
import { administers, requirePost } from './rights';
import type { Comment, Post, PostMark } from './tables';
import { checkContent } from './validation';

/**
 * Publishes a draft or the edits of a published post. The content has been saved already; `named` are the members whom
 * the post named before.
 */
export function publish(
  context: Context,
  postId: number,
  named: NamedMembers,
  { content, notifyPolicy }: Partial<UpdatePostInput> = {},
) {
  const { database } = context;
  const post = requirePost(context, postId);
  checkContent(context, post, content as ContentInput | undefined);
  const before = post.draft ? undefined : named;
  const time = now();
  if (post.draft) {
    database.run(
      'UPDATE posts SET draft = 0, pending = ?, silent = ?, created = ?, active = ? WHERE id = ?',
      needsApproval(context, post) ? 1 : 0,
      notifyPolicy === 'silent' ? 1 : 0,
      time,
      time,
      postId,
    );
    mark(context, postId, 'follow');
  } else {
    // A pending post may have been moved to a room where nobody can approve it.
    database.run(
      'UPDATE posts SET edited = ?, pending = pending AND ? WHERE id = ?',
      time,
      canBeApproved(context, post) ? 1 : 0,
      postId,
    );
  }
  subscribeRecipients(context, postId, before?.recipients);
  database.run('UPDATE attachments SET draft = 0 WHERE post_id = ?', postId);
  notifyOfPost(context, requirePost(context, postId), notifyPolicy ?? undefined, before);
  return announce(context, postId);
}

/** Subscribes the new recipients of a private post to it. Earlier ones may have unsubscribed since. */
function subscribeRecipients({ database }: Context, postId: number, earlier: Iterable<number> = []) {
  database.run(
    `INSERT OR IGNORE INTO post_marks SELECT post_id, member_id, 'follow', ? FROM post_marks
     WHERE post_id = ? AND kind = 'recipient' AND member_id NOT IN (SELECT value FROM json_each(?))`,
    now(),
    postId,
    JSON.stringify([...earlier]),
  );
}

/** Whether the post has to wait if the signed-in member publishes it in its room, or moves it there. */
export function needsApproval(context: Context, post: Post) {
  return context.viewer.external === 1 && !administers(context, post) && canBeApproved(context, post);
}

/**
 * Posts of external members wait for approval only where an active plug-in shows administrators the approval button.
 */
export function canBeApproved({ database }: Context, { room_id, form_id }: Post) {
  // The client also uses only the first of these plug-ins.
  const plugin = "SELECT options FROM plugins WHERE type = 'ShowApproval' AND active ORDER BY id LIMIT 1";
  const found = database.one(
    `SELECT 1 FROM (${plugin}) WHERE ? IN (SELECT value FROM json_each(options, '$.roomIds'))
       OR ? IN (SELECT value FROM json_each(options, '$.formIds'))`,
    room_id,
    form_id,
  );
  return room_id !== null && found !== undefined;
}

/** Notifies every client that shows the post or a list with it. Returns the current post. */
export function announce(context: Context, postId: number) {
  const post = context.database.one<Post>('SELECT * FROM posts WHERE id = ?', postId) as Post;
  if (!post.draft) {
    context.events.publish(postChanged, { postId });
    announceList(context, post.room_id);
  }
  return postRecord(post, context);
}

/** Notifies every client that shows a post list or the unread count of the room. The room is null for private posts. */
export function announceList(context: Context, roomId: number | null) {
  announceUnread(context, roomId);
  if (roomId !== null) context.events.publish(roomListChanged, { roomId });
}

export function announceComment(context: Context, comment: Comment) {
  context.events.publish(commentChanged, comment);
  const post = requirePost(context, comment.post_id);
  if (post.room_id !== null) context.events.publish(roomListChanged, { roomId: post.room_id });
}

type OwnMark = Exclude<PostMark, 'read' | 'recipient'>;

/** Returns whether the mark is new. The client repeats a request if it gets no response. */
export function mark({ database, viewer }: Context, postId: number, kind: OwnMark) {
  const sql = 'INSERT OR IGNORE INTO post_marks VALUES (?, ?, ?, ?) RETURNING post_id';
  return database.all(sql, postId, viewer.id, kind, now()).length > 0;
}

export function unmark({ database, viewer }: Context, postId: number, kind: OwnMark) {
  database.run(
    'DELETE FROM post_marks WHERE post_id = ? AND kind = ? AND member_id = ?',
    postId,
    kind,
    viewer.id,
  );
}
