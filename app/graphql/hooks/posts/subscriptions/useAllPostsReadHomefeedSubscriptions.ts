/*
 * Turns the event that the home feed was read into a short-lived flag. The event carries no posts,
 * so a screen that sees the flag has to refetch its list.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  AllPostsReadHomefeedSubscription,
  AllPostsReadHomefeedSubscriptionVariables,
} from '__generated__/operations';
import { useUpdateRefetchState } from './useUpdateRefetchState';

export const ALL_POSTS_READ_HOMEFEED_SUBSCRIPTION: TypedDocumentNode<
  AllPostsReadHomefeedSubscription,
  AllPostsReadHomefeedSubscriptionVariables
> = gql`
  subscription AllPostsReadHomefeed {
    allPostsReadHomefeed
  }
`;

/** Whether the member has just marked the home feed as read, on this or another device. */
export function useAllPostsReadHomefeedSubscriptions() {
  const { data, loading, error } = useSubscription(ALL_POSTS_READ_HOMEFEED_SUBSCRIPTION, {
    fetchPolicy: 'no-cache',
  });
  // The key names the subscription's field, and a falsy value there is ignored.
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'allPostsReadHomefeed' });
  return { allPostsReadHomefeedRefetch: shouldRefetch, loading, error };
}
