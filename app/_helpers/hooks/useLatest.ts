import { useLayoutEffect, useRef } from 'react';

/** A ref to the latest value, for timers and listeners that outlive the render in which they were created. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  }, [value]);
  return latest;
}
