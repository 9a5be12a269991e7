import { afterPaint } from 'app/_helpers/afterPaint';
import { useEffect, useState } from 'react';

/** False until the first picture with the component is on screen: what isn't seen in it can wait until then. */
export function useIsPainted() {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterPaint(() => setPainted(true)), []);
  return isPainted;
}
