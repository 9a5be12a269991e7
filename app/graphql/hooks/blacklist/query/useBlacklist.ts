/*
 * Reads the list that `useAddToBlacklist` extends in the cache. A field added to this query must
 * be added to that mutation too, or the appended entry would lack it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetBlacklistQuery, GetBlacklistQueryVariables } from '__generated__/operations';

export const GET_BLACKLIST: TypedDocumentNode<GetBlacklistQuery, GetBlacklistQueryVariables> = gql`
  query GetBlacklist {
    getBlacklist {
      id
      text
      type
      deleted
    }
  }
`;

/**
 * One constant array, so `data` keeps its identity across renders while loading.
 */
const NOTHING: GetBlacklistQuery['getBlacklist'] = [];

/** The email addresses and domains whose mail is blocked, including removed entries. */
export function useBlacklist() {
  const { loading, error, data } = useQuery(GET_BLACKLIST);
  return { loading, error, data: data?.getBlacklist ?? NOTHING };
}
