import { gql, type TypedDocumentNode } from '@apollo/client';
import { useApolloClient, useMutation } from '@apollo/client/react';
import type {
  SendUserInvitesInput,
  SendUserInvitesMutation,
  SendUserInvitesMutationVariables,
} from '__generated__/operations';
import { changeInOrder } from 'app/graphql/client/orderedCache';
import { useCallback } from 'react';

export const SEND_INVITES: TypedDocumentNode<SendUserInvitesMutation, SendUserInvitesMutationVariables> = gql`
  mutation SendUserInvites($input: SendUserInvitesInput!) {
    sendUserInvites(input: $input)
  }
`;

/** Invites people to the tenant, and to some of its rooms and groups. */
export function useSendUserInvites() {
  const { cache } = useApolloClient();
  const [mutate, { loading, error }] = useMutation(SEND_INVITES);
  const sendUserInvites = useCallback(
    ({ inviteUsers, roomIds, groupIds }: SendUserInvitesInput) =>
      mutate({ variables: { input: { inviteUsers, roomIds, groupIds } } }).finally(() =>
        // The invited email addresses belong to members now, possibly even after a network error.
        changeInOrder(cache, (latest) => {
          latest.evict({ id: 'ROOT_QUERY', fieldName: 'searchForMemberByEmail' });
        }),
      ),
    [mutate, cache],
  );
  return { sendUserInvites, loading, error };
}
