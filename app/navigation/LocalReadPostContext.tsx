import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

interface LocalReadPosts {
  addReadPostId: (id: number | string) => void;
  isPostRead: (id: number | string) => boolean;
}

const LocalReadPostContext = createContext<LocalReadPosts>({
  addReadPostId: () => undefined,
  isPostRead: () => false,
});

/** The posts opened since the app started: lists show them as read before the server says so. */
export const useLocalReadPostContext = () => useContext(LocalReadPostContext);

export function LocalReadPostContextProvider({ children }: { children: ReactNode }) {
  const [ids, setIds] = useState<ReadonlySet<string>>(new Set());
  const addReadPostId = useCallback(
    (id: number | string) =>
      setIds((known) => (known.has(String(id)) ? known : new Set([...known, String(id)]))),
    [],
  );
  const value = useMemo(
    () => ({ addReadPostId, isPostRead: (id: number | string) => ids.has(String(id)) }),
    [ids, addReadPostId],
  );
  return <LocalReadPostContext value={value}>{children}</LocalReadPostContext>;
}
