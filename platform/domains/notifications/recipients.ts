/*
 * Works out who should hear of a post, an edit, a comment, a like or a reminder, and for what
 * reason. The exported notifiers build an ordered list of reasons and hand it to `notify`, which
 * checks settings and reading rights, stores the feed entries and delivers them. Order matters
 * there, because a member is taken by the first reason that they accept. The id lists may overlap,
 * repeat themselves or contain the viewer, since `notify` sorts that out.
 */
import type { NotifyPolicy } from '../../../__generated__/globalTypes';
import type { Context } from '../../context';
import type { Database } from '../../database';
import { memberIdsOfGroups } from '../members/groups';
import type { Member } from '../members/tables';
import { administers } from '../posts/rights';
import type { Comment, Post } from '../posts/tables';
import { findPosts } from '../search/findPosts';
import { readSearchValue } from '../search/searchValue';
import type { SavedSearch } from '../search/tables';
import { membersNotifiedOf, notify, type Reason } from './notify';

/** The members whom a post names in different ways. */
export type NamedMembers = Record<'listed' | 'mentioned' | 'recipients', ReadonlySet<number>>;

/**
 * To compare an edit, call this before the edit is saved: recipients, group members and aliases
 * are read from the database at the time of the call, not from the post that is passed in.
 */
export function membersNamedIn(context: Context, post: Post): NamedMembers {
  return {
    listed: new Set(listedIn(context, post)),
    mentioned: new Set([...mentionedIn(post), ...aliasesIn(context.database, fieldTexts(post))]),
    recipients: new Set(marked(context, post, 'recipient')),
  };
}

/**
 * Notifies the members concerned by a newly published post. With the members whom it named `before` an edit, notifies
 * only its followers and the members who were added.
 */
export function notifyOfPost(
  context: Context,
  post: Post,
  policy: NotifyPolicy = 'standard',
  before?: NamedMembers,
) {
  // Silent leaves no feed entry either, since `notify` is also what stores them.
  if (policy === 'silent') return;
  const name = context.viewer.display_name;
  const changed: Reason = {
    kind: 'following_post',
    memberIds: marked(context, post, 'follow'),
    text: `${name} edited a post that you’re subscribed to`,
  };
  // The order decides which text a member gets: someone who is mentioned and also follows the
  // author hears of the mention, unless they have turned mentions off. The room's reason comes
  // last and takes part in edits too.
  const reasons = [
    ...namedReasons(context, post, before),
    ...(before ? [changed] : followedReasons(context, post)),
    roomReason(context, post, policy),
  ];
  // Only an approved post has notifications before it is new to others: those of its approvers.
  notify(context, post, reasons, before ? [] : membersNotifiedOf(context, post.id));
}

/**
 * Members listed in posts of these types are told of an assignment, which falls under the setting
 * for tasks. In other posts, being listed counts as a mention.
 */
const WORK = ['task', 'help_desk', 'ticketing'];

function namedReasons(context: Context, post: Post, before?: NamedMembers): Reason[] {
  const name = context.viewer.display_name;
  const named = membersNamedIn(context, post);
  // Without `before`, the lookup gives undefined and everybody counts as added. After an edit from
  // listed members 4 and 7 to 4, 7 and 9, only 9 remains. Each way of naming is compared on its
  // own, so a member who was listed before and is now mentioned as well counts as newly mentioned.
  const added = (how: keyof NamedMembers) => [...named[how]].filter((id) => !before?.[how].has(id));
  const mentioned = { kind: 'mentioned', text: `${name} mentioned you` } as const;
  const assigned = { kind: 'task_assigned', text: `${name} assigned this to you` } as const;
  return [
    { ...(WORK.includes(post.type) ? assigned : mentioned), memberIds: added('listed') },
    { ...mentioned, memberIds: added('mentioned') },
    { kind: 'private_message', text: `${name} sent you a message`, memberIds: added('recipients') },
  ];
}

