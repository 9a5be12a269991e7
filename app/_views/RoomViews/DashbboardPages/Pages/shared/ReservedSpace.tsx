import type { ReactNode } from 'react';

/** Hides figures until they have loaded, but reserves their space, so that nothing below them moves. */
export const ReservedSpace = ({ isKnown, children }: { isKnown: boolean; children: ReactNode }) => (
  <div style={{ visibility: isKnown ? 'visible' : 'hidden' }}>{children}</div>
);
