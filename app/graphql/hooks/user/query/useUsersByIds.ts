/*
 * Looks up users on demand: the hook sends nothing until `getUsers` is called with the ids joined
 * into one string. A caller can await that call or render the `data` that the hook returns.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { GetUsersInfoByIdsQuery, GetUsersInfoByIdsQueryVariables } from '__generated__/operations';
import { useLazyQuery } from 'app/graphql/polyfill';
import { useCallback } from 'react';

export const GET_USERS_BY_IDS: TypedDocumentNode<GetUsersInfoByIdsQuery, GetUsersInfoByIdsQueryVariables> =
  gql`
    query GetUsersInfoByIds($userIds: String!) {
      getUsersInfoByIds(userIds: $userIds) {
        id
        type
        label
        typeSpecificProps
      }
    }
  `;

/** Converts comma-separated ids to options of a picker. */
export function useUsersByIds() {
  const [query, { loading, error, data }] = useLazyQuery(GET_USERS_BY_IDS, { fetchPolicy: 'cache-first' });
  // Keeps its identity as long as `query` does, so an effect can list it as a dependency.
  const getUsers = useCallback(
    ({ userIds }: { userIds: string }) => query({ variables: { userIds } }),
    [query],
  );
  return { loading, error, data: data?.getUsersInfoByIds, getUsers };
}
