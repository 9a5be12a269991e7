import { useApolloClient } from '@apollo/client/react';
import { useReconnection } from 'app/graphql/client/reconnection';
import { refetchResponseStats } from 'app/graphql/hooks/posts/mutations/refetchResponseStats';
import { usePostPublishedSubscription } from 'app/graphql/hooks/posts/subscriptions/usePostPublishedSubscription';
import { useEffect } from 'react';

/** Keeps the counts of a post's answers, and the list in their dialog, up to date while others answer. */
export function useLiveResponseStats({ postId }: { postId: number }) {
  const client = useApolloClient();
  const { data: news } = usePostPublishedSubscription({ postId });
  // The cache may hold those of an earlier visit.
  useEffect(() => void refetchResponseStats(client, postId), [client, postId]);
  useEffect(() => {
    if (news) void refetchResponseStats(client, postId);
  }, [client, news, postId]);
  useReconnection(() => void refetchResponseStats(client, postId));
}
