import { useLayoutEffect, useState } from 'react';

/**
 * Runs a screen's set-up once for each visit, before the screen is drawn: it would begin with what the last visit left
 * in the store. Tells whether it has run.
 */
export function useSetUp(visit: string | undefined, setUp: () => void) {
  const [prepared, setPrepared] = useState<string>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a mere redraw must leave the open work alone
  useLayoutEffect(() => {
    if (visit === undefined) return;
    setUp();
    setPrepared(visit);
  }, [visit]);
  return visit !== undefined && prepared === visit;
}
