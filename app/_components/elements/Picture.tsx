import { type ImgHTMLAttributes, type ReactNode, useState } from 'react';

interface PictureProps extends ImgHTMLAttributes<HTMLImageElement> {
  src: string;
  /** Shows where the picture can't be had, in place of the browser's sign for that. */
  fallback?: ReactNode;
}

/** A picture that says nothing by itself, beside the name of what it stands for. */
export function Picture({ src, fallback = null, ...rest }: PictureProps) {
  const [failedSrc, setFailedSrc] = useState<string>();
  return src === failedSrc ? fallback : <img alt="" {...rest} src={src} onError={() => setFailedSrc(src)} />;
}
