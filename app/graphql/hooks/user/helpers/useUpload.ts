import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { measureImage } from 'app/_helpers/measureImage';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useCallback, useRef, useState } from 'react';

/**
 * The state of image uploads whose results appear through the cache. They run one after the other, so that the last
 * selected image wins. A toast shows errors.
 */
export function useUpload(send: (file: UploadableFile) => Promise<unknown>) {
  const toastFailure = useFailureToast();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  const earlier = useRef(Promise.resolve());
  const upload = useCallback(
    (file: UploadableFile) => {
      const run = async () => {
        setLoading(true);
        setError(false);
        try {
          await toastFailure(measureImage(file).then(() => send(file)));
        } catch {
          setError(true);
        }
        setLoading(false);
      };
      earlier.current = earlier.current.then(run);
      return earlier.current;
    },
    [send, toastFailure],
  );
  return { upload, error, loading };
}
