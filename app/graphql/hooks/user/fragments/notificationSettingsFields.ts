/*
 * GraphQL fragment for a member's notification settings, with global switches and entries in
 * `detailSettings`.
 */
import { gql } from '@apollo/client';

export const NOTIFICATION_SETTINGS_FIELDS = gql`
  fragment notificationSettingsFields on UserNotificationSettings {
    id
    globalEmail
    globalPush
    detailSettings {
      name
      email
      push
    }
    chatInactiveTimeMinutes
  }
`;
