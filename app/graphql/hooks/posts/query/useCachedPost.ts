import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { GET_POST } from './getPost';

/**
 * Reads the post from the cache, including optimistic updates, as the base for the next one. Undefined if it hasn't
 * loaded completely.
 */
export function useCachedPost(postId: number) {
  const client = useApolloClient();
  return useCallback(
    () => client.cache.readQuery({ query: GET_POST, variables: { postId }, optimistic: true })?.getPost,
    [client, postId],
  );
}
