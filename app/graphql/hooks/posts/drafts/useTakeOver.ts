import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';
import { takeOver } from './keptDrafts';

/** Takes over the unsaved drafts of closed tabs, then calls `resume`. */
export function useTakeOver(owner: string | null, resume: () => void) {
  const latest = useLatest(resume);
  useEffect(() => {
    if (!owner) return;
    const takeAll = async () => {
      if (document.hidden) return;
      await takeOver();
      latest.current();
    };
    void takeAll();
    // Another tab may have been closed in the meantime.
    document.addEventListener('visibilitychange', takeAll);
    return () => document.removeEventListener('visibilitychange', takeAll);
  }, [owner, latest]);
}
