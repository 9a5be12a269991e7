import { getPreviewUrl } from 'app/_helpers/getPreviewUrl';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useEffect, useState } from 'react';

/** A URL for a file on the device, valid while the component is mounted. */
export function usePreviewUrl(file?: UploadableFile) {
  const [url, setUrl] = useState<string>();
  useEffect(() => {
    if (!file) return;
    const previewUrl = getPreviewUrl(file);
    setUrl(previewUrl);
    return () => {
      URL.revokeObjectURL(previewUrl);
      setUrl(undefined);
    };
  }, [file]);
  return url;
}
