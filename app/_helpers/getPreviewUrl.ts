import { asFileAddress } from 'app/native/nativeUpload';
import { isOnDevice, type UploadableFile } from './uploadFile';

/** An address under which an image or video element shows the file. */
export function getPreviewUrl(file: UploadableFile) {
  return isOnDevice(file) ? asFileAddress(file.fullPath) : URL.createObjectURL(file);
}
