/*
 * Opens a toast for each file and leaves the upload to that toast, which starts it on mounting. A
 * file whose toast waits in a full queue is therefore not sent yet.
 */
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { uuid } from 'app/_helpers/uuid';
import { useSnackbar } from 'notistack';
import { FileUploadToast } from './FileUploadToast';

/**
 * The uuid keeps files with equal names apart.
 */
export const getUniqueFiles = (files: readonly UploadableFile[]) =>
  files.map((file) => ({ file, uuid: uuid() }));

/** Uploads files to a chat room, each with a toast that shows its progress. */
export function useSendToChat() {
  const { enqueueSnackbar } = useSnackbar();
  return (roomId: number, files: ReturnType<typeof getUniqueFiles>) => {
    for (const uniqueFile of files) {
      // Without persist, the toast would hide after the queue's default time, even during an
      // upload.
      enqueueSnackbar('', {
        key: uniqueFile.uuid,
        persist: true,
        anchorOrigin: { vertical: 'top', horizontal: 'center' },
        content: (
          <div>
            <FileUploadToast uniqueFile={uniqueFile} roomId={roomId} />
          </div>
        ),
      });
    }
  };
}
