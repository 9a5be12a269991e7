import { sizedPicture } from 'app/_helpers/sizedPicture';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';

interface ImageCropOptions {
  src?: string | null;
  /** Cut to the size rather than fitted into it. */
  crop?: boolean;
  /** Width and height in pixels, unless they are given by themselves. */
  size?: number;
  /** For sharp pictures on fine screens. */
  doubleSize?: boolean;
  width?: number;
  height?: number;
}

/** The address of a picture in the size that it is shown in, where the content server can make one. */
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
