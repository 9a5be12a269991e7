import { useApolloClient, useSubscription } from '@apollo/client/react';
import { useReconnection } from 'app/graphql/client/reconnection';
import { refetchResponseStats } from 'app/graphql/hooks/posts/mutations/refetchResponseStats';
import { POST_PUBLISHED } from 'app/graphql/hooks/posts/subscriptions/usePostPublishedSubscription';
import { useCallback, useEffect } from 'react';

/** Keeps every count and list of a post's answers on screen up to date while others answer. */
export function useLiveResponseStats({ postId }: { postId: number }) {
  const client = useApolloClient();
  const refresh = useCallback(() => void refetchResponseStats(client, postId), [client, postId]);
  // The cache may hold those of an earlier visit.
  useEffect(refresh, [refresh]);
  useReconnection(refresh);
  // Each event counts, though an answer may change nothing in the post itself.
  useSubscription(POST_PUBLISHED, { variables: { postId }, ignoreResults: true, onData: refresh });
}
