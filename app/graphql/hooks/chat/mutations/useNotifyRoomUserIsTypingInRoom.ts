/*
 * Sends a typing signal for a room, apart from the work of rendering the typed character. Failures
 * are dropped, since a missed signal loses no data.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useMutation } from '@apollo/client/react';
import type {
  NotifyUserIsTypingInRoomMutation,
  NotifyUserIsTypingInRoomMutationVariables,
} from '__generated__/operations';
import { afterPaint } from 'app/_helpers/afterPaint';
import { useCallback } from 'react';

export const NOTIFY_USER_IS_TYPING_IN_ROOM: TypedDocumentNode<
  NotifyUserIsTypingInRoomMutation,
  NotifyUserIsTypingInRoomMutationVariables
> = gql`
  mutation NotifyUserIsTypingInRoom($roomId: Int!) {
    notifyUserIsTypingInRoom(roomId: $roomId)
  }
`;

/** Tells the other members that this one is typing. Errors are ignored. */
export function useNotifyRoomUserIsTypingInRoom({ roomId }: { roomId: number }) {
  const [mutate] = useMutation(NOTIFY_USER_IS_TYPING_IN_ROOM, {
    context: { useWS: true, changesNothing: true },
  });
  // Each call sends one signal. The typing list drops a member 5 seconds after the last event, so
  // a caller must repeat it during longer typing.
  const notifyUserIsTypingInRoom = useCallback(() => {
    // Sent after the typed character has painted.
    afterPaint(() => void mutate({ variables: { roomId } }).catch(() => undefined));
  }, [mutate, roomId]);
  return { notifyUserIsTypingInRoom };
}
