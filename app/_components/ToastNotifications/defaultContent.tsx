import type { SnackbarKey, SnackbarMessage } from 'notistack';
import { DefaultToast } from './DefaultToast';
import type { ToastVariant } from './StyledContainer';

/** Draws a toast's message on the usual card; the queue measures the wrapper. */
export const defaultContent = (variant?: ToastVariant) => (key: SnackbarKey, message?: SnackbarMessage) => (
  <div>
    <DefaultToast id={key} text={message} variant={variant} />
  </div>
);
