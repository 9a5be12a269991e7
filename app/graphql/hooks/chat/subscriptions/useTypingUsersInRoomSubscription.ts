/*
 * Keeps a short-lived list of typing members from live events. Each event moves its member to the
 * end and restarts that member's timer, which removes the member when it runs out.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useSubscription } from '@apollo/client/react';
import type {
  UserIsTypingInRoomSubscription,
  UserIsTypingInRoomSubscriptionVariables,
} from '__generated__/operations';
import { useEffect, useRef, useState } from 'react';

const DEBOUNCE_TIMEOUT = 5000;

export const USER_IS_TYPING_IN_ROOM: TypedDocumentNode<
  UserIsTypingInRoomSubscription,
  UserIsTypingInRoomSubscriptionVariables
> = gql`
  subscription UserIsTypingInRoom($roomId: Int!) {
    userIsTypingInRoom(roomId: $roomId) {
      id
      displayName
    }
  }
`;

type TypingUser = UserIsTypingInRoomSubscription['userIsTypingInRoom'];

/** Who is typing in the room, the latest last. Members disappear after a while without another event. */
export function useTypingUsersInRoomSubscription({ roomId }: { roomId: number }) {
  // The users are stored with their room, so that after a change of room the old list isn't shown.
  const [typing, setTyping] = useState<{ roomId: number; users: TypingUser[] }>({ roomId, users: [] });
  // One timer for each user id, kept in a ref because changing it needs no render.
  const timers = useRef(new Map<number, number>());
  useEffect(() => {
    const running = timers.current;
    return () => {
      for (const timer of running.values()) window.clearTimeout(timer);
    };
  }, []);

  useSubscription(USER_IS_TYPING_IN_ROOM, {
    variables: { roomId },
    ignoreResults: true,
    onData: ({ data: { data } }) => {
      const user = data?.userIsTypingInRoom;
      if (!user) return;
      // Removes the member before adding, so nobody is listed twice. With an empty array it only
      // removes.
      const change = (added: TypingUser[]) =>
        setTyping((before) => {
          const known = before.roomId === roomId ? before.users : [];
          return { roomId, users: [...known.filter(({ id }) => id !== user.id), ...added] };
        });
      change([user]);
      window.clearTimeout(timers.current.get(user.id));
      // The timer passes the empty array to change. Events at 0 and 3 seconds keep the member
      // listed until second 8, not 5.
      timers.current.set(user.id, window.setTimeout(change, DEBOUNCE_TIMEOUT, []));
    },
  });
  return { typingUsers: typing.roomId === roomId ? typing.users : [] };
}
