import { toFileUrl } from 'app/native/nativeUpload';
import { isOnDevice, type UploadableFile } from './uploadFile';

/** The URL that shows a file in an image or video element. */
export function getPreviewUrl(file: UploadableFile) {
  return isOnDevice(file) ? toFileUrl(file.fullPath) : URL.createObjectURL(file);
}
