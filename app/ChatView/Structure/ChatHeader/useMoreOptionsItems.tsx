/*
 * Builds the action menu of a chat and leaves out what the member's role doesn't allow. Editing
 * the name opens its own dialog, while leaving and deleting first ask for confirmation. Both
 * confirmations hand the dialog an action that goes through `finish`, and a step to the home page
 * for when it is done.
 */
import { faPenToSquare } from '@fortawesome/free-solid-svg-icons/faPenToSquare';
import { faRightFromBracket } from '@fortawesome/free-solid-svg-icons/faRightFromBracket';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import type { ActionMenuItem } from 'app/_components/MenuDropdowns/ActionMenu';
import { ModalType, useModal } from 'app/_components/Modals';
import { routes } from 'app/_helpers/router/routes';
import { useDeleteRoom, useIsRoomAdmin, useLeaveRoom, useRoom } from 'app/graphql/hooks/rooms';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useNavigate } from 'react-router';

enum AccessLevel {
  ADMIN = 'admin',
  ALL = 'all',
}

/** The menu items for what the signed-in member may do with the chat. */
export function useMoreOptionsItems({ roomId }: { roomId: number }): ActionMenuItem[] {
  const { data: room } = useRoom({ roomId });
  const isRoomAdmin = useIsRoomAdmin({ roomId });
  const { deleteRoom } = useDeleteRoom({ roomId });
  const { leaveRoom } = useLeaveRoom({ roomId });
  const { openModal } = useModal();
  const navigate = useNavigate();

  /** Throws on failure, since the dialog shows the error's message. */
  const finish = async (isDone: Promise<boolean>, what: string) => {
    // A rejected request is turned into `false`, so it ends in the same error as a reply that
    // reports no success, such as: Deleting of room "Cake" has failed.
    if (!(await isDone.catch(() => false))) throw new Error(`${what} room "${room.name}" has failed.`);
  };
  const onDone = () => void navigate(routes.home);
  const confirmDelete = () =>
    openModal(
      ModalType.confirmAction,
      {},
      {
        message: <Translate id="confirm_chat_room_delete" />,
        // Only an explicit `true` from the server counts as deleted; a reply without data is a
        // failure.
        confirmAction: () =>
          finish(
            deleteRoom().then(({ data }) => data?.deleteRoom.deleted === true),
            'Deleting of',
          ),
        onDone,
      },
    );
  const confirmLeave = () =>
    openModal(
      ModalType.confirmAction,
      {},
      {
        message: <Translate id="loop_leave_details" extraProps={{ name: room.name ?? '' }} />,
        confirmAction: () =>
          finish(
            leaveRoom().then(({ data }) => Boolean(data?.leaveRoom)),
            'Leaving from',
          ),
        onDone,
      },
    );

  const items = [
    {
      id: 'editName',
      label: <Translate id="edit_chat_name" />,
      icon: faPenToSquare,
      accessLevel: AccessLevel.ADMIN,
      onClick: () =>
        openModal(ModalType.editRoomName, { title: <Translate id="edit_chat_name" /> }, { roomId }),
    },
    {
      id: 'leaveChat',
      label: <Translate id="leave_chat" />,
      icon: faRightFromBracket,
      accessLevel: AccessLevel.ALL,
      onClick: confirmLeave,
    },
    {
      id: 'deleteChat',
      label: <Translate id="delete_chat" />,
      icon: faXmark,
      accessLevel: AccessLevel.ADMIN,
      onClick: confirmDelete,
    },
  ];
  // Two filters apply in turn. An admin who isn't a member sees editing and deleting, a member who
  // isn't an admin sees only leaving, and someone who is neither gets an empty list. Since
  // `isMember` is compared with `false`, leaving stays available while the membership is unknown.
  return items
    .filter(({ id }) => id !== 'leaveChat' || room.isMember !== false)
    .filter(({ accessLevel }) => isRoomAdmin || accessLevel === AccessLevel.ALL);
}
