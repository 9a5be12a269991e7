/*
 * Works out whom a post or a comment concerns and why, and hands lists of member ids with their
 * reasons to `notify`. Mentions come from the text, the other lists from tables of followers,
 * recipients and room members. The lists may overlap and may include the person who acts, as
 * nothing here filters them. The policy `silent` ends both functions before any lookup, and
 * `allMembers` adds everybody in the room.
 */
import type { NotifyPolicy } from '../../../__generated__/globalTypes';
import type { Context } from '../../context';
import type { Database } from '../../database';
import type { Comment, Post } from '../posts/tables';
import { notify, type Reason } from './notify';

/** Tells those whom a newly published post concerns, or the followers of one that was changed. */
export function notifyOfPost(context: Context, post: Post, policy: NotifyPolicy = 'standard', isNew = true) {
  if (policy === 'silent') return;
  const name = context.asker.display_name;
  // Mentions come from two sources: ids stored with the post and aliases typed in its fields. A
  // member found in both is listed twice.
  const mentioned = [...mentionedIn(post), ...aliasesIn(context.database, fieldTexts(post))];
  const reasons: Reason[] = [{ kind: 'mentioned', memberIds: mentioned, text: `${name} mentioned you` }];
  // A post without a room is a private message. It goes to its recipients, and `allMembers` has no
  // effect on it.
  if (post.room_id === null) {
    reasons.push({
      kind: 'private_message',
      memberIds: marked(context, post, 'recipient'),
      text: `${name} wrote to you`,
    });
  } else if (policy === 'allMembers') {
    reasons.push({
      kind: 'targeted',
      memberIds: roomMembers(context, post),
      text: `${name} wrote to everybody in the room`,
    });
  }
  // A new post interests those who follow the folder; a change only those who follow the post
  // itself.
  if (isNew) {
    reasons.push({
      kind: 'subscribed_loop',
      memberIds: followers(context, post),
      text: 'New in a room that you follow',
    });
  } else {
    reasons.push({
      kind: 'following_post',
      memberIds: marked(context, post, 'follow'),
      text: `${name} changed a post that you follow`,
    });
  }
  notify(context, post, reasons);
}

export function notifyOfComment(
  context: Context,
  post: Post,
  comment: Comment,
  policy: NotifyPolicy = 'standard',
) {
  if (policy === 'silent') return;
  const { database, asker } = context;
  const name = asker.display_name;
  // A comment directly on the post has no parent, so nothing is found and the list of those
  // replied to stays empty.
  const parent = database.one<Comment>('SELECT * FROM comments WHERE id = ?', comment.parent_id);
  notify(context, post, [
    { kind: 'mentioned', memberIds: aliasesIn(database, comment.body), text: `${name} mentioned you` },
    {
      kind: 'replied_to_comment',
      memberIds: parent ? [parent.member_id] : [],
      text: `${name} replied to your comment`,
    },
    { kind: 'replied_to_post', memberIds: [post.member_id], text: `${name} commented on your post` },
    {
      kind: 'following_post',
      memberIds: marked(context, post, 'follow'),
      text: `${name} commented on a post that you follow`,
    },
    {
      kind: 'targeted',
      memberIds: policy === 'allMembers' ? roomMembers(context, post) : [],
      text: `${name} wrote to everybody in the room`,
    },
  ]);
}

function marked({ database }: Context, post: Post, kind: 'follow' | 'recipient') {
  return ids(database, 'SELECT member_id FROM post_marks WHERE post_id = ? AND kind = ?', post.id, kind);
}

function roomMembers({ database }: Context, post: Post) {
  return ids(database, 'SELECT member_id FROM room_members WHERE room_id = ?', post.room_id);
}

function followers({ database }: Context, post: Post) {
  return ids(database, 'SELECT member_id FROM folder_followers WHERE folder_id = ?', post.folder_id);
}

/**
 * The query has to name its column `member_id`. A null value matches no row, since `=` never holds
 * for null in SQL.
 */
function ids(database: Database, sql: string, ...values: (string | number | null)[]) {
  return database.all<{ member_id: number }>(sql, ...values).map((row) => row.member_id);
}

function mentionedIn(post: Post) {
  // Entries without a `user_id` are dropped: `[{"user_id": 3}, {}]` gives `[3]`.
  return (JSON.parse(post.mentions) as { user_id?: number }[]).flatMap(({ user_id }) => user_id ?? []);
}

function fieldTexts(post: Post) {
  const fields = Object.values(JSON.parse(post.fields) as Record<string, { value?: unknown }>);
  return fields.map(({ value }) => (typeof value === 'string' ? value : '')).join(' ');
}

/** Members whom a rich text names by an at sign and their alias; what stands in a mail address is no mention. */
function aliasesIn(database: Database, html: string) {
  const words = html
    .replace(/<[^>]*>/g, ' ')
    .matchAll(/(?<![\p{L}\p{N}._-])@([\p{L}\p{N}_-]+(?:\.[\p{L}\p{N}_-]+)*)/gu);
  return [...new Set([...words].map(([, alias = '']) => alias))].flatMap((alias) =>
    ids(database, 'SELECT id AS member_id FROM members WHERE alias = ? COLLATE NOCASE', alias),
  );
}
