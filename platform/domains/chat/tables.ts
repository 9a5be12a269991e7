/**
 * A row of `chat_messages`; ascending ids give the reading order.
 */
export interface ChatMessage {
  id: number;
  room_id: number;
  member_id: number;
  uuid: string;
  content: string;
  created: number;
}
