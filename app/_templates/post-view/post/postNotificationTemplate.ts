import { images } from 'app/_helpers/z/images';
import { escapeAttribute } from 'app/_helpers/z/texts';

/** A notification in the legacy format. */
export interface NotificationRecord {
  type?: string;
  status?: string;
  comment_id?: number | string;
  from_user_name?: string;
  from_user_id?: number | string;
  /** The row has an avatar if this key exists, whatever its value. */
  from_user_avatar_src?: string;
  post_id?: number | string;
  /** The name of a saved search. */
  hashtag?: string;
  priority?: string;
}

interface NotificationRow {
  /** HTML; everything else is plain text. */
  why: string;
  what?: string;
  how?: string;
  sure?: string;
  data: NotificationRecord;
}

function avatarCell({ from_user_avatar_src, from_user_id, from_user_name }: NotificationRecord) {
  const sender = {
    user_avatar_src: from_user_avatar_src,
    user_id: from_user_id,
    display_user_name: from_user_name,
  };
  return `<td>${images.userAvatar(sender, 20, 20, 'memberLink postNotifyAuthorImg')}</td>`;
}

/** Renders the reason for a notification about a post, and its actions. */
export function postNotificationTemplate({ why, what, how, sure, data }: NotificationRow) {
  const avatar = 'from_user_avatar_src' in data ? avatarCell(data) : '';
  const arrow = Number(data.comment_id) ? '<span class="postNotifyDown">&darr;</span>' : '';
  return `<div class="postNotificationItem" data-type="${escapeAttribute(data.type)}" data-comment="${escapeAttribute(data.comment_id)}"><table><tr>${avatar}<td class="whyCol"><span class="postNotifyName"></span><span class="postNotifyWhy">${why}.</span>${arrow}</td><td class="whatCol"><span class="postNotifyWhat" data-how="${escapeAttribute(how)}" data-sure="${escapeAttribute(sure)}">${escapeAttribute(what)}</span></td></tr></table></div>`;
}
