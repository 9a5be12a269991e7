import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { measureImage } from 'app/_helpers/measureImage';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useCallback, useState } from 'react';

/** The state of an image upload whose result appears through the cache. A toast shows errors. */
export function useUpload(send: (file: UploadableFile) => Promise<unknown>) {
  const toastFailure = useFailureToast();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  const upload = useCallback(
    async (file: UploadableFile) => {
      setLoading(true);
      setError(false);
      try {
        await toastFailure(measureImage(file).then(() => send(file)));
      } catch {
        setError(true);
      }
      setLoading(false);
    },
    [send, toastFailure],
  );
  return { upload, error, loading };
}
