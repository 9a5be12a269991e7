/*
 * Deletes the room once the member has confirmed it. A click just opens the dialog, which then
 * runs the deletion and, if it is still open afterwards, the navigation.
 */
import { routes } from 'app/_helpers/router/routes';
import {
  OptionButton,
  type OptionProps,
} from 'app/_views/ListViews/ListTypes/RoomInfo/Components/Options/OptionButton';
import { useConfirmedOption } from 'app/_views/ListViews/ListTypes/RoomInfo/Components/Options/useConfirmedOption';
import { useDeleteRoom } from 'app/graphql/hooks/rooms';
import { useNavigate } from 'react-router';

export function DeleteRoom({ roomId, label, icon }: OptionProps) {
  const { deleteRoom } = useDeleteRoom({ roomId });
  const navigate = useNavigate();
  const ask = useConfirmedOption({
    label,
    message: 'delete_room_confirmation',
    confirmAction: deleteRoom,
    // Leaves for the home page, since the current URL still names the deleted room.
    onDone: () => void navigate(routes.home),
  });
  return <OptionButton label={label} icon={icon} onClick={ask} />;
}
