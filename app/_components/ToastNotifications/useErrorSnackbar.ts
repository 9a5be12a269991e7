/*
 * Shows errors in the nearest toast queue and remembers the key of the latest toast for each text,
 * so that a repeat closes the earlier toast before it opens a new one.
 */
import { type SnackbarKey, useSnackbar } from 'notistack';
import { useCallback } from 'react';
import { defaultContent } from './defaultContent';
import { ToastVariant } from './StyledContainer';

/**
 * Kept outside the hook, so that a message repeated by another component also finds the earlier
 * toast.
 */
const latest = new Map<string, SnackbarKey>();

/** Shows an error at the bottom of the window. The same message replaces its earlier toast. */
export function useErrorSnackbar() {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const enqueueError = useCallback(
    (error: unknown) => {
      const text = String(error);
      const earlier = latest.get(text);
      if (earlier) closeSnackbar(earlier);
      const key = enqueueSnackbar(text, {
        anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
        content: defaultContent(ToastVariant.error),
      });
      latest.set(text, key);
      return key;
    },
    [enqueueSnackbar, closeSnackbar],
  );
  return { enqueueError };
}
