import { ToastVariant } from 'app/_components/ToastNotifications';
import { defaultContent } from 'app/_components/ToastNotifications/defaultContent';
import { useSnackbar } from 'notistack';
import { useCallback } from 'react';

const TOAST_TIME = 10_000;

/** Shows a toast for messages that don't belong to a form, or whose form is about to close. */
export function useLoginToast() {
  const { enqueueSnackbar } = useSnackbar();
  return useCallback(
    (text: string, variant = ToastVariant.default) =>
      enqueueSnackbar(text, { autoHideDuration: TOAST_TIME, content: defaultContent(variant) }),
    [enqueueSnackbar],
  );
}
