/*
 * Picks several rooms, searched with the roomOwnerOf type, and keeps them in the invite context,
 * from which a newly mounted field starts.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { useInviteUsersContext } from 'app/_views/InviteUsers/InviteUsersContext';

export function InviteRooms() {
  const { rooms, setRooms } = useInviteUsersContext();
  return (
    <AsyncSearchAutoComplete
      type={SearchType.roomOwnerOf}
      multiple
      defaultValue={rooms}
      onStateChange={setRooms}
    />
  );
}
