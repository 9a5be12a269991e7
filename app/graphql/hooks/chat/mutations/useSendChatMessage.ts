import { uuid } from 'app/_helpers/uuid';
import type { ChatMessage, ChatUser } from 'app/graphql/hooks/chat/types';
import { useOutbox } from 'app/graphql/hooks/chat/useOutboxes';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useCallback } from 'react';

type OptimisticMessage = Pick<ChatMessage, 'content' | 'id' | 'uuid'> & { user: ChatUser };

/** The optimistic message, shown until the server has confirmed it. */
export function constructOptimisticResponse({ id, content, uuid, user }: OptimisticMessage): {
  sendChatMessage: ChatMessage;
} {
  const timestamp = Math.floor(Date.now() / 1000);
  return {
    sendChatMessage: { id, content, timestamp, atoms: [], uuid, user, __typename: 'ChatMessage' },
  };
}

/** Sends a text, which is shown at once. If the server rejects it, it returns to the composer. */
export function useSendChatMessage({ roomId }: { roomId: number }) {
  const { data: user } = useUser();
  const outbox = useOutbox(roomId);
  const sendChatMessage = useCallback(
    (content: string) => {
      if (!user) return;
      const { id, displayName, avatarSrc } = user;
      const echo = constructOptimisticResponse({
        id: 0,
        content,
        uuid: uuid(),
        user: { __typename: 'User', id, displayName, avatarSrc },
      });
      outbox.send(echo.sendChatMessage);
    },
    [outbox, user],
  );
  return { sendChatMessage };
}
