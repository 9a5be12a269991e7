/*
 * Joins the room after a confirmation and then welcomes the member in a snackbar, without leaving
 * the page.
 */
import {
  OptionButton,
  type OptionProps,
} from 'app/_views/ListViews/ListTypes/RoomInfo/Components/Options/OptionButton';
import { useConfirmedOption } from 'app/_views/ListViews/ListTypes/RoomInfo/Components/Options/useConfirmedOption';
import { useJoinRoom } from 'app/graphql/hooks/rooms/mutations';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';

export function JoinRoom({ roomId, label, icon }: OptionProps) {
  const { joinRoom } = useJoinRoom({ roomId });
  const { enqueueSnackbar } = useSnackbar();
  const welcome = useTranslate({ id: 'you_are_now_a_member_of_room' });
  const ask = useConfirmedOption({
    label,
    message: 'join_room_confirmation',
    // The welcome belongs to the action and not to onDone, so it appears even if the dialog was
    // closed meanwhile. If joinRoom rejects, it is skipped and the dialog receives the error.
    confirmAction: async () => {
      await joinRoom();
      enqueueSnackbar(welcome);
    },
  });
  return <OptionButton label={label} icon={icon} onClick={ask} />;
}
