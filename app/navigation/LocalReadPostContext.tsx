import { useApolloClient } from '@apollo/client/react';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

interface LocalReadPosts {
  addReadPostId: (id: number | string) => void;
  isPostRead: (id: number | string) => boolean;
}

const LocalReadPostContext = createContext<LocalReadPosts>({
  addReadPostId: () => undefined,
  isPostRead: () => false,
});

/** Posts opened since the app started. Lists show them as read before the server confirms it. */
export const useLocalReadPostContext = () => useContext(LocalReadPostContext);

export function LocalReadPostContextProvider({ children }: { children: ReactNode }) {
  const { cache } = useApolloClient();
  const [ids, setIds] = useState<ReadonlySet<string>>(new Set());
  const addReadPostId = useCallback(
    (id: number | string) => {
      setIds((known) => new Set(known).add(String(id)));
      // Marks the post's notification as read in the cache. The server reports whatever happens to the post after that.
      changeInOrder(cache, (latest) => {
        latest.modify({
          id: latest.identify({ __typename: 'Notification', id }),
          fields: { read: () => true },
        });
      });
    },
    [cache],
  );
  const value = useMemo(
    () => ({ isPostRead: (id: number | string) => ids.has(String(id)), addReadPostId }),
    [ids, addReadPostId],
  );
  return <LocalReadPostContext value={value}>{children}</LocalReadPostContext>;
}
