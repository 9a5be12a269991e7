import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { GET_POST } from './getPost';

/** Reads the post as the server last confirmed it; undefined while it hasn't been loaded in full. */
export function useCachedPost(postId: number) {
  const client = useApolloClient();
  return useCallback(
    () => client.readQuery({ query: GET_POST, variables: { postId } })?.getPost,
    [client, postId],
  );
}
