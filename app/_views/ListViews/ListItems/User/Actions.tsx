/*
 * Builds the menu that makes a member an owner of the room, takes that role away, or removes the
 * member. Each entry runs a mutation bound to the room and reports its outcome in a toast. The
 * menu keeps no state of its own, so the toggle changes only when the list passes in an updated
 * member.
 */
import { faTrash } from '@fortawesome/free-solid-svg-icons/faTrash';
import type { PhraseId } from '__generated__/phrases';
import { MoreButton } from 'app/_components/Buttons';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useRemoveMemberFromRoom, useSetMemberAsRoomOwner } from 'app/graphql/hooks/rooms/mutations';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';
import type { ListedMember } from './ListedMember';

interface ActionsProps {
  user: ListedMember;
  roomId: string;
}

/** The menu with which a room's administrators manage a member. */
export function Actions({ user: { id, displayName, isRoomAdmin }, roomId }: ActionsProps) {
  const { setMemberAsRoomOwner } = useSetMemberAsRoomOwner({ roomId });
  const { removeMemberFromRoom } = useRemoveMemberFromRoom({ roomId });
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  // Both outcomes are handled in a single then, so a rejected change ends in an error toast and
  // not in an unhandled rejection. That is why the callers can discard the promise.
  const withToast = (change: Promise<unknown>, message: PhraseId) =>
    change.then(
      () => enqueueSnackbar(<Translate id={message} extraProps={{ name: displayName }} />),
      (error: Error) => enqueueError(error.message),
    );
  const items = [
    {
      id: 'roomOwner',
      label: <Translate id="room_owner" />,
      isToggle: true,
      active: isRoomAdmin === true,
      // The request and the message both derive from the role at the time of rendering. If
      // isRoomAdmin is null or false, isAdmin is sent as true and the toast announces a new
      // administrator.
      onClick: () =>
        void withToast(
          setMemberAsRoomOwner({ userId: id, isAdmin: !isRoomAdmin }),
          isRoomAdmin ? 'smart_user_removed_as_room_admin' : 'smart_user_is_now_a_room_admin',
        ),
    },
    {
      id: 'removeFromRoom',
      label: <Translate id="remove_from_room" />,
      icon: faTrash,
      onClick: () => void withToast(removeMemberFromRoom(id), 'smart_name_has_been_removed_from_this_room'),
    },
  ];
  return <MoreButton items={items} absolute right top margined />;
}
