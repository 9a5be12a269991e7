import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';
import { adoptOrphanedDrafts } from './storedDrafts';

/** Takes over the unsaved drafts of closed tabs, then calls `resume`. */
export function useAdoptOrphanedDrafts(owner: string | null, resume: () => void) {
  const latest = useLatest(resume);
  useEffect(() => {
    if (!owner) return;
    const adoptAll = async () => {
      if (document.hidden) return;
      await adoptOrphanedDrafts();
      latest.current();
    };
    void adoptAll();
    // Another tab may have been closed in the meantime.
    document.addEventListener('visibilitychange', adoptAll);
    return () => document.removeEventListener('visibilitychange', adoptAll);
  }, [owner, latest]);
}
