/*
 * Adds the REST route that turns one uploaded file into a chat message. The file is stored as an
 * attachment first, and the message then goes through the same `addMessage` as typed ones.
 */
import type { Hono } from 'hono';
import { type Platform, refuse } from '../../context';
import { forMembers } from '../../rest';
import { addAttachment, uploadLimit } from '../posts/attachments';
import { requireOwnRoom } from '../rooms/rights';
import { addMessage } from './messages';

/** A file sent to a chat becomes a message of its own, with the same live events as any other message. */
export function attachmentRoutes(app: Hono, platform: Platform) {
  app.post(
    '/atoms/:roomId/chat.json',
    uploadLimit,
    forMembers(platform, async (request, context) => {
      const roomId = Number(request.req.param('roomId'));
      const uuid = request.req.query('uuid') || refuse('This message has no uuid.');
      // Runs before the body is parsed, so a request without rights to the room stores nothing.
      requireOwnRoom(context, roomId);
      const { atom } = await request.req.parseBody();
      if (!(atom instanceof File)) return refuse('The request contains no file.');
      const { id } = await addAttachment(context, atom);
      // The callback runs inside the transaction that inserts the message, so message and link are
      // stored together. For a uuid that is already known it doesn't run, and the earlier
      // message's id is returned.
      const message = addMessage({ roomId, uuid, content: '' }, context, (messageId) =>
        context.database.run('UPDATE attachments SET message_id = ?, draft = 0 WHERE id = ?', messageId, id),
      );
      return { id: message.id, uuid };
    }),
  );
}
