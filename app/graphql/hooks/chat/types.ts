import type { ChatMessageFieldsFragment } from '__generated__/operations';

/** With the id 0 until the server has it. */
export type ChatMessage = ChatMessageFieldsFragment;
export type ChatAtom = ChatMessage['atoms'][number];
export type ChatUser = ChatMessage['user'];

/** What one member has written in a row. */
export interface GroupedChatMessage {
  __typename: 'GroupedChatMessage';
  user: ChatUser;
  messages: ChatMessage[];
}
