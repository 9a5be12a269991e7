export { DefaultToast } from './DefaultToast';
export { SnackbarProvider } from './SnackbarProvider';
export { ToastVariant } from './StyledContainer';
