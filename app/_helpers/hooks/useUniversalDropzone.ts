import { ModalType, useModal } from 'app/_components/Modals';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { isAndroidApp } from 'app/native/isNative';
import { useNativeContext } from 'app/native/NativeContext';
import { type DropzoneOptions, useDropzone } from 'react-dropzone';

interface UniversalDropzoneOptions extends Omit<DropzoneOptions, 'accept'> {
  /** MIME types, separated by commas. */
  accept?: string;
  /** Called with the files, however they were selected. */
  callback?: (files: UploadableFile[]) => void;
  /** Uses the browser's file dialog on Android phones, too. */
  ignoreNative?: boolean;
}

/**
 * An area that accepts files by drop, click and paste. The file dialog of Android's web view is poor, so a click
 * there offers the photo library and the camera.
 */
export function useUniversalDropzone({
  accept,
  callback,
  ignoreNative = false,
  onDrop,
  onFileDialogCancel,
  ...options
}: UniversalDropzoneOptions) {
  const { adjustStatusBarOverlay } = useNativeContext();
  const { openModal } = useModal();
  const { enqueueError } = useErrorSnackbar();

  const handOver = (files: UploadableFile[]) => {
    // The phone's file dialog leaves the status bar misplaced.
    adjustStatusBarOverlay();
    if (files.length > 0) callback?.(files);
  };

  const { getRootProps, getInputProps, ...zone } = useDropzone({
    ...options,
    accept: accept ? Object.fromEntries(accept.split(',').map((type) => [type.trim(), []])) : undefined,
    onDrop: callback
      ? (files, [refused]) => {
          handOver(files);
          if (refused) enqueueError(refused.errors[0]?.message);
        }
      : onDrop,
    onFileDialogCancel: () => {
      adjustStatusBarOverlay();
      onFileDialogCancel?.();
    },
  });

  const offersCamera = isAndroidApp() && !ignoreNative && !options.noClick;
  const offerCamera = () =>
    openModal(ModalType.captureFile, { width: '14rem' }, { callback: handOver, accept });
  const rootProps = { ...getRootProps(), ...(offersCamera && { onClick: offerCamera }) };
  return {
    ...zone,
    getRootProps,
    rootProps,
    /** Hidden, since the area itself is the control that screen readers should find. */
    getInputProps: () => getInputProps({ style: { display: 'none' } }),
  };
}
