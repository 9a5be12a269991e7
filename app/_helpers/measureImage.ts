import { getPreviewUrl } from './getPreviewUrl';
import type { UploadableFile } from './uploadFile';

/** Returns an image's size in pixels. Rejects if the browser can't show the file. */
export async function measureImage(file: UploadableFile) {
  const image = new Image();
  image.src = getPreviewUrl(file);
  try {
    await image.decode();
  } catch {
    throw new Error("This file isn't a supported image.");
  } finally {
    URL.revokeObjectURL(image.src);
  }
  return { width: image.naturalWidth, height: image.naturalHeight };
}
