/*
 * Opens an information dialog as a side effect and renders nothing itself. The app settings switch
 * the introduction on, and a saved value for each member switches it off again. Confirming the
 * dialog requests that this value be set.
 */
import { TutorialType } from '__generated__/globalTypes';
import { ModalType, useModal } from 'app/_components/Modals';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { useSetUserClientTutorialSettings } from 'app/graphql/hooks/user/mutations/useSetUserClientTutorialSettings';
import { useUserClientTutorialSettings } from 'app/graphql/hooks/user/query/useUserClientTutorialSettings';
import { useEffect, useRef } from 'react';

const paragraphs = [
  'We have updated the desktop interface, improved its performance and added a few features.',
  'To go back to the old version of the app, click your profile icon and choose “Switch to Classic”.',
];

/** Introduces the redesigned interface until the member has confirmed it. */
export function TutorialNavigator({ userId }: { userId: number }) {
  const { show_redesign_training, app_name } = useAppSettings();
  const { openModal } = useModal();
  const { loading, error, data } = useUserClientTutorialSettings({ userId, type: TutorialType.main });
  const { setUserTutorialSettingsTrue } = useSetUserClientTutorialSettings({ userId });
  // A ref, because setting it needn't render anything. It limits the dialog to one per mount, even
  // if the effect runs again because the app name or a callback has changed.
  const isShown = useRef(false);
  // While the query is loading or after it has failed, nobody knows whether the member has
  // confirmed, so the dialog stays closed. A query that succeeds without a value counts as not
  // confirmed.
  const isWanted = Boolean(show_redesign_training) && !loading && !error && !data?.value;

  useEffect(() => {
    if (!isWanted || isShown.current) return;
    isShown.current = true;
    openModal(
      ModalType.information,
      { title: `Welcome to the latest version of ${app_name}`, hideCloseButton: true, width: '25rem' },
      {
        paragraphs,
        // If this fails, the introduction is shown again after the next start.
        onConfirm: () => void setUserTutorialSettingsTrue(TutorialType.main).catch(() => undefined),
      },
    );
  }, [isWanted, openModal, app_name, setUserTutorialSettingsTrue]);
  return null;
}
