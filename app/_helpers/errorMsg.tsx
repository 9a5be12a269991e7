import { DefaultToast, ToastVariant } from 'app/_components/ToastNotifications';
import { type OptionsObject, type SnackbarKey, useSnackbar } from 'notistack';
import { useEffect } from 'react';
import { phrase } from './phrase';
import { zelto } from './zelto';

type Host = ReturnType<typeof useSnackbar>;

let host: Host | undefined;
let shown: SnackbarKey | undefined;

/**
 * The older screens' one banner, for failures and short confirmations alike: a toast of the app, which stays when the
 * screen is left. A failure comes as an object with its message, a confirmation as its text; nothing takes the banner
 * away, as each new attempt does: what became of the last says nothing about it.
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
  // These screens have their buttons at the bottom, where other failures are told.
  anchorOrigin: { vertical: 'top', horizontal: 'center' },
  // Outside scripts find the banner by these ids.
  content: (key, message) => (
    <div id="errorMsg">
      <DefaultToast id={key} text={<span id="errorMsgTxt">{message}</span>} variant={variant} />
    </div>
  ),
});
const CONFIRMATION = banner(ToastVariant.default);
const FAILURE = banner(ToastVariant.error);

/** Gives the banner its place among the toasts around the screen. */
export function useBannerHost() {
  const snackbar = useSnackbar();
  useEffect(() => {
    host = snackbar;
  }, [snackbar]);
}
