import { useLayoutEffect, useRef } from 'react';

/** Holds the value of the latest render, for timers and listeners that outlive the render that made them. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  }, [value]);
  return latest;
}
