import { type TouchEvent, type TouchList, useRef } from 'react';

const MIN_DISTANCE = 10;

function placeOf(touches: TouchList) {
  const touch = touches[0];
  return touch && { x: touch.clientX, y: touch.clientY };
}

/** Handlers for an element that can be swiped up to dismiss it, with a finger only. */
export function useSwipeUp(onSwipe: () => void) {
  const start = useRef<{ x: number; y: number }>(undefined);
  return {
    onTouchStart: ({ touches }: TouchEvent) => {
      start.current = placeOf(touches);
    },
    onTouchEnd: ({ changedTouches }: TouchEvent) => {
      const end = placeOf(changedTouches);
      if (!start.current || !end) return;
      const up = start.current.y - end.y;
      const aside = Math.abs(start.current.x - end.x);
      if (up >= MIN_DISTANCE && up > aside) onSwipe();
    },
  };
}
