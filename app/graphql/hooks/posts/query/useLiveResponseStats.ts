import { useApolloClient, useSubscription } from '@apollo/client/react';
import { useReconnection } from 'app/graphql/client/reconnection';
import { refetchResponseStats } from 'app/graphql/hooks/posts/mutations/refetchResponseStats';
import { POST_PUBLISHED } from 'app/graphql/hooks/posts/subscriptions/usePostPublishedSubscription';
import { useCallback, useEffect } from 'react';

/** Keeps the counts and lists of a post's responses up to date. */
export function useLiveResponseStats({ postId }: { postId: number }) {
  const client = useApolloClient();
  const refresh = useCallback(() => void refetchResponseStats(client, postId), [client, postId]);
  // The cache may have those of an earlier visit.
  useEffect(refresh, [refresh]);
  useReconnection(refresh);
  // Refetches on every event, since a response may not change the post itself.
  useSubscription(POST_PUBLISHED, { variables: { postId }, ignoreResults: true, onData: refresh });
}
