/*
 * Wires chat into the GraphQL schema and the REST app. Mutations publish to a topic and
 * subscriptions listen to it. For each event, the listener decides from the viewer's current
 * rights whether to return a record or undefined. Typing notices exist only as events, while
 * messages are stored before they are published.
 */
import type { Context } from '../../context';
import type { Domain } from '../../domain';
import { topic } from '../../events';
import { memberById } from '../members/records';
import { membershipOf, requireOwnRoom, requireRoom, visibleRoom } from '../rooms/rights';
import { attachmentRoutes } from './attachments';
import {
  getChatMessages,
  markAllChatMessagesRead,
  messageRecord,
  messageSent,
  sendChatMessage,
} from './messages';

const typing = topic<{ roomId: number; memberId: number }>('member typing');

export const chat: Domain = {
  queries: { getChatMessages },
  mutations: {
    sendChatMessage,
    markAllChatMessagesRead,
    notifyUserIsTypingInRoom: ({ roomId }: { roomId: number }, context: Context) => {
      requireOwnRoom(context, roomId);
      context.events.publish(typing, { roomId, memberId: context.viewer.id });
      return true;
    },
  },
  // Checked for each event, since members join and leave rooms while they are subscribed.
  subscriptions: {
    // Without a room id, messages from the rooms the viewer belongs to come through. With one,
    // both the room and its visibility must match: for room 5, a message in room 7 gives
    // undefined.
    chatMessageSent: ({ roomId }: { roomId?: number | null }, context: Context) =>
      context.events.listen(messageSent, (message) => {
        const maySee = roomId
          ? message.room_id === roomId && visibleRoom(context, roomId)
          : membershipOf(context, message.room_id, context.viewer.id);
        return maySee ? messageRecord(message, context) : undefined;
      }),
    userIsTypingInRoom: ({ roomId }: { roomId: number }, context: Context) => {
      // Refuses at once if the room is out of reach; the check in the listener covers rights that
      // change later.
      requireRoom(context, roomId);
      return context.events.listen(typing, (event) =>
        event.roomId === roomId && event.memberId !== context.viewer.id && visibleRoom(context, roomId)
          ? memberById(context, event.memberId)
          : undefined,
      );
    },
  },
  routes: attachmentRoutes,
};
