/*
 * Adds a member to a group and merges the groups that the server returns into the cached member.
 * There is no optimistic update, because only the group's id is known here and not its name or
 * colour.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { AddUserToGroupMutation, AddUserToGroupMutationVariables } from '__generated__/operations';
import { USER_GROUPS_FIELDS } from 'app/graphql/hooks/user/fragments/userGroupsFields';
import { useCallback } from 'react';

export const ADD_USER_TO_GROUP: TypedDocumentNode<AddUserToGroupMutation, AddUserToGroupMutationVariables> =
  gql`
  ${USER_GROUPS_FIELDS}
  mutation AddUserToGroup($input: GroupInput!) {
    addUserToGroup(input: $input) {
      ...userGroupsFields
    }
  }
`;

export function useAddUserToGroup({ userId }: { userId: number }) {
  const [mutate, { loading, error }] = useMutation(ADD_USER_TO_GROUP);
  // No toast is shown here, so the caller has to handle a rejected promise.
  const addUserToGroup = useCallback(
    (groupId: number) => mutate({ variables: { input: { userId, groupId } } }),
    [mutate, userId],
  );
  return { addUserToGroup, loading, error };
}
