import type { SnackbarKey, SnackbarMessage } from 'notistack';
import { DefaultToast } from './DefaultToast';
import type { ToastVariant } from './StyledContainer';

/** Renders a message as the default toast. The queue measures the outer element. */
export const defaultContent = (variant?: ToastVariant) => (key: SnackbarKey, message?: SnackbarMessage) => (
  <div>
    <DefaultToast id={key} text={message} variant={variant} />
  </div>
);
