import { Loader } from 'app/_components/elements/NewLoader';
import { type ReactNode, Suspense, useLayoutEffect, useRef, useState } from 'react';

interface VisitProps {
  /** A new id starts a new visit. Undefined while something is still loading. */
  id: string | undefined;
  setUp: () => void;
  children: ReactNode;
}

/**
 * Runs a screen's setup once per visit, before the screen renders, since it would otherwise start with the previous
 * visit's state in the store. Later renders keep unsaved work.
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
