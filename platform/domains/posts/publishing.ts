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
  if (post.draft) {
    // What people from outside write in a room waits until one of its administrators has approved it.
    const isPending = post.room_id !== null && context.asker.external && !administers(context, post);
    database.run(
      'UPDATE posts SET draft = 0, pending = ?, created = ?, active = ? WHERE id = ?',
      isPending ? 1 : 0,
      time,
      time,
      postId,
    );
    mark(context, postId, 'follow');
  } else {
    database.run('UPDATE posts SET edited = ? WHERE id = ?', time, postId);
  }
  database.run('UPDATE attachments SET draft = 0 WHERE post_id = ?', postId);
  notifyOfPost(context, requirePost(context, postId), notifyPolicy ?? undefined, post.draft === 1);
  return announce(context, postId);
}

/** Tells everybody who shows the post or a list with it; answers the post as it is now. */
export function announce(context: Context, postId: number) {
  const post = context.database.one<Post>('SELECT * FROM posts WHERE id = ?', postId) as Post;
  if (!post.draft) {
    context.events.publish(postChanged, { postId });
    announceUnread(context, post.room_id);
    if (post.room_id !== null) context.events.publish(roomListChanged, { roomId: post.room_id });
  }
  return postRecord(post, context);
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
