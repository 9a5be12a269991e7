import { uploadFile } from 'app/_helpers/uploadFile';
import { capturePhoto, captureVideo } from 'app/native/camera';
import { updateNativeStatusBar } from 'app/native/statusBar';
import { writeToLocalAndLaunchFile } from 'app/native/writeToLocalAndLaunchFile';

declare global {
  interface Window {
    zelBridge?: object;
  }
}

const nothing = () => undefined;

/**
 * What outside scripts know of the phone. Names that the app has a counterpart for lead there; the others only keep a
 * script from failing.
 */
export function publishZelBridge() {
  window.zelBridge ??= {};
  Object.assign(window.zelBridge, {
    loginInit: nothing,
    logout: nothing,
    whiteStatusBar: () => updateNativeStatusBar({ color: '#ffffff' }),
    getClient: nothing,
    checkForUpdatedClient: nothing,
    init: nothing,
    zeltoInit: nothing,
    exitTheApp: nothing,
    backButtonHandler: nothing,
    checkConnection: () => window.navigator.onLine,
    getFileFromLibrary: nothing,
    capturePhoto,
    captureVideo,
    onCaptureFail: nothing,
    transfers: [],
    uploadFile,
    onUploadProgress: nothing,
    onUploadSuccess: nothing,
    onUploadFail: nothing,
    abortUpload: nothing,
    writeToLocalAndLaunchFile,
    uploadNewFileType: uploadFile,
    uploadFileXHR: uploadFile,
  });
}
