import { isAndroidApp } from './isNative';

const FILE_SYSTEM_SIZE = 5 * 1024 * 1024;

interface LaunchedFile {
  fileData: Blob;
  fileName: string;
  fileType: string;
}

/** An embedded page chooses the name, which must not point outside the app's folder. */
function lastSegment(path: string) {
  const name = path.split(/[/\\]/).at(-1) ?? '';
  if (['', '.', '..'].includes(name)) throw new Error(`Not a file name: ${path}`);
  return name;
}

/** Saves the data as a file on the phone and opens it in the phone's viewer. Rejects if a step fails. */
export async function writeToLocalAndLaunchFile({ fileData, fileName, fileType }: LaunchedFile) {
  const { fileSystem, fileOpener } = window.hybridShell ?? {};
  if (!fileSystem || !fileOpener) throw new Error('This app cannot open files.');
  const { root } = await fileSystem.request(isAndroidApp() ? 'persistent' : 'temporary', FILE_SYSTEM_SIZE);
  const file = await root.getFile(lastSegment(fileName));
  await file.write(fileData);
  await fileOpener.open(isAndroidApp() ? file.localURL : file.nativeURL, fileType);
}
