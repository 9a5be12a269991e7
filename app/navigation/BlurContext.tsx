/*
 * Shares one flag between the page and the right drawer, so that either can read or change it.
 * Outside the provider the flag reads false and the setter does nothing, so `useBlurContext` needs
 * no null check.
 */
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

interface Blur {
  /** The right drawer fades while the pointer is over the page beneath it. */
  isRightDrawerBlurred: boolean;
  setIsRightDrawerBlurred: (isBlurred: boolean) => void;
}

const BlurContext = createContext<Blur>({
  isRightDrawerBlurred: false,
  setIsRightDrawerBlurred: () => undefined,
});

export const useBlurContext = () => useContext(BlurContext);

export function BlurContextProvider({ children }: { children: ReactNode }) {
  const [isRightDrawerBlurred, setIsRightDrawerBlurred] = useState(false);
  const value = useMemo(() => ({ isRightDrawerBlurred, setIsRightDrawerBlurred }), [isRightDrawerBlurred]);
  return <BlurContext value={value}>{children}</BlurContext>;
}
