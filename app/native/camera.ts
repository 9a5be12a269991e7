import type { MediaFile } from './shell';

const noCamera = () => Promise.reject(new Error('This app has no camera.'));

/** Takes one photo; rejects when the member cancels. */
export function capturePhoto(): Promise<MediaFile[]> {
  return window.hybridShell?.mediaCapture?.captureImage() ?? noCamera();
}

/** Records one video; rejects when the member cancels. */
export function captureVideo(): Promise<MediaFile[]> {
  return window.hybridShell?.mediaCapture?.captureVideo() ?? noCamera();
}
