import type { NotificationKind, NotificationSettingName } from '../../../__generated__/globalTypes';
import { type Context, now, type Platform } from '../../context';
import { topic } from '../../events';
import { sendMail } from '../../mails';
import { channelsOf } from '../members/notificationSettings';
import type { Member } from '../members/tables';
import { plainText } from '../posts/content';
import { READABLE, readableBy } from '../posts/rights';
import type { Post } from '../posts/tables';
import { announceUnreadNotifications, notificationsAdded } from './signals';

/** Why a group of members is notified. */
export interface Reason {
  kind: NotificationKind;
  memberIds: readonly number[];
  /** The notification's text, shown next to the post's title. */
  text: string;
  /** The liked comment. */
  commentId?: number;
}

interface Notice {
  title: string;
  body: string;
  iconUrl: string | null;
  route: string;
}

/** A notification that is shown immediately on every device where the member has the app open. */
export const popupNotification = topic<{ memberIds: ReadonlySet<number>; notice: Notice }>('members noticed');

/** The setting that turns off each kind of notification. Kinds without a setting are always sent. */
const SETTINGS: Partial<Record<NotificationKind, NotificationSettingName>> = {
  like: 'likes',
  mentioned: 'mentions',
  loop_mention: 'mentions',
  replied_to_post: 'subscribed_posts',
  replied_to_comment: 'subscribed_posts',
  followed_post: 'subscribed_posts',
  following_post: 'subscribed_posts',
  following_user: 'subscribed_members',
  subscribed_loop: 'subscribed_rooms_folders',
  subscribed_folder: 'subscribed_rooms_folders',
  subscribed_search: 'subscribed_search',
  hashtag: 'subscribed_search',
  task_assigned: 'task_assigned',
};

/**
 * Notifies members of a post: in their feed and, depending on their settings, as a pop-up and by email. A member with
 * several reasons gets the first that they haven't turned off. The signed-in member, whose action it is, gets none, and
 * neither do those who are `informed` already.
 */
export function notify(
  context: Context,
  post: Post,
  reasons: readonly Reason[],
  informed: readonly number[] = [],
) {
  const { database, viewer } = context;
  const excluded = new Set([viewer.id, ...informed]);
  const notifiedIds: number[] = [];
  for (const { kind, memberIds, text, commentId = 0 } of reasons) {
    const readers: Member[] = [];
    for (const memberId of new Set(memberIds)) {
      if (excluded.has(memberId) || !channelsOf(database, memberId, SETTINGS[kind]).isWanted) continue;
      const member = reader(context, post, memberId);
      if (!member) continue;
      excluded.add(memberId);
      notifiedIds.push(memberId);
      database.run(
        `INSERT OR REPLACE INTO notifications (member_id, post_id, kind, comment_id, actor_id, reason, created)
         VALUES (?, ?, ?, ?, ?, ?, ?)`,
        memberId,
        post.id,
        kind,
        commentId,
        viewer.id,
        text,
        now(),
      );
      readers.push(member);
    }
    deliver(context, readers, SETTINGS[kind], { title: text, body: post.title, route: `/posts/${post.id}` });
  }
  if (notifiedIds.length > 0) announceNotifications(context, notifiedIds);
}

/**
 * Shows a notification immediately and emails it, as far as the members' settings allow. There is one event for all of
 * them, since every open page receives each event.
 */
export function deliver(
  { database, events, viewer, appOrigin }: Context,
  members: readonly Member[],
  setting: NotificationSettingName | undefined,
  notice: Omit<Notice, 'iconUrl'>,
) {
  const link = new URL(notice.route, appOrigin).href;
  const text = plainText(notice.body);
  const memberIds = new Set<number>();
  for (const { id, email } of members) {
    const channels = channelsOf(database, id, setting);
    if (channels.push) memberIds.add(id);
    if (channels.email) sendMail(database, { recipient: email, subject: notice.title, text, link });
  }
  if (memberIds.size > 0)
    events.publish(popupNotification, { memberIds, notice: { ...notice, iconUrl: viewer.avatar_src } });
}

/** Returns the member if their account is active and they may read the post. */
function reader(context: Context, post: Post, memberId: number) {
  const { database, viewer } = context;
  const member = database.one<Member>('SELECT * FROM members WHERE id = ? AND NOT disabled', memberId);
  if (!member) return undefined;
  const mayRead = database.one(
    `SELECT 1 FROM posts WHERE id = ? AND ${READABLE}`,
    post.id,
    ...readableBy({ ...context, viewer: member }),
  );
  return mayRead && member.id !== viewer.id ? member : undefined;
}

/** The members who have notifications about the post, even if they can no longer read it. */
export function membersNotifiedOf({ database }: Pick<Platform, 'database'>, postId: number) {
  return database
    .all<{ member_id: number }>('SELECT DISTINCT member_id FROM notifications WHERE post_id = ?', postId)
    .map((row) => row.member_id);
}

/** Call it when notifications were added or removed, or when members have lost access to the posts. */
export function announceNotifications(context: Pick<Platform, 'events'>, memberIds: readonly number[]) {
  announceUnreadNotifications(context, memberIds);
  context.events.publish(notificationsAdded, { memberIds });
}

/** Removes all notifications about a deleted post. */
export function withdrawNotifications(context: Context, postId: number) {
  const notifiedIds = context.database.all<{ member_id: number }>(
    'DELETE FROM notifications WHERE post_id = ? RETURNING member_id',
    postId,
  );
  if (notifiedIds.length > 0)
    announceNotifications(
      context,
      notifiedIds.map((row) => row.member_id),
    );
}

/** Removes the notification of a like that was taken back. Without `commentId`, it was a like of the post. */
export function withdrawLike(context: Context, postId: number, commentId = 0) {
  const { database, viewer } = context;
  const notifiedIds = database.all<{ member_id: number }>(
    `DELETE FROM notifications WHERE post_id = ? AND kind = 'like' AND comment_id = ? AND actor_id = ?
     RETURNING member_id`,
    postId,
    commentId,
    viewer.id,
  );
  if (notifiedIds.length > 0)
    announceNotifications(
      context,
      notifiedIds.map((row) => row.member_id),
    );
}
