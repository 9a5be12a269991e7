/*
 * Holds in React state whether a member is signed in, so that components which read it through
 * `useRootContext` render again when it changes. The stored session only supplies the first value;
 * later changes have to go through `setLoggedIn`.
 */
import { asWrapper } from 'app/_helpers/asWrapper';
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { isLoggedIn as isSessionStored } from '.';
import { announceSessionChange } from './sessionChange';

interface RootContextValue {
  isLoggedIn: boolean;
  /** Called after the session keys were stored or cleared. */
  setLoggedIn: (isLoggedIn: boolean) => void;
}

const RootContext = createContext<RootContextValue | undefined>(undefined);

export function useRootContext() {
  const value = useContext(RootContext);
  if (!value) throw new Error('useRootContext needs the RootContextProvider');
  return value;
}

export function RootContextProvider({ children }: { children: ReactNode }) {
  // Passes the function itself, so that React reads the stored session for the first render only.
  const [isLoggedIn, setFlag] = useState(isSessionStored);
  const value = useMemo(
    () => ({
      isLoggedIn,
      setLoggedIn: (next: boolean) => {
        announceSessionChange();
        setFlag(next);
      },
    }),
    [isLoggedIn],
  );
  return <RootContext value={value}>{children}</RootContext>;
}

export const withRootContextProvider = asWrapper(RootContextProvider);
