/*
 * Returns a function that puts a thrown value into the nearest toast queue as an error and hands
 * back the toast's key.
 */
import { useSnackbar } from 'notistack';
import { useCallback } from 'react';
import { DefaultToast } from './DefaultToast';
import { ToastVariant } from './StyledContainer';

/** Says at the bottom of the window that something failed. */
export function useErrorSnackbar() {
  const { enqueueSnackbar } = useSnackbar();
  // An Error with the message "Offline" is shown as "Error: Offline", while a plain string stays
  // as it is.
  const enqueueError = useCallback(
    (error: unknown) =>
      enqueueSnackbar(String(error), {
        anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
        content: (key, message) => (
          <div>
            <DefaultToast id={key} text={message} variant={ToastVariant.error} />
          </div>
        ),
      }),
    [enqueueSnackbar],
  );
  return { enqueueError };
}
