import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { GET_POST } from './getPost';

/** Reads the post as the member sees it, which the next change builds on; undefined while it hasn't been loaded in full. */
export function useCachedPost(postId: number) {
  const client = useApolloClient();
  return useCallback(
    () => client.cache.readQuery({ query: GET_POST, variables: { postId }, optimistic: true })?.getPost,
    [client, postId],
  );
}
