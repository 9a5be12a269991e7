/*
 * Puts an object of phone functions on `window`, where scripts outside the app's modules can call
 * them. Some entries forward to the app's camera, upload, file and status bar helpers, and the
 * others share one function that returns undefined.
 */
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
 * The legacy phone API for external scripts. Functions without a counterpart in the app do nothing, so that scripts
 * don't fail.
 */
export function publishZelBridge() {
  // An object that is already there keeps its identity and its other properties; only entries with
  // the names below are replaced.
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
    // Read on each call, so the answer is current. True doesn't prove that the server can be
    // reached.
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