/** The members who follow the post's author, hashtags or room. */
function followedReasons(context: Context, post: Post): Reason[] {
  const { database, viewer } = context;
  // `post.tags` holds a JSON array, which json_each turns into rows, so that one query covers all
  // hashtags of the post.
  return [
    {
      kind: 'following_user',
      memberIds: ids(
        database,
        'SELECT follower_id AS member_id FROM member_follows WHERE member_id = ?',
        post.member_id,
      ),
      text: `New post by ${viewer.display_name}`,
    },
    {
      kind: 'hashtag',
      memberIds: ids(
        database,
        'SELECT follower_id AS member_id FROM hashtag_follows WHERE hashtag IN (SELECT value FROM json_each(?))',
        post.tags,
      ),
      text: 'New post with a hashtag that you’re subscribed to',
    },
    {
      kind: 'subscribed_loop',
      memberIds: followers(context, post),
      text: 'New post in a room that you’re subscribed to',
    },
    {
      kind: 'subscribed_search',
      memberIds: searchersOf(context, post),
      text: 'New match for a saved search',
    },
  ];
}

/** Notifies the members concerned by a new comment. An edit notifies only those whom it mentions anew. */
export function notifyOfComment(
  context: Context,
  post: Post,
  comment: Comment,
  previous: Comment,
  policy: NotifyPolicy = 'standard',
) {
  if (policy === 'silent') return;
  const { database, viewer } = context;
  const name = viewer.display_name;
  const known = previous.draft ? [] : aliasesIn(database, previous.body);
  const mentioned = aliasesIn(database, comment.body).filter((id) => !known.includes(id));
  notify(context, post, [
    { kind: 'mentioned', memberIds: mentioned, text: `${name} mentioned you` },
    ...(previous.draft ? [...replyReasons(context, post, comment), roomReason(context, post, policy)] : []),
  ]);
}

function replyReasons(context: Context, post: Post, comment: Comment): Reason[] {
  const { database, viewer } = context;
  const name = viewer.display_name;
  // If no comment has this id, the first reason simply gets an empty list.
  const parent = database.one<Comment>('SELECT * FROM comments WHERE id = ?', comment.parent_id);
  // The post's author is looked up among the followers, so they hear of comments on their own post
  // only while they follow it. They also stay in the last list, but `notify` reaches that one only
  // if the earlier reason didn't apply.
  const subscribers = marked(context, post, 'follow');
  return [
    {
      kind: 'replied_to_comment',
      memberIds: parent ? [parent.member_id] : [],
      text: `${name} replied to your comment`,
    },
    {
      kind: 'replied_to_post',
      memberIds: subscribers.filter((id) => id === post.member_id),
      text: `${name} commented on your post`,
    },
    {
      kind: 'following_post',
      memberIds: subscribers,
      text: `${name} commented on a post that you’re subscribed to`,
    },
  ];
}

/** Everybody in the room. Only the room's administrators may notify all of its members. */
function roomReason(context: Context, post: Post, policy: NotifyPolicy): Reason {
  // Asking for all members without the right to do so isn't refused. It gives an empty list, and
  // the other reasons still apply.
  const isForAll = policy === 'allMembers' && administers(context, post);
  return {
    kind: 'targeted',
    memberIds: isForAll ? roomMembers(context, post) : [],
    text: `${context.viewer.display_name} wrote to everyone in the room`,
  };
}

/** Notifies the author of the liked comment or, without one, of the liked post. */
export function notifyOfLike(context: Context, post: Post, comment?: Comment) {
  const text = `${context.viewer.display_name} liked your ${comment ? 'comment' : 'post'}`;
  const { member_id } = comment ?? post;
  // For a liked post, `commentId` is undefined and `notify` stores 0, which is the value that
  // `withdrawLike` looks for when the like is taken back.
  notify(context, post, [{ kind: 'like', memberIds: [member_id], text, commentId: comment?.id }]);
}

