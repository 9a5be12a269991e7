import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

interface LocalReadPosts {
  addReadPostId: (id: number | string) => void;
  /** Whether it was opened at all, or after a time in Unix seconds. */
  isPostRead: (id: number | string, since?: number) => boolean;
}

const LocalReadPostContext = createContext<LocalReadPosts>({
  addReadPostId: () => undefined,
  isPostRead: () => false,
});

/** The posts opened since the app started: lists show them as read before the server says so. */
export const useLocalReadPostContext = () => useContext(LocalReadPostContext);

export function LocalReadPostContextProvider({ children }: { children: ReactNode }) {
  const [times, setTimes] = useState<ReadonlyMap<string, number>>(new Map());
  const addReadPostId = useCallback(
    (id: number | string) => setTimes((known) => new Map(known).set(String(id), Date.now() / 1000)),
    [],
  );
  const value = useMemo(
    () => ({
      addReadPostId,
      isPostRead: (id: number | string, since = 0) => (times.get(String(id)) ?? -1) >= since,
    }),
    [times, addReadPostId],
  );
  return <LocalReadPostContext value={value}>{children}</LocalReadPostContext>;
}
