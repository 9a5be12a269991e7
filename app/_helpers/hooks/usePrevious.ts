import { useEffect, useRef } from 'react';

/** The value from the previous render; null in the first one. */
export function usePrevious<Value>(value: Value): Value | null {
  const previous = useRef<Value | null>(null);
  useEffect(() => {
    previous.current = value;
  }, [value]);
  return previous.current;
}
