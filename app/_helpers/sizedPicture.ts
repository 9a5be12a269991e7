interface PictureSize {
  width: number;
  height: number;
  /** Crops the image to the size instead of fitting it in. */
  crop: boolean;
}

/** The URL of a stored image in another size: "photo.jpg" becomes "photo_80c80.jpg". */
export function sizedPicture(url: string, { width, height, crop }: PictureSize) {
  return url.replace(/\.[a-z]+$/i, (extension) => `_${width}${crop ? 'c' : 'x'}${height}${extension}`);
}
