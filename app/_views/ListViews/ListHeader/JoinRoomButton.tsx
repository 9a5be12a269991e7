/*
 * Renders a button that runs the join mutation for one room and reports the outcome in a snackbar:
 * the translated welcome text on success, the error's message on failure. While the mutation is
 * loading, the button is in its loading state and has no icon.
 */
import { faRightToBracket } from '@fortawesome/free-solid-svg-icons/faRightToBracket';
import { Button } from 'app/_components/FormElements';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useJoinRoom } from 'app/graphql/hooks/rooms/mutations';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';

/** Shown in the header until the member joins. The optimistic update replaces it with the subscribe button at once. */
export function JoinRoomButton({ roomId }: { roomId: string }) {
  const { joinRoom, loading } = useJoinRoom({ roomId });
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const welcome = useTranslate({ id: 'you_are_now_a_member_of_room' });
  // The rejection handler is the second argument of `then`, so it handles a failed join, not an
  // error thrown while the welcome is shown.
  const join = () =>
    joinRoom().then(
      () => enqueueSnackbar(welcome),
      (error: Error) => enqueueError(error.message),
    );
  return (
    <Button
      text={<Translate id="loop_join" />}
      loading={loading}
      rightIcon={loading ? undefined : faRightToBracket}
      onClick={() => void join()}
    />
  );
}
