import type { UpdatePostInput } from '../../../__generated__/operations';
import { type Context, now } from '../../context';
import { notifyOfPost } from '../notifications/hearers';
import { announceUnread } from '../notifications/signals';
import type { ContentInput } from './content';
import { commentChanged, postChanged, roomListChanged } from './events';
import { postRecord } from './records';
import { administers, requirePost } from './rights';
import type { Comment, Post, PostMark } from './tables';
import { checkContent } from './validation';

/** Puts a draft before its readers, or a change of what they have already. Its content has been saved. */
export function publish(
  context: Context,
  postId: number,
  { content, notifyPolicy }: Partial<UpdatePostInput> = {},
) {
  const { database } = context;
  const post = requirePost(context, postId);
  checkContent(context, post, content as ContentInput | undefined);
  const time = now();
  const canWait = canBeApproved(context, post);
  if (post.draft) {
    const isPending = canWait && context.asker.external && !administers(context, post);
    database.run(
      'UPDATE posts SET draft = 0, pending = ?, created = ?, active = ? WHERE id = ?',
      isPending ? 1 : 0,
      time,
      time,
      postId,
    );
    mark(context, postId, 'follow');
  } else {
    // A waiting post may have been moved to a room where nobody could approve it.
    database.run(
      'UPDATE posts SET edited = ?, pending = pending AND ? WHERE id = ?',
      time,
      canWait ? 1 : 0,
      postId,
    );
  }
  database.run('UPDATE attachments SET draft = 0 WHERE post_id = ?', postId);
  notifyOfPost(context, requirePost(context, postId), notifyPolicy ?? undefined, post.draft === 1);
  return announce(context, postId);
}

/** What external members post waits for approval only where a plug-in gives administrators the button for it. */
function canBeApproved({ database }: Context, { room_id, form_id }: Post) {
  // As the client does, by the first of these plug-ins.
  const plugin = "SELECT options FROM plugins WHERE type = 'ShowApproval' AND active ORDER BY id LIMIT 1";
  const found = database.one(
    `SELECT 1 FROM (${plugin}) WHERE ? IN (SELECT value FROM json_each(options, '$.roomIds'))
       OR ? IN (SELECT value FROM json_each(options, '$.formIds'))`,
    room_id,
    form_id,
  );
  return room_id !== null && found !== undefined;
}

/** Tells everybody who shows the post or a list with it; answers the post as it is now. */
export function announce(context: Context, postId: number) {
  const post = context.database.one<Post>('SELECT * FROM posts WHERE id = ?', postId) as Post;
  if (!post.draft) {
    context.events.publish(postChanged, { postId });
    announceList(context, post.room_id);
  }
  return postRecord(post, context);
}

/** Tells everybody who shows a list or the unread count of the room; null stands for the private posts. */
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

export function mark({ database, asker }: Context, postId: number, kind: OwnMark) {
  database.run('INSERT OR REPLACE INTO post_marks VALUES (?, ?, ?, ?)', postId, asker.id, kind, now());
}

export function unmark({ database, asker }: Context, postId: number, kind: OwnMark) {
  database.run(
    'DELETE FROM post_marks WHERE post_id = ? AND kind = ? AND member_id = ?',
    postId,
    kind,
    asker.id,
  );
}
