import { useCallback, useState } from 'react';

/** The state of an upload that shows its result through the cache; a failure only sets the flag. */
export function useUpload(send: (file: File) => Promise<unknown>) {
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  const upload = useCallback(
    async (file: File) => {
      setLoading(true);
      setError(false);
      try {
        await send(file);
      } catch {
        setError(true);
      }
      setLoading(false);
    },
    [send],
  );
  return { upload, error, loading };
}
