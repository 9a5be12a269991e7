/*
 * Removes a member from a group and shows the result at once. The remaining groups are computed
 * from the cached profile, and the server's list replaces them when it arrives. If the mutation
 * fails, Apollo drops the optimistic list.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useApolloClient, useMutation } from '@apollo/client/react';
import type {
  RemoveUserFromGroupMutation,
  RemoveUserFromGroupMutationVariables,
} from '__generated__/operations';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { USER_GROUPS_FIELDS } from 'app/graphql/hooks/user/fragments/userGroupsFields';
import { GET_MEMBER_PROFILE } from 'app/graphql/hooks/user/query/useMemberProfile';
import { useCallback } from 'react';

export const REMOVE_USER_FROM_GROUP: TypedDocumentNode<
  RemoveUserFromGroupMutation,
  RemoveUserFromGroupMutationVariables
> = gql`
  ${USER_GROUPS_FIELDS}
  mutation RemoveUserFromGroup($input: GroupInput!) {
    removeUserFromGroup(input: $input) {
      ...userGroupsFields
    }
  }
`;

/** Removes a member from a group, with an optimistic update. */
export function useRemoveUserFromGroup({ userId, groupId }: { userId: number; groupId: number }) {
  const { cache } = useApolloClient();
  const [mutate, { loading, error }] = useMutation(REMOVE_USER_FROM_GROUP, {
    variables: { input: { userId, groupId } },
  });
  const toastFailure = useFailureToast();
  const removeUserFromGroup = useCallback(() => {
    // Reads at the time of the call and includes pending optimistic changes. Otherwise, removing
    // groups 1 and 2 in quick succession would bring 1 back in the second optimistic list.
    const profile = cache.readQuery({
      query: GET_MEMBER_PROFILE,
      variables: { userId },
      optimistic: true,
    })?.getMemberProfile;
    // Stays undefined if no profile is cached, and the mutation then runs without an optimistic
    // response. An empty array is truthy, so removing the last group still updates at once.
    const groups = profile?.groups?.filter(({ id }) => id !== groupId);
    return toastFailure(
      mutate({
        optimisticResponse: groups && { removeUserFromGroup: { __typename: 'User', id: userId, groups } },
      }),
    );
  }, [cache, groupId, mutate, toastFailure, userId]);
  return { removeUserFromGroup, loading, error };
}
