import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';
import { messageMap } from './messageMap';
import { readAction } from './senders';
import type { ZFrameAction } from './ZFrameAction';

// Each action has fields of its own, which its listener reads.
type Listener<Data> = (message: { e: MessageEvent<Data> }) => void;

/**
 * Hears what embedded pages ask of the app: one action, or, called once without any, all those that need nothing of
 * the page on screen. `senders.ts` says who may ask for what.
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
