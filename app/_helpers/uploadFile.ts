import { nativeUpload, type UploadProgress } from 'app/native/nativeUpload';
import type { MediaFile } from 'app/native/shell';
import { getRestClient } from './restClient';

/** A file in the page's memory, or one that the phone's camera has saved on the device. */
export type UploadableFile = File | MediaFile;

export const isOnDevice = (file: UploadableFile): file is MediaFile => 'fullPath' in file;

interface Upload {
  file: UploadableFile;
  /** The path on the tenant's server. */
  uploadRelativePath: string;
  /** The name of the form field that holds the file. */
  fileKey: string;
  onUploadProgress?: (progress: UploadProgress) => void;
  /** Stops the upload. The phone's shell can't stop its own. */
  signal?: AbortSignal;
}

/** Uploads a file. Rejects on any failure. `Answer` is the type that the caller expects of the response. */
export function uploadFile<Answer>({ file, uploadRelativePath, fileKey, onUploadProgress, signal }: Upload) {
  if (isOnDevice(file))
    return nativeUpload<Answer>({ file, url: uploadRelativePath, fileKey, onUploadProgress });
  const form = new FormData();
  form.append(fileKey, file);
  return getRestClient().upload<Answer>(uploadRelativePath, form, onUploadProgress, signal);
}
