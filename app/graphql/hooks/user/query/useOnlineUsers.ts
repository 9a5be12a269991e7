/*
 * Fetches the ids of the members who are online and returns them with a refetch function.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { GetOnlineUsersQuery, GetOnlineUsersQueryVariables } from '__generated__/operations';

export const GET_ONLINE_USERS: TypedDocumentNode<GetOnlineUsersQuery, GetOnlineUsersQueryVariables> = gql`
  query getOnlineUsers {
    getOnlineUsers {
      id
    }
  }
`;

/**
 * Stands in until data arrives. Being one constant, it does not look like a change on each render.
 */
const NOBODY: GetOnlineUsersQuery['getOnlineUsers'] = [];

/** Who was online when the app started. `OnlinePresenceContextProvider` keeps it up to date. */
export function useOnlineUsers() {
  const { loading, error, data, refetch } = useQuery(GET_ONLINE_USERS);
  return { loading, error, data: data?.getOnlineUsers ?? NOBODY, refetch };
}
