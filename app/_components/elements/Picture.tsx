import { type ImgHTMLAttributes, type ReactNode, useState } from 'react';

interface PictureProps extends ImgHTMLAttributes<HTMLImageElement> {
  src: string;
  /** Shown if the image fails to load. */
  fallback?: ReactNode;
}

/** A decorative image beside the name of what it shows. */
export function Picture({ src, fallback = null, ...rest }: PictureProps) {
  const [failedSrc, setFailedSrc] = useState<string>();
  return src === failedSrc ? fallback : <img alt="" {...rest} src={src} onError={() => setFailedSrc(src)} />;
}
