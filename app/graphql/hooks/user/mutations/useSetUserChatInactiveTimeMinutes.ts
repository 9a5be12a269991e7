/*
 * Saves the delay before a member is notified of chat messages. The callback combines the bound
 * member id with the minutes it is given, and the reply brings back the stored value with the
 * record's id for the cache.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  SetUserChatInactiveTimeMinutesMutation,
  SetUserChatInactiveTimeMinutesMutationVariables,
} from '__generated__/operations';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { useCallback } from 'react';

export const SET_USER_CHAT_INACTIVE_TIME_MINUTES: TypedDocumentNode<
  SetUserChatInactiveTimeMinutesMutation,
  SetUserChatInactiveTimeMinutesMutationVariables
> = gql`
  mutation SetUserChatInactiveTimeMinutes($input: UserChatInactiveTimeMinutesInput!) {
    setUserChatInactiveTimeMinutes(input: $input) {
      id
      chatInactiveTimeMinutes
    }
  }
`;

/** After how many inactive minutes a member is notified of chat messages; 0 means at once. */
export function useSetUserChatInactiveTimeMinutes({ userId }: { userId: number }) {
  // useSetUserNotificationSetting uses the same queue text, "notifications of 7" for member 7, so
  // both kinds of notification change share one queue.
  const [mutate, { loading, error }] = useMutation(SET_USER_CHAT_INACTIVE_TIME_MINUTES, {
    context: { ...IDEMPOTENT, queue: `notifications of ${userId}` },
  });
  // The number is sent as it is; 0 is a real value here and must not be replaced by a default.
  const setUserChatInactiveTimeMinutes = useCallback(
    (minutes: number) => mutate({ variables: { input: { userId, minutes } } }),
    [mutate, userId],
  );
  return { setUserChatInactiveTimeMinutes, loading, error };
}
