/*
 * Takes the member out of the room after a confirmation. The dialog runs the mutation first and
 * the navigation second, so the page stays in place if leaving fails.
 */
import { routes } from 'app/_helpers/router/routes';
import {
  OptionButton,
  type OptionProps,
} from 'app/_views/ListViews/ListTypes/RoomInfo/Components/Options/OptionButton';
import { useConfirmedOption } from 'app/_views/ListViews/ListTypes/RoomInfo/Components/Options/useConfirmedOption';
import { useLeaveRoom } from 'app/graphql/hooks/rooms';
import { useNavigate } from 'react-router';

export function LeaveRoom({ roomId, label, icon }: OptionProps) {
  const { leaveRoom } = useLeaveRoom({ roomId });
  const navigate = useNavigate();
  const ask = useConfirmedOption({
    label,
    message: 'leave_room_confirmation',
    confirmAction: leaveRoom,
    // The URL still points to the room that the member has just left.
    onDone: () => void navigate(routes.home),
  });
  return <OptionButton label={label} icon={icon} onClick={ask} />;
}
