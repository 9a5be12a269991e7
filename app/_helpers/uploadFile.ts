import { nativeUpload, type UploadProgress } from 'app/native/nativeUpload';
import type { MediaFile } from 'app/native/shell';
import { getRestClient } from './restClient';

/** A file that the page holds, or one that the phone's camera has left on the device. */
export type UploadableFile = File | MediaFile;

export const isOnDevice = (file: UploadableFile): file is MediaFile => 'fullPath' in file;

interface Upload {
  file: UploadableFile;
  /** On the tenant's server. */
  uploadRelativePath: string;
  /** The form's field that holds the file. */
  fileKey: string;
  onUploadProgress?: (progress: UploadProgress) => void;
}

/** Sends a file; rejects on any failure. `Answer` is what the caller reads of the server's answer. */
export function uploadFile<Answer>({ file, uploadRelativePath, fileKey, onUploadProgress }: Upload) {
  if (isOnDevice(file))
    return nativeUpload<Answer>({ file, url: uploadRelativePath, fileKey, onUploadProgress });
  const form = new FormData();
  form.append(fileKey, file);
  return getRestClient().upload<Answer>(uploadRelativePath, form, onUploadProgress);
}
