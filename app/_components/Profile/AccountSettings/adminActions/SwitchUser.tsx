/*
 * Offers a button that signs the viewer in as the given member, for viewers whose admin level is
 * super or app. The click starts the mutation, a toast shows while it runs, and an effect passes a
 * failure on to the error snackbar.
 */
import { faRepeat } from '@fortawesome/free-solid-svg-icons/faRepeat';
import { Button } from 'app/_components/FormElements';
import { SavingToast } from 'app/_components/ToastNotifications';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSwitchUser } from 'app/graphql/hooks/user/mutations/useSwitchUser';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useEffect } from 'react';

/** Reloads the app, signed in as the member. */
export function SwitchUser({ userId }: { userId: number }) {
  const { data: viewer } = useUser();
  const { switchUser, loading, error } = useSwitchUser({ userId });
  const { enqueueError } = useErrorSnackbar();
  const message = useTranslate({ id: 'reload_loader' });
  useEffect(() => {
    if (error) enqueueError(error instanceof Error ? error.message : error);
  }, [error, enqueueError]);
  const maySwitch = viewer?.adminLevel === 'super' || viewer?.adminLevel === 'app';
  // While the viewer is undefined, maySwitch is false and nothing is rendered. The same check lets
  // TypeScript narrow viewer for the id comparison, which hides the button on the viewer's own
  // profile.
  if (!maySwitch || viewer.id === userId) return null;
  return (
    <>
      {loading && <SavingToast message={message} />}
      <Button
        tertiary
        withBorder
        padded
        text={<Translate id="profile_switch_to_member" />}
        rightIcon={faRepeat}
        onClick={() => void switchUser()}
      />
    </>
  );
}
