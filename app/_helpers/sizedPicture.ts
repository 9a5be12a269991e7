interface PictureSize {
  width: number;
  height: number;
  /** Cut to the size rather than fitted into it. */
  crop: boolean;
}

/** The address of a stored picture in another size: "photo.jpg" becomes "photo_80c80.jpg". */
export function sizedPicture(address: string, { width, height, crop }: PictureSize) {
  return address.replace(/\.[a-z]+$/i, (extension) => `_${width}${crop ? 'c' : 'x'}${height}${extension}`);
}
