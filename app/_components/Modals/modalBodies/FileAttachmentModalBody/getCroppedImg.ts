import type { PixelCrop } from 'react-image-crop';

interface WantedSize {
  width?: number;
  height?: number;
  /** The height of the area on screen. */
  maxHeight?: number;
}

/**
 * The initial crop area: the requested size, or smaller if the image is shown smaller. `scale` is the factor between
 * the two.
 */
export function fitCropArea(
  { width: shownWidth, height: shownHeight }: Pick<HTMLImageElement, 'height' | 'width'>,
  { width, height = shownHeight, maxHeight = Number.POSITIVE_INFINITY }: WantedSize,
) {
  const scale = Math.min(1, shownWidth / (width ?? shownWidth), Math.min(shownHeight, maxHeight) / height);
  const crop: PixelCrop = {
    unit: 'px',
    x: 0,
    y: 0,
    width: width ? width * scale : shownWidth,
    height: height * scale,
  };
  return { crop, scale };
}

/** Crops the original image, not the smaller one on screen. */
export async function getCroppedImg(image: HTMLImageElement, crop: PixelCrop, fileName: string, scale = 1) {
  const [ratioX, ratioY] = [image.naturalWidth / image.width, image.naturalHeight / image.height];
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(crop.width / scale);
  canvas.height = Math.round(crop.height / scale);
  canvas
    .getContext('2d')
    ?.drawImage(
      image,
      crop.x * ratioX,
      crop.y * ratioY,
      crop.width * ratioX,
      crop.height * ratioY,
      0,
      0,
      canvas.width,
      canvas.height,
    );
  const content = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/png', 1));
  if (!content) throw new Error("This image can't be cropped.");
  return new File([content], fileName, { type: 'image/png' });
}
