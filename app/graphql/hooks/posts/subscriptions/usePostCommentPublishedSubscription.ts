/*
 * Listens for comments on one post and merges each into the cached thread, from which the screen
 * gets its list. It also counts the events, in order to drop the cache's memoized results from
 * time to time.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  PostCommentPublishedSubscription,
  PostCommentPublishedSubscriptionVariables,
} from '__generated__/operations';
import type { OrderedCache } from 'app/graphql/client/orderedCache';
import { COMMENT_DETAILS_FIELDS } from 'app/graphql/hooks/posts/fragments/commentDetailsFields';
import { updateThread } from 'app/graphql/hooks/posts/updateThread';
import { useRef } from 'react';

export const POST_COMMENT_PUBLISHED: TypedDocumentNode<
  PostCommentPublishedSubscription,
  PostCommentPublishedSubscriptionVariables
> = gql`
  ${COMMENT_DETAILS_FIELDS}
  subscription PostCommentPublished($postId: Int!) {
    postCommentPublished(postId: $postId) {
      ...commentDetailsFields
    }
  }
`;

const COMMENTS_REMEMBERED = 20;

/** Adds other members' comments to the open thread. */
export function usePostCommentPublishedSubscription({ postId }: { postId: number }) {
  // A ref keeps the count between renders without causing one.
  const received = useRef(0);
  const { data, loading, error } = useSubscription(POST_COMMENT_PUBLISHED, {
    variables: { postId },
    // Relies on the default fetch policy: Apollo has written the comment to the cache before this
    // runs, and `updateThread` reads its time from that record.
    onData: ({ client, data: event }) => {
      const comment = event.data?.postCommentPublished;
      if (comment) updateThread(client.cache, comment);
      received.current += 1;
      // Apollo caches each earlier version of the thread, which takes half a megabyte for a long one.
      if (received.current % COMMENTS_REMEMBERED === 0) (client.cache as OrderedCache).clearMemoizedResults();
    },
  });
  return { data, loading, error };
}
