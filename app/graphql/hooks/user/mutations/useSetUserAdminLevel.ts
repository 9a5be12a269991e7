/*
 * Sends a new administrator level for one member. The reply selects the id with the level, so
 * Apollo's normalised cache can update the member's record without a refetch.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { AdminLevel } from '__generated__/globalTypes';
import type { SetUserAdminLevelMutation, SetUserAdminLevelMutationVariables } from '__generated__/operations';
import { IDEMPOTENT } from 'app/graphql/client/retryLink';
import { useCallback } from 'react';

export const SET_USER_ADMIN_LEVEL: TypedDocumentNode<
  SetUserAdminLevelMutation,
  SetUserAdminLevelMutationVariables
> = gql`
  mutation SetUserAdminLevel($input: SetUserAdminLevelInput!) {
    setUserAdminLevel(input: $input) {
      id
      adminLevel
    }
  }
`;

/** Changes a member's administrator rights. */
export function useSetUserAdminLevel({ userId }: { userId: number }) {
  // For member 7 the queue is "account of 7", the same text that useSetUserAsExternal and
  // useSetUserAsInternal build. Keep the three alike, or these changes no longer share a queue.
  const [mutate, { loading, error }] = useMutation(SET_USER_ADMIN_LEVEL, {
    context: { ...IDEMPOTENT, queue: `account of ${userId}` },
  });
  const setUserAminLevel = useCallback(
    ({ adminLevel }: { adminLevel: AdminLevel }) => mutate({ variables: { input: { userId, adminLevel } } }),
    [mutate, userId],
  );
  return { setUserAminLevel, loading, error };
}
