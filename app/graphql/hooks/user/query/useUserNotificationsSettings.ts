/*
 * Queries one user's notification settings and hands a component the settings object itself
 * instead of the whole response. The field list is put into the query as plain text, so a field
 * added to it is requested by each document built from that text.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type {
  GetUserNotificationSettingsQuery,
  GetUserNotificationSettingsQueryVariables,
} from '__generated__/operations';

export const NOTIFICATION_SETTINGS_FIELDS = `
  id
  globalEmail
  globalPush
  detailSettings {
    name
    email
    push
  }
  chatInactiveTimeMinutes
`;

export const GET_USER_NOTIFICATIONS_SETTING: TypedDocumentNode<
  GetUserNotificationSettingsQuery,
  GetUserNotificationSettingsQueryVariables
> = gql`
  query GetUserNotificationSettings($userId: Int!) {
    getUserNotificationSettings(userId: $userId) {
      ${NOTIFICATION_SETTINGS_FIELDS}
    }
  }
`;

/** A member's notification settings: the cached ones first, then refetched. */
export function useUserNotificationsSettings({ userId }: { userId: number }) {
  const { loading, error, data } = useQuery(GET_USER_NOTIFICATIONS_SETTING, {
    variables: { userId },
    fetchPolicy: 'cache-and-network',
  });
  // Undefined until the cache or the server has delivered a first result.
  return { loading, error, data: data?.getUserNotificationSettings };
}
