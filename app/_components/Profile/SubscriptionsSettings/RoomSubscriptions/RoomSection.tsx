/*
 * Shows a followed room as a removable row, with switches for its folders in the footer.
 */
import type { SubscriptionsDetailsFieldsFragment } from '__generated__/operations';
import { RemovableRow } from 'app/_components/Profile/SubscriptionsSettings/RemovableRow';
import { RoomItem } from 'app/_views/ListViews/ListItems/Room';
import { FolderList } from './FolderList/FolderList';

interface RoomSectionProps {
  userId: number;
  room: SubscriptionsDetailsFieldsFragment['rooms'][number];
}

export function RoomSection({ userId, room: { id, name, iconUrl, folders } }: RoomSectionProps) {
  // The comparison with 0 yields a boolean, which React doesn't render. A bare length would pass
  // on the number 0, which React shows as text.
  return (
    <RemovableRow userId={userId} type="rooms" subscriptionId={id} name={name}>
      <RoomItem
        id={id}
        name={name}
        iconUrl={iconUrl}
        clickable={false}
        crop
        size={64}
        footerComponent={folders.length > 0 && <FolderList userId={userId} folders={folders} />}
      />
    </RemovableRow>
  );
}
