/*
 * Switches one channel of one notification setting. The callback reads the cached settings, builds
 * a copy with the new switch position, and passes that copy as the optimistic response of the
 * mutation. The server's reply then replaces it, or Apollo rolls it back when the request fails.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useApolloClient, useMutation } from '@apollo/client/react';
import type { NotificationChannel, NotificationSettingName } from '__generated__/globalTypes';
import type {
  SetUserNotificationSettingMutation,
  SetUserNotificationSettingMutationVariables,
} from '__generated__/operations';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import {
  GET_USER_NOTIFICATIONS_SETTING,
  NOTIFICATION_SETTINGS_FIELDS,
} from 'app/graphql/hooks/user/query/useUserNotificationsSettings';
import { useCallback } from 'react';

export const SET_USER_NOTIFICATION_SETTING: TypedDocumentNode<
  SetUserNotificationSettingMutation,
  SetUserNotificationSettingMutationVariables
> = gql`
  mutation SetUserNotificationSetting($input: UserNotificationSettingInput!) {
    setUserNotificationSetting(input: $input) {
      ${NOTIFICATION_SETTINGS_FIELDS}
    }
  }
`;

interface Options {
  userId: number;
  /** "global" switches a whole channel. It has no optimistic update, and its screen shows errors itself. */
  settingName: NotificationSettingName;
}

interface Change {
  /**
   * Also used as a key of the cached setting, so its values have to match the field names there.
   */
  settingType: NotificationChannel;
  on: boolean;
}

/** Switches one type of notification on or off, with an optimistic update. A toast shows errors. */
export function useSetUserNotificationSetting({ userId, settingName }: Options) {
  const { cache } = useApolloClient();
  const [mutate, { loading, error }] = useMutation(SET_USER_NOTIFICATION_SETTING, {
    context: { ...IDEMPOTENT, queue: `notifications of ${userId}` },
  });
  const toastFailure = useFailureToast();
  const setUserNotificationSetting = useCallback(
    ({ settingType, on }: Change) => {
      // Includes optimistic data that is still pending. If two switches are flipped quickly, the
      // second copy thus contains the first change instead of undoing it on screen.
      const settings = cache.readQuery({
        query: GET_USER_NOTIFICATIONS_SETTING,
        variables: { userId },
        optimistic: true,
      })?.getUserNotificationSettings;
      // Replaces the matching entry and leaves the others as they are: switching a channel off
      // changes that one field to false.
      const detailSettings = settings?.detailSettings.map((setting) =>
        setting.name === settingName ? { ...setting, [settingType]: on } : setting,
      );
      // When nothing is cached, settings is undefined and so is the optimistic response; the
      // screen then changes once the server replies.
      const result = mutate({
        variables: { input: { userId, settingName, settingType, on } },
        optimisticResponse: settings &&
          detailSettings && { setUserNotificationSetting: { ...settings, detailSettings } },
      });
      // The callback returns nothing, so failures reach the user through the toast or the hook's
      // error.
      if (settingName !== 'global') void toastFailure(result);
    },
    [cache, mutate, settingName, toastFailure, userId],
  );
  return { setUserNotificationSetting, loading, error };
}
