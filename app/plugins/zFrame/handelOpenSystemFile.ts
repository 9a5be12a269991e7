import { isNative } from 'app/native/isNative';
import { writeToLocalAndLaunchFile } from 'app/native/writeToLocalAndLaunchFile';

interface SystemFile {
  arraybuffer: ArrayBuffer;
  type: string;
  file_name?: string;
}

/** Types that a browser displays without running code. Any other file could read the member's session. */
const HARMLESS = /^(application\/pdf|text\/plain|(audio|video)\/[\w.+-]+|image\/(?!svg)[\w.+-]+)$/i;

const TIME_TO_READ = 60_000;

/** Opens a file that an embedded page has created, or downloads it. */
export function handelOpenSystemFile({ data }: MessageEvent<SystemFile>) {
  const { arraybuffer, type = '', file_name: fileName = `file${Date.now()}` } = data;
  const fileData = new Blob([arraybuffer], { type });
  if (isNative()) {
    // The phone shows its own error for a file that it can't open.
    writeToLocalAndLaunchFile({ fileData, fileName, fileType: type }).catch(() => undefined);
    return;
  }
  const url = URL.createObjectURL(fileData);
  if (HARMLESS.test(type)) window.open(url, '_blank');
  else Object.assign(document.createElement('a'), { href: url, download: fileName }).click();
  window.setTimeout(() => URL.revokeObjectURL(url), TIME_TO_READ);
}
