import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type {
  GetUserNotificationSettingsQuery,
  GetUserNotificationSettingsQueryVariables,
} from '__generated__/operations';
import { NOTIFICATION_SETTINGS_FIELDS } from 'app/graphql/hooks/user/fragments/notificationSettingsFields';

export const GET_USER_NOTIFICATIONS_SETTING: TypedDocumentNode<
  GetUserNotificationSettingsQuery,
  GetUserNotificationSettingsQueryVariables
> = gql`
  ${NOTIFICATION_SETTINGS_FIELDS}
  query GetUserNotificationSettings($userId: Int!) {
    getUserNotificationSettings(userId: $userId) {
      ...notificationSettingsFields
    }
  }
`;

/** What a member is notified of, and how. */
export function useUserNotificationsSettings({ userId }: { userId: number }) {
  const { loading, error, data } = useQuery(GET_USER_NOTIFICATIONS_SETTING, { variables: { userId } });
  return { loading, error, data: data?.getUserNotificationSettings };
}
