import { ModalType, useModal } from 'app/_components/Modals';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { isAndroidApp } from 'app/native/isNative';
import { useNativeContext } from 'app/native/NativeContext';
import { type DropzoneOptions, useDropzone } from 'react-dropzone';

interface UniversalDropzoneOptions extends Omit<DropzoneOptions, 'accept'> {
  /** MIME types, separated by commas. */
  accept?: string;
  /** Receives the files, however they were chosen. */
  callback?: (files: UploadableFile[]) => void;
  /** Offers the plain file chooser on Android phones too. */
  ignoreNative?: boolean;
}

/**
 * An area that takes files by drop, click and paste. The web view of an Android phone has a poor file chooser, so
 * there a click offers the photo library and the camera.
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
    // The phone's file chooser leaves the status bar out of place.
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
    /** The file field itself is nothing that a screen reader should find inside the area. */
    getInputProps: () => getInputProps({ style: { display: 'none' } }),
  };
}
