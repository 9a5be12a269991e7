import { PostListType } from 'app/graphql/hooks/posts/query/usePostList';
import type { MarkAllReadType } from './MarkAllReadType';
import { UnreadRow } from './UnreadRow';

interface UnreadControlsProps {
  onUnreadChange: (showUnread: boolean) => void;
  showUnread: boolean;
  roomId?: string;
  postListType: PostListType;
  markAllReadType: MarkAllReadType;
}

/** The unread filter and the "mark all as read" button of the home feed or of a room. */
export function UnreadControls({ postListType, roomId = '', ...rest }: UnreadControlsProps) {
  const countKey = postListType === PostListType.home ? 'zh' : `l${roomId}`;
  return <UnreadRow countKey={countKey} roomId={roomId} {...rest} />;
}
