/*
 * Sets up the shared UnreadRow for notifications, with their count key and their kind of marking
 * all as read. The filter's state stays with the parent.
 */
import { MarkAllReadType } from 'app/_views/ListViews/ListFilterComponents';
import { UnreadRow } from 'app/_views/ListViews/ListFilterComponents/UnreadRow';

interface NotificationsUnreadControlsProps {
  onUnreadChange: (showOnlyUnread: boolean) => void;
  showOnlyUnread: boolean;
}

export function NotificationsUnreadControls({
  onUnreadChange,
  showOnlyUnread,
}: NotificationsUnreadControlsProps) {
  return (
    <UnreadRow
      countKey="znf"
      markAllReadType={MarkAllReadType.notifications}
      showUnread={showOnlyUnread}
      onUnreadChange={onUnreadChange}
    />
  );
}
