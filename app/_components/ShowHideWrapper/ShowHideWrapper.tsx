import type { ReactNode } from 'react';

interface ShowHideWrapperProps {
  /** The name under which administrators hide or restyle the element. */
  id: string;
  variant?: 'inner' | 'outer';
  onReady?: () => void;
  children: ReactNode;
}

/** Stands around every element that administrators may hide or restyle; no settings are kept for them yet. */
export function ShowHideWrapper({ children }: ShowHideWrapperProps) {
  return <div className="show-hide-wrapper">{children}</div>;
}