/**
 * The kind 'targeted' has no entry among the settings, so a reminder can't be turned off like a
 * mention. Members who may not read the post are still skipped by `notify`.
 */
export function remind(context: Context, post: Post, memberIds: readonly number[]) {
  const text = `${context.viewer.display_name} asked you to look at this`;
  notify(context, post, [{ kind: 'targeted', memberIds, text }]);
}

/** Members with a followed search that matches the post. */
function searchersOf(context: Context, post: Post) {
  // Runs every followed search again for each new post, so the cost grows with the number of such
  // searches. A member with two matching searches appears twice, which `notify` reduces to one.
  return context.database
    .all<SavedSearch>('SELECT * FROM saved_searches WHERE subscribed')
    .filter(({ member_id, search_value }) => {
      // The owner takes the viewer's place, so that the search is judged by what its owner may see
      // and not by the author's rights. The cast relies on each saved search having an existing
      // member.
      const viewer = context.database.one<Member>('SELECT * FROM members WHERE id = ?', member_id) as Member;
      return findPosts(readSearchValue(search_value), { ...context, viewer }, post.id).length > 0;
    })
    .map(({ member_id }) => member_id);
}

/** Members listed in the form's fields, such as a task's assignees, directly or through a group. */
function listedIn({ database }: Context, post: Post) {
  const fields = Object.values(JSON.parse(post.fields) as Record<string, { value?: unknown }>);
  const entries = fields.flatMap(({ value }) =>
    Array.isArray(value) ? (value as { user_id?: number; group_id?: number }[]) : [],
  );
  // An empty array makes flatMap drop entries without the wanted id: from `[{ user_id: 4 }, {
  // group_id: 2 }]` come group 2 and member 4, to whom the members of group 2 are added.
  const groupIds = entries.flatMap(({ group_id }) => group_id ?? []);
  return [...entries.flatMap(({ user_id }) => user_id ?? []), ...memberIdsOfGroups(database, groupIds)];
}

function marked({ database }: Context, post: Post, kind: 'follow' | 'recipient') {
  return ids(database, 'SELECT member_id FROM post_marks WHERE post_id = ? AND kind = ?', post.id, kind);
}

/**
 * A private post has a null room, which equals nothing in SQL, so the result is empty.
 */
function roomMembers({ database }: Context, post: Post) {
  return ids(database, 'SELECT member_id FROM room_members WHERE room_id = ?', post.room_id);
}

/**
 * These follows are stored by folder, hence the post's `folder_id` and not its `room_id`.
 */
function followers({ database }: Context, post: Post) {
  return ids(database, 'SELECT member_id FROM folder_followers WHERE folder_id = ?', post.folder_id);
}

/**
 * Each query must return a column called `member_id`, which is why callers rename `follower_id`
 * and `id`.
 */
function ids(database: Database, sql: string, ...values: (string | number | null)[]) {
  return database.all<{ member_id: number }>(sql, ...values).map((row) => row.member_id);
}

function mentionedIn(post: Post) {
  return (JSON.parse(post.mentions) as { user_id?: number }[]).flatMap(({ user_id }) => user_id ?? []);
}

function fieldTexts(post: Post) {
  const fields = Object.values(JSON.parse(post.fields) as Record<string, { value?: unknown }>);
  return fields.map(({ value }) => (typeof value === 'string' ? value : '')).join(' ');
}

/** Members whom a rich text mentions by "@" and their alias. The "@" of an email address is no mention. */
function aliasesIn(database: Database, html: string) {
  const words = html
    .replace(/<[^>]*>/g, ' ')
    .matchAll(/(?<![\p{L}\p{N}._-])@([\p{L}\p{N}_-]+(?:\.[\p{L}\p{N}_-]+)*)/gu);
  return [...new Set([...words].map(([, alias = '']) => alias))].flatMap((alias) =>
    ids(database, 'SELECT id AS member_id FROM members WHERE alias = ? COLLATE NOCASE', alias),
  );
}
