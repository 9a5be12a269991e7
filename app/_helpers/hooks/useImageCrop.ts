import { sizedPicture } from 'app/_helpers/sizedPicture';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';

interface ImageCropOptions {
  src?: string | null;
  /** Crops the image to the size instead of fitting it in. */
  crop?: boolean;
  /** Width and height in pixels, unless `width` and `height` are given. */
  size?: number;
  /** Requests twice the size, for high-density screens. */
  doubleSize?: boolean;
  width?: number;
  height?: number;
}

/** The URL of an image at its display size, if the file server can resize it. */
export function useImageCrop({
  src,
  crop = true,
  size = 38,
  doubleSize = false,
  width = 0,
  height = 0,
}: ImageCropOptions) {
  const { cdn_url = '' } = useAppSettings();
  if (!src?.includes(cdn_url)) return src;
  const side = doubleSize ? 2 * size : size;
  return sizedPicture(src, { width: width || side, height: height || side, crop });
}
