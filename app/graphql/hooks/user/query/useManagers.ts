/*
 * Loads the accounts for the account menu and returns a list even before the reply arrives.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetManagersQuery, GetManagersQueryVariables } from '__generated__/operations';

export const GET_MANAGERS: TypedDocumentNode<GetManagersQuery, GetManagersQueryVariables> = gql`
  query GetManagers {
    getManagers {
      id
      avatarSrc
      displayName
    }
  }
`;

/**
 * One shared array keeps its identity between renders; a new one each time would rerun effects
 * that depend on it.
 */
const NOBODY: GetManagersQuery['getManagers'] = [];

/** The accounts that the account menu offers to switch to. */
export function useManagers() {
  const { data, loading, error } = useQuery(GET_MANAGERS);
  return { data: data?.getManagers ?? NOBODY, loading, error };
}
