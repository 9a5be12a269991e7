/*
 * Loads all unread counts in one query, whose field has no subfields, and hands them on as the map
 * that `readCounts` makes of it.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type {
  GetAllMyUnreadNotificationsQuery,
  GetAllMyUnreadNotificationsQueryVariables,
} from '__generated__/operations';
import { readCounts } from 'app/graphql/hooks/notifications/helpers/unreadCounts';
import { useMemo } from 'react';

export const GET_ALL_MY_UNREAD_NOTIFICATIONS: TypedDocumentNode<
  GetAllMyUnreadNotificationsQuery,
  GetAllMyUnreadNotificationsQueryVariables
> = gql`
  query GetAllMyUnreadNotifications {
    getAllMyUnreadNotifications
  }
`;

/** The member's unread counts, never from the cache. */
export function useAllMyUnreadNotifications() {
  const { loading, error, data, refetch } = useQuery(GET_ALL_MY_UNREAD_NOTIFICATIONS, {
    fetchPolicy: 'network-only',
  });
  // Memoised, because the provider runs an effect for each new map. Without data, while loading or
  // after an error, the map is empty rather than undefined.
  const counts = useMemo(() => readCounts(data?.getAllMyUnreadNotifications), [data]);
  return { loading, error, data: counts, refetch };
}
