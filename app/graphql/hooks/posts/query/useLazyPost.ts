import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback, useState } from 'react';
import { GET_POST } from './getPost';
import { useListedPost } from './useListedPost';

/** One post in full, when it is asked for. Until it is here, what a list showed of it stands in. */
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
