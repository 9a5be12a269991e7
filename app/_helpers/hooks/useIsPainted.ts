import { afterPaint } from 'app/_helpers/afterPaint';
import { useEffect, useState } from 'react';

/** False until the component has painted once. Use it to defer what isn't visible at first. */
export function useIsPainted() {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterPaint(() => setPainted(true)), []);
  return isPainted;
}
