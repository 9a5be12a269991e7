/*
 * Renders a round button with the number of members as its badge. A click compares that number
 * with the length of the loaded list and then either navigates or opens the dialog. Both
 * destinations receive the room's id rather than the loaded members.
 */
import { faUsers } from '@fortawesome/free-solid-svg-icons/faUsers';
import { ModalType, useModal } from 'app/_components/Modals';
import { pathTo } from 'app/_helpers/router/pathTo';
import { routes } from 'app/_helpers/router/routes';
import { useIsRoomAdmin } from 'app/graphql/hooks/rooms';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useNavigate } from 'react-router';
import { RoundButton, type RoundButtonProps } from './RoundButton';

interface MembersButtonProps extends Partial<RoundButtonProps> {
  /**
   * Only the length of members is used, so their type doesn't matter here.
   */
  room: { id: number; totalMembers: number; members: readonly unknown[] };
}

/** Shows a room's members: in a dialog if the room's record contains all of them, otherwise on their own page. */
export function MembersButton({ room, ...rest }: MembersButtonProps) {
  const { openModal } = useModal();
  const isRoomAdmin = useIsRoomAdmin({ roomId: room.id });
  const navigate = useNavigate();
  const label = useTranslate({ id: 'members' });
  const showMembers = () => {
    // With 250 members of whom 50 are loaded, this opens the page. With 50 of 50, it opens the
    // dialog.
    if (room.totalMembers > room.members.length)
      void navigate(pathTo(routes.roomMembers, { roomId: room.id }));
    else
      openModal(
        ModalType.roomMembers,
        { title: <Translate id="members" /> },
        { roomId: room.id, isRoomAdmin },
      );
  };
  return (
    <RoundButton
      label={label}
      icon={faUsers}
      transform="scale(0.8)"
      subText={String(room.totalMembers)}
      {...rest}
      onClick={showMembers}
    />
  );
}
