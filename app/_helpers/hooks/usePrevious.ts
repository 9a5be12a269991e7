import { useEffect, useRef } from 'react';

/** The value of the render before; null at the first one. */
export function usePrevious<Value>(value: Value): Value | null {
  const previous = useRef<Value | null>(null);
  useEffect(() => {
    previous.current = value;
  }, [value]);
  return previous.current;
}
