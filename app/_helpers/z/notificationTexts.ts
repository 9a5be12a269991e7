import { phrase } from 'app/_helpers/phrase';
import {
  type NotificationRecord,
  postNotificationTemplate,
} from 'app/_templates/post-view/post/postNotificationTemplate';
import { serverPhrase } from 'app/graphql/hooks/settings/TranslationContext';
import { escapeAttribute } from './texts';

interface PostRecord {
  status?: string;
  notifications?: NotificationRecord[] | Record<string, NotificationRecord>;
}

const say = (id: string, values?: Record<string, unknown>) => phrase(serverPhrase(id), values);

/** What the texts may name, safe to stand in markup. */
function valuesOf(record: NotificationRecord) {
  const isComment = Number(record.comment_id) > 0;
  return {
    name: escapeAttribute(record.from_user_name),
    type: say(isComment ? 'comment' : 'post'),
    type_verb: say(isComment ? 'commented' : 'posted'),
    search_name: escapeAttribute(record.hashtag),
    ticket_number: escapeAttribute(record.post_id),
  };
}

const REASONS = new Map([
  ...[
    'replied_to_post',
    'replied_to_comment',
    'like',
    'following_post',
    'mentioned',
    'loop_mention',
    'task_assigned',
    'subscribed_loop',
    'subscribed_folder',
    'subscribed_search',
    'ticket_closed',
    'ticket_comment_response',
  ].map((type) => [type, `reason_${type}`] as const),
  ['following_user', 'reason_user_subscribe'],
]);

/** What ends the notices of one kind: the call that older code runs, and the question before it. */
function wayOut({ type, from_user_id, from_user_name }: NotificationRecord) {
  if (type === 'following_post')
    return {
      what: say('unsubscribe'),
      how: 'zelto.postView.postFollowToggle(1)',
      sure: say('unsubscribe_post_sure'),
    };
  if (type === 'following_user')
    return {
      what: say('unsubscribe'),
      // The text is run, so nothing but a number gets into it.
      how: `zelto.profiles.memberSubscribe(${Number(from_user_id)},0)`,
      sure: say('unsubscribe_user_sure', { name: from_user_name }),
    };
  return {};
}

const icon = (name: string, classes = '') =>
  `<span class="nFaTinyIcon"><i class="fa ${name} ${classes}" aria-hidden="true"></i></span>`;

/** Older names for what notifications say, as markup. */
export const notificationTexts = {
  postNotifications: ({ notifications = [], status }: PostRecord) => {
    const rows = Object.values(notifications)
      .filter((record) => record.status !== 'archived')
      .map((data) => {
        const reason = REASONS.get(data.type ?? '');
        const why = reason ? say(reason, valuesOf(data)) : '';
        return postNotificationTemplate({ why, ...wayOut(data), data });
      });
    if (status === 'archived')
      rows.push(postNotificationTemplate({ why: say('reason_archived_post'), data: {} }));
    return rows.join('');
  },

  notificationListBlurbs: (record: NotificationRecord) => {
    const values = valuesOf(record);
    switch (record.type) {
      case 'mentioned':
        return `${say('mentioned_you', values)}<span class="nFaTinyIcon nlMention">@</span>`;
      case 'like':
        return say('reason_like', values) + icon('fa-heart-o', 'nlMention');
      case 'subscribed_search':
      case 'targeted':
      case 'task_assigned':
      case 'loop_mention':
      case 'loop_add':
        return say(`reason_${record.type}`, values);
    }
    const isDirect = record.priority === 'priority';
    const reply = isDirect ? `<strong>${say('replied_directly', values)}</strong>` : say('replied', values);
    const text = Number(record.comment_id) > 0 ? reply : say('posted');
    return text + (isDirect ? icon('fa-reply', 'nlMention') : icon('fa-rss'));
  },
};
