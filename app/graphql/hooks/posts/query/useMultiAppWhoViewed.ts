import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetMultiAppWhoViewedQuery, GetMultiAppWhoViewedQueryVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const MULTI_APP_WHO_VIEWED: TypedDocumentNode<
  GetMultiAppWhoViewedQuery,
  GetMultiAppWhoViewedQueryVariables
> = gql`
  query GetMultiAppWhoViewed($input: MultiAppWhoViewedInput!) {
    getMultiAppWhoViewed(input: $input)
  }
`;

/** Requests an email with a report of who viewed a post. */
export function useMultiAppWhoViewed() {
  // Never from the cache, since a second request has to send another email.
  const [sendReport, { data, loading, error }] = useLazyQuery(MULTI_APP_WHO_VIEWED, {
    fetchPolicy: 'network-only',
  });
  const getMultiAppWhoViewed = useCallback(
    async ({ postId, email }: { postId: number | string; email: string }) => {
      const response = await sendReport({ variables: { input: { postId: toInteger(postId), email } } });
      return response.getMultiAppWhoViewed;
    },
    [sendReport],
  );
  return { data, loading, error, getMultiAppWhoViewed };
}
