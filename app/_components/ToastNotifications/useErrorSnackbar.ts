import { useSnackbar } from 'notistack';
import { useCallback } from 'react';
import { defaultContent } from './defaultContent';
import { ToastVariant } from './StyledContainer';

/** Says at the bottom of the window that something failed. */
export function useErrorSnackbar() {
  const { enqueueSnackbar } = useSnackbar();
  const enqueueError = useCallback(
    (error: unknown) =>
      enqueueSnackbar(String(error), {
        anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
        content: defaultContent(ToastVariant.error),
      }),
    [enqueueSnackbar],
  );
  return { enqueueError };
}
