/*
 * Shows whether a room is subscribed to, and switches that on a click. The state comes from the
 * `subscribed` prop and is not copied here, so the look changes once the parent passes a new
 * value. A click picks one of two mutations, and both report their result through the same pair of
 * toasts, success or error.
 */
import { faRss } from '@fortawesome/free-solid-svg-icons/faRss';
import { Button } from 'app/_components/FormElements';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useRoom, useSubscribeToRoom, useUnsubscribeFromRoom } from 'app/graphql/hooks/rooms';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';

interface RoomSubscribeButtonProps {
  roomId: number;
  subscribed: boolean;
  noText?: boolean;
}

/** Turns the notifications of a room on or off. Changes optimistically, and a toast confirms it. */
export function RoomSubscribeButton({ roomId, subscribed, noText = false }: RoomSubscribeButtonProps) {
  const { subscribeToRoom, loading: isSubscribing } = useSubscribeToRoom({ roomId });
  const { unsubscribeFromRoom, loading: isUnsubscribing } = useUnsubscribeFromRoom({ roomId });
  const { data: room } = useRoom({ roomId });
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  // Until a name is known, the messages are built with an empty one.
  const name = room.name ?? '';
  const done = useTranslate({ id: 'subscribe_success_name_message', extraProps: { name } });
  const undone = useTranslate({ id: 'unsubscribe_success_name_message', extraProps: { name } });
  const label = useTranslate({ id: subscribed ? 'subscribed' : 'subscribe' });

  const switchOver = () => {
    // Either running request blocks the click, so that two opposite changes cannot overlap.
    if (isSubscribing || isUnsubscribing) return;
    const change = subscribed ? unsubscribeFromRoom : subscribeToRoom;
    // The callbacks keep the `subscribed` of the render that was clicked. If it was true, the
    // toast says `undone`, even if the prop has turned false by the time the request ends.
    change().then(
      () => enqueueSnackbar(subscribed ? undone : done),
      () => enqueueError('Your changes have been reverted.'),
    );
  };

  return (
    <Button
      tertiary={!subscribed}
      withBorder={!subscribed}
      width={noText ? 'inherit' : '100%'}
      text={noText ? undefined : <Translate id={subscribed ? 'subscribed' : 'subscribe'} />}
      title={noText ? label : undefined}
      rightIcon={faRss}
      onClick={switchOver}
    />
  );
}
