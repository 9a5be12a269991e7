import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

interface Visibility {
  /** Whether the controls above the list are in view. */
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

const VisibilityContext = createContext<Visibility | null>(null);

/** Null on pages without floating buttons. */
export const useVisibilityContext = () => useContext(VisibilityContext);

/** Lets a list's header tell the page's floating buttons when to appear. */
export function ScrollAdjustableTabHeaderVisibilityContextProvider({ children }: { children: ReactNode }) {
  const [visible, setVisible] = useState(false);
  const value = useMemo(() => ({ visible, setVisible }), [visible]);
  return <VisibilityContext value={value}>{children}</VisibilityContext>;
}
