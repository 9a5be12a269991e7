import { type ReactNode, useSyncExternalStore } from 'react';

let additions: ReactNode = null;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Puts what came with a screen into the frame, where it outlives the screen. */
export function addToFrame(part: ReactNode) {
  additions = part;
  for (const listener of [...listeners]) listener();
}

export const FrameAdditions = () => useSyncExternalStore(subscribe, () => additions);
