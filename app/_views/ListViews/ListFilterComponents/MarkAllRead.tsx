/*
 * Runs the mutation for one list, chosen by `type` and `roomId`, and shows its progress on the
 * button. Nothing is changed locally after success; a failure ends up as an error message.
 */
import { faCheckDouble } from '@fortawesome/free-solid-svg-icons/faCheckDouble';
import { Button } from 'app/_components/FormElements/NewButton';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useMarkAllRead } from 'app/graphql/hooks/posts/mutations/useMarkAllRead';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import type { MarkAllReadType } from './MarkAllReadType';

/** Marks a whole list as read. The list and the counts update when the server sends the live event. */
export function MarkAllRead({ type, roomId = '' }: { type: MarkAllReadType; roomId?: string }) {
  // `loading` also disables the button, so a second click can't start another run while the first
  // is pending.
  const { markAllRead, loading } = useMarkAllRead({ type, roomId });
  // Without this handler, a rejected mutation would become an unhandled rejection, since the click
  // discards the promise.
  const { enqueueError } = useErrorSnackbar();
  return (
    <Button
      tertiary
      withBorder
      padded
      width="auto"
      text={<Translate id="mark_all_read" />}
      loading={loading}
      disabled={loading}
      rightIcon={loading ? undefined : faCheckDouble}
      onClick={() => void markAllRead().catch((error: Error) => enqueueError(error.message))}
    />
  );
}
