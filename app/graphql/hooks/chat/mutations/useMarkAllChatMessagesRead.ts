/*
 * Provides a function that marks a room's messages as read. The mutation returns a plain value
 * without an id, so its response updates no cached message.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  MarkAllChatMessagesReadMutation,
  MarkAllChatMessagesReadMutationVariables,
} from '__generated__/operations';
import { useCallback } from 'react';

export const MARK_ALL_CHAT_MESSAGES_READ: TypedDocumentNode<
  MarkAllChatMessagesReadMutation,
  MarkAllChatMessagesReadMutationVariables
> = gql`
  mutation MarkAllChatMessagesRead($roomId: Int!) {
    markAllChatMessagesRead(roomId: $roomId)
  }
`;

export function useMarkAllChatMessagesRead({ roomId }: { roomId: number }) {
  const [mutate] = useMutation(MARK_ALL_CHAT_MESSAGES_READ, { context: { changesNothing: true } });
  // Stays the same function until the room changes, so effects can depend on it. Errors aren't
  // caught here but reach the caller through the promise.
  const markAllChatMessagesRead = useCallback(() => mutate({ variables: { roomId } }), [mutate, roomId]);
  return { markAllChatMessagesRead };
}
