/*
 * Mutation hook whose result is a plain value without an `id`. No cached member changes, so
 * callers have to read the outcome from the result.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  LogUserOutOfAllDevicesMutation,
  LogUserOutOfAllDevicesMutationVariables,
} from '__generated__/operations';
import { useCallback } from 'react';

export const LOG_USER_OUT_OF_ALL_DEVICES: TypedDocumentNode<
  LogUserOutOfAllDevicesMutation,
  LogUserOutOfAllDevicesMutationVariables
> = gql`
  mutation LogUserOutOfAllDevices($userId: Int!) {
    logUserOutOfAllDevices(userId: $userId)
  }
`;

/** Ends all sessions of a member. Returns true if it worked. */
export function useLogUserOutOfAllDevices({ userId }: { userId: number }) {
  const [mutate, { loading, error }] = useMutation(LOG_USER_OUT_OF_ALL_DEVICES);
  // Takes no arguments, so it can serve as an event handler without the event reaching `mutate` as
  // options.
  const logUserOutOfAllDevices = useCallback(() => mutate({ variables: { userId } }), [mutate, userId]);
  return { logUserOutOfAllDevices, loading, error };
}
