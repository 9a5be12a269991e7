import { getCookie, getMainDomain } from 'app/_helpers/auth';
import type { MediaFile } from './shell';

export interface UploadProgress {
  loaded: number;
  total: number;
}

interface NativeUpload {
  file: MediaFile;
  /** Path and query on the tenant's server. */
  url: string;
  fileKey: string;
  onUploadProgress?: (progress: UploadProgress) => void;
}

export const toFileUrl = (path: string) => (path.startsWith('file://') ? path : `file://${path}`);

/**
 * Uploads a photo or video from the device through the phone's shell. `Answer` is the type that the caller expects of
 * the response.
 */
export async function nativeUpload<Answer>({ file, url, fileKey, onUploadProgress }: NativeUpload) {
  const { fileTransfer } = window.hybridShell ?? {};
  if (!fileTransfer) throw new Error('This app cannot send files.');
  const result = await fileTransfer.upload(toFileUrl(file.fullPath), `${getMainDomain()}${url}`, {
    httpMethod: 'POST',
    fileKey,
    fileName: file.name,
    mimeType: file.type,
    chunkedMode: false,
    headers: {
      Zv: '4',
      'x-zelto-api-version': '4',
      Accept: 'application/json',
      Connection: 'close',
      'X-Taluvren-Native': 'yes',
      'x-zelto-shared-key': String(getCookie('shared_key')),
      'x-zelto-session-key': String(getCookie('session_key')),
    },
    onProgress: onUploadProgress,
  });
  try {
    return JSON.parse(result) as Answer;
  } catch {
    throw new Error("Can't parse response");
  }
}
