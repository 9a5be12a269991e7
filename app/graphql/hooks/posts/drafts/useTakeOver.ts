import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';
import { takeOver } from './keptDrafts';

/** Takes over what pages have left behind that are gone, and then calls `resume` to go on with it. */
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
    // Another tab may have been closed meanwhile.
    document.addEventListener('visibilitychange', takeAll);
    return () => document.removeEventListener('visibilitychange', takeAll);
  }, [owner, latest]);
}
