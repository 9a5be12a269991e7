import type { ReactNode } from 'react';

/** Shows figures once they are known. Their place is kept until then, so that nothing below them moves. */
export const KeptPlace = ({ isKnown, children }: { isKnown: boolean; children: ReactNode }) => (
  <div style={{ visibility: isKnown ? 'visible' : 'hidden' }}>{children}</div>
);
