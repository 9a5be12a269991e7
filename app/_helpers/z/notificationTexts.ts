import type { PhraseId } from '__generated__/phrases';
import { phrase } from 'app/_helpers/phrase';
import {
  type NotificationRecord,
  postNotificationTemplate,
} from 'app/_templates/post-view/post/postNotificationTemplate';
import { escapeAttribute } from './texts';

interface PostRecord {
  status?: string;
  notifications?: NotificationRecord[] | Record<string, NotificationRecord>;
}

/** The values that the texts can contain, escaped for HTML. */
function valuesOf(record: NotificationRecord) {
  const isComment = Number(record.comment_id) > 0;
  return {
    name: escapeAttribute(record.from_user_name),
    type: phrase(isComment ? 'comment' : 'post'),
    type_verb: phrase(isComment ? 'commented' : 'posted'),
    search_name: escapeAttribute(record.hashtag),
    ticket_number: escapeAttribute(record.post_id),
  };
}

const REASONS = new Map<string | undefined, PhraseId>([
  ['replied_to_post', 'reason_replied_to_post'],
  ['replied_to_comment', 'reason_replied_to_comment'],
  ['like', 'reason_like'],
  ['following_post', 'reason_following_post'],
  ['mentioned', 'reason_mentioned'],
  ['loop_mention', 'reason_loop_mention'],
  ['task_assigned', 'reason_task_assigned'],
  ['subscribed_loop', 'reason_subscribed_loop'],
  ['subscribed_folder', 'reason_subscribed_folder'],
  ['subscribed_search', 'reason_subscribed_search'],
  ['ticket_closed', 'reason_ticket_closed'],
  ['ticket_comment_response', 'reason_ticket_comment_response'],
  ['following_user', 'reason_user_subscribe'],
]);

/**
 * How to unsubscribe from notifications of this kind: the call that legacy code runs, and the confirmation before it.
 */
function unsubscribeAction({ type, from_user_id, from_user_name }: NotificationRecord) {
  if (type === 'following_post')
    return {
      what: phrase('unsubscribe'),
      how: 'zelto.postView.postFollowToggle(1)',
      sure: phrase('unsubscribe_post_sure'),
    };
  if (type === 'following_user')
    return {
      what: phrase('unsubscribe'),
      // Legacy code evaluates this text, so only a number may be inserted.
      how: `zelto.profiles.memberSubscribe(${Number(from_user_id)},0)`,
      sure: phrase('unsubscribe_user_sure', { name: from_user_name }),
    };
  return {};
}

const icon = (name: string, classes = '') =>
  `<span class="nFaTinyIcon"><i class="fa ${name} ${classes}" aria-hidden="true"></i></span>`;

/** Notification texts as HTML, under their legacy names. */
export const notificationTexts = {
  postNotifications: ({ notifications = [], status }: PostRecord) => {
    const rows = Object.values(notifications)
      .filter((record) => record.status !== 'archived')
      .map((data) => {
        const reason = REASONS.get(data.type);
        const why = reason ? phrase(reason, valuesOf(data)) : '';
        return postNotificationTemplate({ why, ...unsubscribeAction(data), data });
      });
    if (status === 'archived')
      rows.push(postNotificationTemplate({ why: phrase('reason_archived_post'), data: {} }));
    return rows.join('');
  },

  notificationListBlurbs: (record: NotificationRecord) => {
    const values = valuesOf(record);
    switch (record.type) {
      case 'mentioned':
        return `${phrase('mentioned_you', values)}<span class="nFaTinyIcon nlMention">@</span>`;
      case 'like':
        return phrase('reason_like', values) + icon('fa-heart-o', 'nlMention');
      case 'subscribed_search':
      case 'targeted':
      case 'task_assigned':
      case 'loop_mention':
      case 'loop_add':
        return phrase(`reason_${record.type}`, values);
    }
    const isDirect = record.priority === 'priority';
    const reply = isDirect
      ? `<strong>${phrase('replied_directly', values)}</strong>`
      : phrase('replied', values);
    const text = Number(record.comment_id) > 0 ? reply : phrase('posted');
    return text + (isDirect ? icon('fa-reply', 'nlMention') : icon('fa-rss'));
  },
};
