import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useCallback, useState } from 'react';

/** The state of an upload that shows its result through the cache; a toast tells of a failure. */
export function useUpload(send: (file: UploadableFile) => Promise<unknown>) {
  const toastFailure = useFailureToast();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  const upload = useCallback(
    async (file: UploadableFile) => {
      setLoading(true);
      setError(false);
      try {
        await toastFailure(send(file));
      } catch {
        setError(true);
      }
      setLoading(false);
    },
    [send, toastFailure],
  );
  return { upload, error, loading };
}
