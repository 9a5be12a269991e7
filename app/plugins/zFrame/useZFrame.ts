import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';
import { messageMap } from './messageMap';
import { readAction } from './senders';
import type { ZFrameAction } from './ZFrameAction';

// The data of a message depends on its action.
type Listener<Data> = (message: { e: MessageEvent<Data> }) => void;

/**
 * Handles messages of embedded pages: either one action, or, without arguments, all actions that don't depend on the
 * current page. `senders.ts` defines which page may request what.
 */
export function useZFrame<Data = unknown>(action?: ZFrameAction, callback?: Listener<Data>) {
  const latest = useLatest(callback);
  useEffect(() => {
    const handleMessage = (e: MessageEvent<Data>) => {
      const asked = readAction(e);
      if (asked && !action) messageMap[asked]?.(e);
      else if (asked && asked === action) latest.current?.({ e });
    };
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, [action, latest]);
}
