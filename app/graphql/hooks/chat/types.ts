import type { ChatMessageFieldsFragment } from '__generated__/operations';

/** The id is 0 until the server has confirmed the message. */
export type ChatMessage = ChatMessageFieldsFragment;
export type ChatAtom = ChatMessage['atoms'][number];
export type ChatUser = ChatMessage['user'];

/** Consecutive messages of one member. */
export interface GroupedChatMessage {
  __typename: 'GroupedChatMessage';
  user: ChatUser;
  messages: ChatMessage[];
}
