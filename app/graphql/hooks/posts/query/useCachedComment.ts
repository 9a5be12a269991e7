import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { GET_POST_COMMENTS } from './getPostComments';

/** Reads a comment, or a reply, as the server last confirmed it; undefined while its thread hasn't been loaded. */
export function useCachedComment({ id, postId }: { id: number; postId: number }) {
  const client = useApolloClient();
  return useCallback(() => {
    const thread = client.readQuery({ query: GET_POST_COMMENTS, variables: { postId } });
    return thread?.getPostComments.find((comment) => comment.id === id);
  }, [client, id, postId]);
}
