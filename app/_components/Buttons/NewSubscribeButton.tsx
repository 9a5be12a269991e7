/*
 * Renders a toggle button for a room's subscription. It keeps no state: the active prop decides
 * both the look and which of the two requests a click sends, and a failed request ends up in a
 * snackbar.
 */
import { faRss } from '@fortawesome/free-solid-svg-icons/faRss';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useSubscribeToRoom, useUnsubscribeFromRoom } from 'app/graphql/hooks/rooms';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { RoundButton, type RoundButtonProps } from './RoundButton';

interface SubscribeButtonProps extends Partial<RoundButtonProps> {
  roomId: number;
}

/** Subscribes to a room, or unsubscribes if `active` is set. */
export function SubscribeButton({ roomId, active = false, ...rest }: SubscribeButtonProps) {
  const { subscribeToRoom } = useSubscribeToRoom({ roomId });
  const { unsubscribeFromRoom } = useUnsubscribeFromRoom({ roomId });
  const { enqueueError } = useErrorSnackbar();
  const label = useTranslate({ id: 'subscribe' });
  const switchOver = () => {
    (active ? unsubscribeFromRoom() : subscribeToRoom()).catch(enqueueError);
  };
  // The caller's props can replace the label or icon, but not onClick, which comes after them.
  return (
    <RoundButton
      label={label}
      icon={faRss}
      transform="scale(0.8)"
      aria-pressed={active}
      active={active}
      {...rest}
      onClick={switchOver}
    />
  );
}
