import { getPreviewUrl } from 'app/_helpers/getPreviewUrl';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useEffect, useState } from 'react';

/** An address for a file that is still on the device, as long as it is shown. */
export function usePreviewUrl(file?: UploadableFile) {
  const [url, setUrl] = useState<string>();
  useEffect(() => {
    if (!file) return;
    const address = getPreviewUrl(file);
    setUrl(address);
    return () => {
      URL.revokeObjectURL(address);
      setUrl(undefined);
    };
  }, [file]);
  return url;
}
