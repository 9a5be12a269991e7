import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

interface Visibility {
  /** Whether the controls at the top of the list are on screen. */
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

const VisibilityContext = createContext<Visibility | null>(null);

/** Null where no page asks for it. */
export const useVisibilityContext = () => useContext(VisibilityContext);

/** Lets a list's header tell the floating buttons of the page when they have to stand in for it. */
export function ScrollAdjustableTabHeaderVisibilityContextProvider({ children }: { children: ReactNode }) {
  const [visible, setVisible] = useState(false);
  const value = useMemo(() => ({ visible, setVisible }), [visible]);
  return <VisibilityContext value={value}>{children}</VisibilityContext>;
}
