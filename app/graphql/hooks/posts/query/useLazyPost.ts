import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback, useState } from 'react';
import { GET_POST } from './getPost';
import { useListedPost } from './useListedPost';

/** Fetches a whole post on demand. Until it has loaded, returns what a list has cached of it. */
export function useLazyPost() {
  const [localPostId, setLocalPostId] = useState<number | null>(null);
  const [queryPost, { loading, error, data }] = useLazyQuery(GET_POST);
  const listed = useListedPost(localPostId);
  const getPost = useCallback(
    ({ postId }: { postId: number }) => {
      setLocalPostId(postId);
      return queryPost({ variables: { postId } });
    },
    [queryPost],
  );
  return { getPost, loading, error, data: loading || error ? listed : data?.getPost };
}
