import { usePostListRefetchContext } from 'app/graphql/hooks/posts/PostListRefetchContext';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { useCallback } from 'react';

/** Refetches the list beside the post, and the lists with the given names when they are next shown. */
export function useRefreshLists() {
  const { setShouldRefetchList } = useSplitPaneContext();
  const setShouldRefetchPostList = usePostListRefetchContext()?.setShouldRefetchPostList;
  return useCallback(
    (...names: string[]) => {
      setShouldRefetchList(true);
      setShouldRefetchPostList?.(names.map((key) => ({ key, shouldRefetch: true })));
    },
    [setShouldRefetchList, setShouldRefetchPostList],
  );
}
