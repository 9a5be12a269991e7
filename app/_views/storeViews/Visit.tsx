import { Loader } from 'app/_components/elements/NewLoader';
import { type ReactNode, Suspense, useLayoutEffect, useRef, useState } from 'react';

interface VisitProps {
  /** Another one begins a new visit; none yet while something is missing. */
  id: string | undefined;
  setUp: () => void;
  children: ReactNode;
}

/**
 * Runs a screen's set-up once for each visit, before the screen is drawn: it would begin with what the last visit left
 * in the store. A mere redraw leaves the open work alone.
 */
export function Visit({ id, setUp, children }: VisitProps) {
  const begun = useRef<string>(undefined);
  const [prepared, setPrepared] = useState<string>();
  useLayoutEffect(() => {
    if (id === undefined || id === begun.current) return;
    begun.current = id;
    setUp();
    setPrepared(id);
  });
  return prepared === id && id !== undefined ? (
    <Suspense fallback={<Loader size={150} />}>{children}</Suspense>
  ) : null;
}
