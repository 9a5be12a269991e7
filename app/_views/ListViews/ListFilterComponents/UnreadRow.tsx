/*
 * Decides from the unread count and the active filter which of the two controls to show. With a
 * count of 0, the button is hidden, and the switch stays only while the filter is on.
 */
import { useUnreadNotificationCounts } from 'app/graphql/hooks/notifications/UnreadNotificationsContext';
import styled from 'app/theme/styled';
import { MarkAllRead } from './MarkAllRead';
import type { MarkAllReadType } from './MarkAllReadType';
import { ShowUnread } from './ShowUnread';

interface UnreadRowProps {
  countKey: string;
  showUnread: boolean;
  onUnreadChange: (showUnread: boolean) => void;
  markAllReadType: MarkAllReadType;
  roomId?: string;
}

/**
 * The unread filter and the "mark all as read" button, shown while there are unread items. An active filter can
 * always be removed.
 */
export function UnreadRow({ countKey, showUnread, onUnreadChange, ...markAllRead }: UnreadRowProps) {
  // `countKey` selects whose count is read, such as "zh" for the home feed or "l5" for room 5.
  const { unreadCount } = useUnreadNotificationCounts(countKey);
  // The switch's key contains `showUnread` because the switch reads its default only once. A
  // change from outside thus mounts it again in the right position.
  return (
    <StyledRow>
      {(showUnread || unreadCount !== 0) && (
        <ShowUnread key={`${countKey}-${showUnread}`} defaultValue={showUnread} onChange={onUnreadChange} />
      )}
      {unreadCount !== 0 && <MarkAllRead type={markAllRead.markAllReadType} roomId={markAllRead.roomId} />}
    </StyledRow>
  );
}

const StyledRow = styled.div`
  display: flex;
  /* With large text on a phone, the two controls don't fit in a row. */
  flex-wrap: wrap;
  column-gap: 0.5rem;
  & > div {
    flex-basis: 9rem;
  }
`;
