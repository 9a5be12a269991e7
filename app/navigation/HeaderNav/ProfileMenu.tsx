import { DropDownMenu } from 'app/_components/Buttons/DropDownMenu';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useEffect } from 'react';
import { useHeaderProfileItems } from './useHeaderProfileItems';

interface ProfileMenuProps {
  /** The button that opened the menu, or null if it is closed. */
  anchorEl: HTMLElement | null;
  onClose: () => void;
}

/** The account menu. Closes before it runs the selected action. */
export default function ProfileMenu({ anchorEl, onClose }: ProfileMenuProps) {
  const { items, reloading, error } = useHeaderProfileItems();
  const { enqueueError } = useErrorSnackbar();
  const reloadMessage = useTranslate({ id: 'reload_loader' });
  useEffect(() => {
    if (error) enqueueError((error as Error).message);
  }, [error, enqueueError]);
  return (
    <>
      {reloading && <SavingToast message={reloadMessage} />}
      {anchorEl && <DropDownMenu anchorEl={anchorEl} items={items} onClose={onClose} />}
    </>
  );
}
