import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { ChatMessage, GroupedChatMessage } from 'app/graphql/hooks/chat/types';
import { useMemo } from 'react';
import { useChatMessages } from './useChatMessages';

/** Seconds from the first message of a group. */
export const SAME_USER_MESSAGE_INTERVAL = 300;

/** The maximum size of a group, which renders as a whole. Many long texts at once would freeze the page. */
const MAX_GROUP_SIZE = 10_000;

/** Estimates the size of a message in characters. A file, image or embedded page counts as a thousand. */
export const sizeOf = ({ content, atoms }: ChatMessage) =>
  content.length + 1000 * (atoms.length + (content.match(MEDIA)?.length ?? 0));

const MEDIA = /<(img|image|audio|video|iframe|embed|object)/gi;

interface Options {
  roomId: number;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** A room's messages, grouped by member. */
export function useGroupedChatMessages({ roomId, fetchPolicy = 'cache-first' }: Options) {
  const { data, ...state } = useChatMessages({ roomId }, { fetchPolicy });
  return { ...state, data: useMemo(() => groupMessages(data), [data]) };
}

export function getNewMessageGroup(message: ChatMessage): GroupedChatMessage {
  return { user: message.user, messages: [message], __typename: 'GroupedChatMessage' };
}

/** The previous groups by their first message. */
const known = new WeakMap<ChatMessage, GroupedChatMessage>();

export function groupMessages(messages: readonly ChatMessage[]) {
  const groups: GroupedChatMessage[] = [];
  let size = 0;
  for (const message of messages) {
    const group = groups.at(-1);
    const first = group?.messages[0];
    const belongs =
      first?.user.id === message.user.id &&
      message.timestamp - first.timestamp < SAME_USER_MESSAGE_INTERVAL &&
      size < MAX_GROUP_SIZE;
    if (group && belongs) group.messages.push(message);
    else groups.push(getNewMessageGroup(message));
    size = sizeOf(message) + (belongs ? size : 0);
  }
  return groups.map(asBefore);
}

/** Returns the previous object for an unchanged group, so that it doesn't render again. */
function asBefore(group: GroupedChatMessage) {
  const [first] = group.messages as [ChatMessage];
  const before = known.get(first);
  const isSame =
    before?.messages.length === group.messages.length &&
    before.messages.every((message, index) => message === group.messages[index]);
  if (isSame) return before;
  known.set(first, group);
  return group;
}
