import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useMemo } from 'react';
import type { ChatMessage, GroupedChatMessage } from '../types';
import { useChatMessages } from './useChatMessages';

/** In seconds from the first message of a group. */
export const SAME_USER_MESSAGE_INTERVAL = 300;

/** A group is drawn whole, and one of many long texts would hold up every reader. */
const LARGEST_GROUP = 10_000;

/** About how much room a message takes, in characters of text: a file, picture or page is worth a thousand. */
export const sizeOf = ({ content, atoms }: ChatMessage) =>
  content.length + 1000 * (atoms.length + (content.match(MEDIA)?.length ?? 0));

const MEDIA = /<(img|image|audio|video|iframe|embed|object)/gi;

interface Options {
  roomId: number;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** A room's messages, those together that one member has written in a row. */
export function useGroupedChatMessages({ roomId, fetchPolicy = 'cache-first' }: Options) {
  const { data, ...state } = useChatMessages({ roomId }, { fetchPolicy });
  return { ...state, data: useMemo(() => groupMessages(data), [data]) };
}

export function getNewMessageGroup(message: ChatMessage): GroupedChatMessage {
  return { user: message.user, messages: [message], __typename: 'GroupedChatMessage' };
}

/** The groups that were made last, by their first message. */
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
      size < LARGEST_GROUP;
    if (group && belongs) group.messages.push(message);
    else groups.push(getNewMessageGroup(message));
    size = sizeOf(message) + (belongs ? size : 0);
  }
  return groups.map(asBefore);
}

/** A group that has stayed the same is the same object, so that nothing draws it anew. */
function asBefore(group: GroupedChatMessage) {
  const [first] = group.messages as [ChatMessage];
  const before = known.get(first);
  const isSame =
    before?.messages.length === group.messages.length &&
    before.messages.every((message, place) => message === group.messages[place]);
  if (isSame) return before;
  known.set(first, group);
  return group;
}
