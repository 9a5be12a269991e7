import { DefaultToast, ToastVariant } from 'app/_components/ToastNotifications';
import { type OptionsObject, type SnackbarKey, useSnackbar } from 'notistack';
import { useEffect } from 'react';
import { phrase } from './phrase';
import { zelto } from './zelto';

type Host = ReturnType<typeof useSnackbar>;

let host: Host | undefined;
let shown: SnackbarKey | undefined;

/**
 * Shows an error or a short confirmation of the legacy screens in a single toast, which stays open when the screen
 * closes. Pass an error object or a text. Without an argument, closes the toast, as each new attempt does.
 */
export function errorMsg(message?: unknown, time = 10_000) {
  window.clearTimeout(zelto().errorTimeout);
  if (shown !== undefined) host?.closeSnackbar(shown);
  shown = undefined;
  if (!message) return;
  const isFailure = typeof message === 'object';
  const text = String(
    isFailure ? ('message' in message && message.message) || phrase('encountered_error') : message,
  );
  shown = host?.enqueueSnackbar(text, isFailure ? FAILURE : CONFIRMATION);
  zelto().errorTimeout = window.setTimeout(() => errorMsg(), time);
}

const banner = (variant: ToastVariant): OptionsObject => ({
  autoHideDuration: null,
  // These screens have their buttons at the bottom, where other toasts appear.
  anchorOrigin: { vertical: 'top', horizontal: 'center' },
  // External scripts find the toast by these ids.
  content: (key, message) => (
    <div id="errorMsg">
      <DefaultToast id={key} text={<span id="errorMsgTxt">{message}</span>} variant={variant} />
    </div>
  ),
});
const CONFIRMATION = banner(ToastVariant.default);
const FAILURE = banner(ToastVariant.error);

/** Connects `errorMsg` to the toasts of the screen. */
export function useBannerHost() {
  const snackbar = useSnackbar();
  useEffect(() => {
    host = snackbar;
  }, [snackbar]);
}
