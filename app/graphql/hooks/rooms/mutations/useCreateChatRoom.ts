/*
 * Creates a group chat or direct message, then brings the cached lists and the menu up to date.
 * The steps run in sequence: mutation, message, lists, menu. The caller's promise stays pending
 * until the menu request has ended, whether it worked or not.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type { CreateChatRoomMutation, CreateChatRoomMutationVariables } from '__generated__/operations';
import { toInteger } from 'app/_helpers/toInteger';
import { GET_MY_MENU } from 'app/graphql/hooks/menu/query/useMenu';
import { forgetRoomLists } from 'app/graphql/hooks/rooms/cacheUpdates/forgetRoomLists';
import { refreshUser } from 'app/graphql/hooks/rooms/refreshUser';
import { useSnackbar } from 'notistack';
import { useCallback } from 'react';

export const CREATE_CHAT_ROOM: TypedDocumentNode<CreateChatRoomMutation, CreateChatRoomMutationVariables> =
  gql`
  mutation CreateChatRoom($input: CreateChatRoomInput!) {
    createChatRoom(input: $input) {
      id
      name
    }
  }
`;

/** Creates a chat. Resolves once the menu has it, too. */
export function useCreateChatRoom() {
  const { enqueueSnackbar } = useSnackbar();
  const [mutate, { loading, error, client }] = useMutation(CREATE_CHAT_ROOM);
  const createChatRoom = useCallback(
    async (isDM: boolean, name: string, userIds: readonly (number | string)[]) => {
      // If the mutation rejects, the steps below are skipped: no message appears and the cached
      // lists stay as they are.
      const result = await mutate({
        variables: { input: { userIds: userIds.map(toInteger), isDM, name } },
        refetchQueries: refreshUser,
      });
      enqueueSnackbar(`${isDM ? 'Direct Message' : name} has been created`);
      // Apollo stores the returned id and name as an entity but adds it to no cached list, so the
      // lists have to be dropped for the chat to appear.
      forgetRoomLists(client.cache);
      // Errors are ignored, since the chat exists even if the menu can't be refetched.
      await client.query({ query: GET_MY_MENU, fetchPolicy: 'network-only' }).catch(() => undefined);
      return result;
    },
    [client, enqueueSnackbar, mutate],
  );
  return { createChatRoom, loading, error };
}
