/*
 * Tells the home feed that its list is out of date, by a flag instead of the post itself.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  PostPublishedInHomefeedSubscription,
  PostPublishedInHomefeedSubscriptionVariables,
} from '__generated__/operations';
import { useUpdateRefetchState } from './useUpdateRefetchState';

export const POST_PUBLISHED_IN_HOMEFEED: TypedDocumentNode<
  PostPublishedInHomefeedSubscription,
  PostPublishedInHomefeedSubscriptionVariables
> = gql`
  subscription PostPublishedInHomefeed {
    postPublishedInHomefeed
  }
`;

/** Whether a post in the home feed has just been published or changed. */
export function usePostPublishedInHomefeedSubscription() {
  const { data } = useSubscription(POST_PUBLISHED_IN_HOMEFEED, { fetchPolicy: 'no-cache' });
  // With events at 0 and 1500 ms, the flag stays true until 3500 ms, drops, and rises once more
  // for the second event.
  const { shouldRefetch } = useUpdateRefetchState({ data, key: 'postPublishedInHomefeed' });
  return { homefeedHasNewPost: shouldRefetch };
}
