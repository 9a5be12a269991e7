export { DefaultToast } from './DefaultToast';
export { FileUploadToast } from './FileUploadToast';
export { PushNotificationToast } from './PushNotificationToast';
export { SavingToast } from './SavingToast';
export { SnackbarProvider } from './SnackbarProvider';
export { ToastVariant } from './StyledContainer';
