import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

const PULSE = 100;

interface RequiredFields {
  /** Highlights the files that the member has to view first. */
  notifyRequiredFields: () => void;
  /** True for a moment after `notifyRequiredFields`. */
  shouldBeNotified: boolean;
}

const RequiredFieldsContext = createContext<RequiredFields | null>(null);

/** Null outside a post's page. */
export const useRequiredFieldsContext = () => useContext(RequiredFieldsContext);

export function RequiredFieldsContextProvider({ children }: { children: ReactNode }) {
  const [shouldBeNotified, setShouldBeNotified] = useState(false);
  const notifyRequiredFields = useCallback(() => {
    setShouldBeNotified(true);
    window.setTimeout(() => setShouldBeNotified(false), PULSE);
  }, []);
  const value = useMemo(
    () => ({ notifyRequiredFields, shouldBeNotified }),
    [notifyRequiredFields, shouldBeNotified],
  );
  return <RequiredFieldsContext value={value}>{children}</RequiredFieldsContext>;
}
