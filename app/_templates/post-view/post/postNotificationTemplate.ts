import { images } from 'app/_helpers/z/images';
import { escapeAttribute } from 'app/_helpers/z/texts';

/** A notification as older code keeps it. */
export interface NotificationRecord {
  type?: string;
  status?: string;
  comment_id?: number | string;
  from_user_name?: string;
  from_user_id?: number | string;
  /** Whether the key is there decides whether the row has a picture. */
  from_user_avatar_src?: string;
  post_id?: number | string;
  /** The name of a saved search. */
  hashtag?: string;
  priority?: string;
}

interface NotificationRow {
  /** Markup; everything else is plain text. */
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

/** Says why a member was told about a post, and what can be done about it. */
export function postNotificationTemplate({ why, what, how, sure, data }: NotificationRow) {
  const avatar = 'from_user_avatar_src' in data ? avatarCell(data) : '';
  const arrow = Number(data.comment_id) ? '<span class="postNotifyDown">&darr;</span>' : '';
  return `<div class="postNotificationItem" data-type="${escapeAttribute(data.type)}" data-comment="${escapeAttribute(data.comment_id)}"><table><tr>${avatar}<td class="whyCol"><span class="postNotifyName"></span><span class="postNotifyWhy">${why}.</span>${arrow}</td><td class="whatCol"><span class="postNotifyWhat" data-how="${escapeAttribute(how)}" data-sure="${escapeAttribute(sure)}">${escapeAttribute(what)}</span></td></tr></table></div>`;
}
