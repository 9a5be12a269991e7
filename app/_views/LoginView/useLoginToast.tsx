import { DefaultToast, ToastVariant } from 'app/_components/ToastNotifications';
import { useSnackbar } from 'notistack';
import { useCallback } from 'react';

const TOAST_TIME = 10_000;

/** Says something that concerns no form, or a form that is being left. */
export function useLoginToast() {
  const { enqueueSnackbar } = useSnackbar();
  return useCallback(
    (text: string, variant = ToastVariant.default) =>
      enqueueSnackbar(text, {
        autoHideDuration: TOAST_TIME,
        content: (key, message) => (
          <div>
            <DefaultToast id={key} text={message} variant={variant} />
          </div>
        ),
      }),
    [enqueueSnackbar],
  );
}
