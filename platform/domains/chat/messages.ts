/*
 * Stores, pages and marks chat messages. Sending goes through `addMessage`, which checks the room,
 * looks for an earlier message with the same uuid, inserts in a transaction and only then notifies
 * others. Reading walks backwards through message ids with a cursor. Both hand rows to
 * `messageRecord`, which shapes them for GraphQL.
 */
import type { SendChatMessageInput } from '../../../__generated__/operations';
import { type Context, now, refuse } from '../../context';
import { topic } from '../../events';
import { memberById } from '../members/records';
import { announceUnread } from '../notifications/signals';
import { atomRecord } from '../posts/atoms';
import type { Attachment } from '../posts/tables';
import { addMembers } from '../rooms/membership';
import { roomRecord } from '../rooms/records';
import { membershipOf, requireOwnRoom, requireRoom } from '../rooms/rights';
import type { Room } from '../rooms/tables';
import type { ChatMessage } from './tables';

export const messageSent = topic<ChatMessage>('chat message sent');

const MAX_PAGE_SIZE = 100;

interface PageOfMessages {
  roomId: number;
  pageSize?: number | null;
  /**
   * Only `lastId` selects rows; `page` is just counted up and returned.
   */
  cursor?: { page: number; lastId: number } | null;
}

export function getChatMessages({ roomId, pageSize, cursor }: PageOfMessages, context: Context) {
  requireChat(requireRoom(context, roomId));
  // A missing size becomes 50, 0 becomes 1 and 500 becomes 100.
  const size = Math.min(Math.max(pageSize ?? 50, 1), MAX_PAGE_SIZE);
  // Asks for one row more than the page holds; if it arrives, there are older messages.
  const found = context.database.all<ChatMessage>(
    'SELECT * FROM chat_messages WHERE room_id = ? AND id < ? ORDER BY id DESC LIMIT ?',
    roomId,
    cursor?.lastId ?? Number.MAX_SAFE_INTEGER,
    size + 1,
  );
  // The query returns the newest first, but a page reads oldest first. With ids 1 to 120 and size
  // 50, rows 120 to 70 are found, 120 to 71 are kept, and `lastId` becomes 71, so the next page
  // starts at 70.
  const messages = found.slice(0, size).reverse();
  return {
    messages: messages.map((message) => messageRecord(message, context)),
    cursor: {
      page: (cursor?.page ?? 1) + 1,
      lastId: messages[0]?.id ?? cursor?.lastId ?? 0,
      hasMore: found.length > size,
    },
  };
}

export function sendChatMessage({ input }: { input: SendChatMessageInput }, context: Context) {
  return messageRecord(addMessage(input, context), context);
}

/** A client that got no response sends the message again, with the same UUID. */
export function addMessage(
  { roomId, uuid, content }: SendChatMessageInput,
  context: Context,
  addFile?: (messageId: number) => void,
) {
  const { database, viewer, events } = context;
  const room = requireOwnRoom(context, roomId);
  requireChat(room);
  const find = () =>
    database.one<ChatMessage>(
      'SELECT * FROM chat_messages WHERE member_id = ? AND uuid = ?',
      viewer.id,
      uuid,
    );
  // The lookup is per sender, so two members may use the same uuid. A repeated send returns the
  // stored message without new events, but reusing a uuid in another room is refused.
  const known = find();
  if (known) return known.room_id === roomId ? known : refuse('This message was sent to another chat.');
  database.transaction(() => {
    const id = database.run(
      'INSERT INTO chat_messages (room_id, member_id, uuid, content, created) VALUES (?, ?, ?, ?, ?)',
      roomId,
      viewer.id,
      uuid,
      content,
      now(),
    );
    addFile?.(id);
  });
  // Reads the row back after the transaction, so listeners get the message as stored, with its
  // file already linked.
  const message = find() as ChatMessage;
  // Must come before publishing, because the subscription checks membership for each event and
  // would withhold the message from a member who hasn't rejoined yet.
  bringBack(room, context);
  events.publish(messageSent, message);
  announceUnread(context, roomId);
  return message;
}

/** A member who has left a direct message joins it again when the other member writes. */
function bringBack({ id: roomId, pair }: Room, context: Context) {
  // A pair such as "3-8" gives the ids 3 and 8, of which those without a membership remain. A room
  // without a pair gives an empty list, so nobody is added.
  const left = (pair?.split('-') ?? []).map(Number).filter((id) => !membershipOf(context, roomId, id));
  if (left.length > 0) addMembers(context, roomId, left);
}

export function markAllChatMessagesRead({ roomId }: { roomId: number }, context: Context) {
  const { database, viewer } = context;
  requireChat(requireOwnRoom(context, roomId));
  // The mark is the highest message id in the room. `GROUP BY` makes an empty chat yield no row;
  // without it, the aggregate would yield one row of nulls.
  database.run(
    `INSERT OR REPLACE INTO chat_marks
     SELECT room_id, ?, max(id) FROM chat_messages WHERE room_id = ? GROUP BY room_id`,
    viewer.id,
    roomId,
  );
  announceUnread(context, roomId, [viewer.id]);
  return true;
}

function requireChat({ type }: Room) {
  if (type === 'room') refuse('This room has no chat.');
}

export function messageRecord(message: ChatMessage, context: Context) {
  const { database } = context;
  return {
    id: message.id,
    content: message.content,
    timestamp: message.created,
    uuid: message.uuid,
    // The nested fields are functions, so their queries run only when a field is resolved.
    atoms: () =>
      database
        .all<Attachment>('SELECT * FROM attachments WHERE message_id = ? ORDER BY id', message.id)
        .map((attachment) => atomRecord(attachment, context)),
    user: () => memberById(context, message.member_id),
    room: () =>
      roomRecord(database.one<Room>('SELECT * FROM rooms WHERE id = ?', message.room_id) as Room, context),
  };
}
