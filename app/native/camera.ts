import type { MediaFile } from './shell';

const noCamera = () => Promise.reject(new Error('This app has no camera.'));

/** Takes a photo. Rejects if the member cancels. */
export function capturePhoto(): Promise<MediaFile[]> {
  return window.hybridShell?.mediaCapture?.captureImage() ?? noCamera();
}

/** Records a video. Rejects if the member cancels. */
export function captureVideo(): Promise<MediaFile[]> {
  return window.hybridShell?.mediaCapture?.captureVideo() ?? noCamera();
}
