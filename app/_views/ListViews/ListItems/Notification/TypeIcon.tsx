/*
 * Maps a notification's type to an icon, as plain data through getTypeIcon or as a rendered
 * element through TypeIcon.
 */
import { faComments as faCommentsOutline } from '@fortawesome/free-regular-svg-icons/faComments';
import { faHeart } from '@fortawesome/free-regular-svg-icons/faHeart';
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { faAt } from '@fortawesome/free-solid-svg-icons/faAt';
import { faComments } from '@fortawesome/free-solid-svg-icons/faComments';
import { faHashtag } from '@fortawesome/free-solid-svg-icons/faHashtag';
import { faRss } from '@fortawesome/free-solid-svg-icons/faRss';
import { NotificationKind } from '__generated__/globalTypes';
import { Icon } from 'app/_components/Icon';

/**
 * Partial, so a new kind compiles without an entry here. Both kinds of reply share the outlined
 * bubbles, while a chat has the solid ones.
 */
const ICONS: Partial<Record<NotificationKind, IconDefinition>> = {
  [NotificationKind.like]: faHeart,
  [NotificationKind.mentioned]: faAt,
  [NotificationKind.loop_mention]: faAt,
  [NotificationKind.replied_to_comment]: faCommentsOutline,
  [NotificationKind.replied_to_post]: faCommentsOutline,
  [NotificationKind.chat]: faComments,
  [NotificationKind.hashtag]: faHashtag,
};

/**
 * Kinds without an entry in ICONS get the feed icon, so the result is never undefined.
 */
export const getTypeIcon = ({ type }: { type: NotificationKind }) => ICONS[type] ?? faRss;

export function TypeIcon({ type }: { type: NotificationKind }) {
  return <Icon icon={getTypeIcon({ type })} />;
}
