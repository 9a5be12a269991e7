import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect } from 'react';
import { messageMap } from './messageMap';
import type { ZFrameAction } from './ZFrameAction';

// Each action has fields of its own, which its listener reads.
type Listener<Data> = (message: { e: MessageEvent<Data> }) => void;

/**
 * Hears what embedded pages ask of the app: one action, or, called once without any, all those that need nothing of
 * the page on screen. Only pages that the app embeds or has opened are heard.
 */
export function useZFrame<Data = unknown>(action?: ZFrameAction, callback?: Listener<Data>) {
  const latest = useLatest(callback);
  useEffect(() => {
    const handleMessage = (e: MessageEvent<Data>) => {
      const asked = (e.data as { action?: unknown } | null)?.action;
      if (typeof asked !== 'string' || !isOwnPage(e.source)) return;
      if (!action) messageMap[asked]?.(e);
      else if (asked === action) latest.current?.({ e });
    };
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, [action, latest]);
}

/** Whether a window is a frame of this page, however deep, or one that this page has opened. */
function isOwnPage(source: MessageEventSource | null) {
  if (!source || !('parent' in source) || source === window) return false;
  if (source.opener === window) return true;
  let frame: Window = source;
  while (frame.parent !== frame) {
    frame = frame.parent;
    if (frame === window) return true;
  }
  return false;
}
