/*
 * Stores uploads, describes them to clients and serves them back. An upload creates a row with a
 * random secret, and each record built from that row carries a URL signed with the secret and the
 * reader's id. The download route recomputes the signature and then checks that member's access
 * again, so a link stops working once access ends. For a video, the upload also schedules an
 * event, which the subscription turns into a fresh record for its own viewer.
 */
import { createHash, randomBytes, timingSafeEqual } from 'node:crypto';
import { extname } from 'node:path';
import type { Hono } from 'hono';
import { type Context, now, type Platform } from '../../context';
import { topic } from '../../events';
import { limitUpload } from '../../limitUpload';
import { pictureSize } from '../../pictureSize';
import type { ChatMessage } from '../chat/tables';
import { viewerOf } from '../members/sessions';
import type { Member } from '../members/tables';
import { visibleRoom } from '../rooms/rights';
import { markSeen } from './requiredFiles';
import { findPost } from './rights';
import { drawStill, STILLS } from './stills';
import type { Attachment, Comment } from './tables';

const MAX_UPLOAD_SIZE = 500 * 1024 * 1024;

/** How long the simulated video conversion takes, in seconds. */
const CONVERSION_TIME = 4;

/**
 * These are matched against the result of extname, which includes the dot. Only the name counts,
 * not the content, and case doesn't matter: "A.JPG" is an image.
 */
const KINDS = { image: /^\.(png|jpe?g|gif|webp|svg)$/i, video: /^\.(mp4|m4v|webm|mov|ogv|avi)$/i };

const videoReady = topic<Attachment>('video ready');

/** What an attachment's URL depends on: the member who reads it and the platform's origin. */
type Reader = Pick<Context, 'appOrigin' | 'viewer'>;

export function attachmentRecord(attachment: Attachment, reader: Reader) {
  const { id, name, note, bytes } = attachment;
  return {
    id,
    name,
    url: urlFor(attachment, reader),
    note,
    size: formatSize(bytes),
    extension: extname(name).slice(1).toLowerCase(),
    thumbnailUrl: thumbnailUrl(attachment, reader),
    type: kindOf(attachment),
    typeSpecificProps:
      kindOf(attachment) === 'video'
        ? videoProps(attachment, reader)
        : { width: attachment.width, height: attachment.height },
    visible: true,
    required: attachment.required === 1,
    draft: attachment.draft === 1,
    inline: attachment.inline === 1,
  };
}

/** The file's thumbnail in lists, if it has one. */
export function thumbnailUrl(attachment: Attachment, reader: Reader) {
  const fileUrl = urlFor(attachment, reader);
  if (kindOf(attachment) === 'image') return fileUrl;
  // attachFiles reads the still parameter back out of this URL when an editor sends it, so both
  // must use the same name and format.
  return kindOf(attachment) === 'video' ? `${fileUrl}?still=${attachment.still}` : null;
}

function videoProps(attachment: Attachment, reader: Reader) {
  // A video created at 100 counts as processing until just before 104. No state is stored; the
  // answer depends on the clock alone.
  if (now() < attachment.created + CONVERSION_TIME) return { processing: true };
  const fileUrl = urlFor(attachment, reader);
  // Stills count from 1, because the download route takes 0 for a request without a still.
  return {
    processing: false,
    width: 1280,
    height: 720,
    thumbnails: Array.from({ length: STILLS }, (_, index) => `${fileUrl}?still=${index + 1}`),
  };
}

export function kindOf({ name }: Attachment) {
  if (KINDS.image.test(extname(name))) return 'image';
  return KINDS.video.test(extname(name)) ? 'video' : 'file';
}

function formatSize(bytes: number) {
  const units = ['B', 'KB', 'MB', 'GB'];
  // The lower bound of 1 avoids the logarithm of 0, so an empty file gives "0 B". The upper bound
  // keeps anything beyond the last unit in GB.
  const power = Math.min(Math.floor(Math.log(Math.max(bytes, 1)) / Math.log(1024)), units.length - 1);
  const size = bytes / 1024 ** power;
  // One decimal is kept below 10, except for bytes: 1536 gives power 1 and "1.5 KB", while 20480
  // gives "20 KB".
  return `${size < 10 && power > 0 ? size.toFixed(1) : Math.round(size)} ${units[power]}`;
}

/**
 * The URL is signed for one member and works as long as this member may read the post or message. Image elements,
 * players and the phone's browser can't send session keys.
 */
function urlFor(attachment: Attachment, { viewer, appOrigin }: Reader) {
  const { id, name } = attachment;
  // The route finds the file by its id and doesn't use the name. Encoding keeps a slash in the
  // name from adding a path segment.
  return `${appOrigin}/v2/attachments/${id}/${viewer.id}/${signature(attachment, viewer.id)}/${encodeURIComponent(name)}`;
}

function signature({ id, secret }: Attachment, memberId: number) {
  // Takes the first 32 of 64 hex digits. Changing the hashed text or the length invalidates all
  // URLs handed out before.
  return createHash('sha256').update(`${id}:${memberId}:${secret}`).digest('hex').slice(0, 32);
}

export const attachmentSubscriptions = {
  // The event carries the row as it was at upload, before the file was attached to anything, so
  // maySee admits just the uploader.
  attachmentDoneProcessing: ({ attachmentId }: { attachmentId: number }, context: Context) =>
    context.events.listen(videoReady, (attachment) =>
      attachment.id === attachmentId && maySee(context, attachment)
        ? attachmentRecord(attachment, context)
        : undefined,
    ),
};

/** A file that isn't attached to anything yet is visible only to its uploader. */
export function maySee(
  context: Pick<Context, 'viewer' | 'database'>,
  { post_id, comment_id, message_id, profile_id, member_id }: Attachment,
) {
  // A file in a chat follows the room of its message, and the checks below don't apply to it.
  if (message_id) {
    const message = context.database.one<ChatMessage>('SELECT * FROM chat_messages WHERE id = ?', message_id);
    return message !== undefined && visibleRoom(context, message.room_id) !== undefined;
  }
  // A null comment_id matches no row, which leaves comment undefined and the next check without
  // effect.
  const comment = context.database.one<Comment>('SELECT * FROM comments WHERE id = ?', comment_id);
  // A deleted comment hides its files even from its author, and a draft hides them from everybody
  // else.
  if (comment?.deleted || (comment?.draft && comment.member_id !== context.viewer.id)) return false;
  const postId = post_id ?? comment?.post_id;
  // Without a post, files on a profile are open to every member, and loose files to their
  // uploader.
  if (postId === undefined) return profile_id !== null || member_id === context.viewer.id;
  // If findPost returns nothing, the comparison with 0 is false too, so access is denied.
  return findPost(context, postId)?.deleted === 0;
}

export const uploadLimit = limitUpload(MAX_UPLOAD_SIZE);

/** Stores an uploaded file, which isn't attached to anything yet. */
export async function addAttachment(
  { database, files, viewer }: Pick<Context, 'viewer' | 'database' | 'files'>,
  upload: File,
) {
  const { width, height } = pictureSize(new Uint8Array(await upload.arrayBuffer()));
  const id = database.run(
    `INSERT INTO attachments (member_id, name, file, secret, bytes, created, width, height)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
    viewer.id,
    upload.name,
    await files.save(upload),
    randomBytes(16).toString('hex'),
    upload.size,
    now(),
    width,
    height,
  );
  return database.one<Attachment>('SELECT * FROM attachments WHERE id = ?', id) as Attachment;
}

export function attachmentRoutes(app: Hono, platform: Platform) {
  const { database, events, files } = platform;

  app.post('/v2/attachments.json', uploadLimit, async (context) => {
    const viewer = viewerOf(database, context.req.header());
    if (!viewer) return context.json({ error: 'Please sign in.' }, 401);
    const { attachment: upload } = await context.req.parseBody();
    // A form field without a file arrives as a string, and a missing field as undefined.
    if (!(upload instanceof File)) return context.json({ error: 'The request contains no file.' }, 400);
    const attachment = await addAttachment({ ...platform, viewer }, upload);
    if (kindOf(attachment) === 'video') {
      // Fires a second after the conversion time, so that the record built for subscribers no
      // longer says processing. unref lets the process exit without waiting for the timer.
      setTimeout(() => events.publish(videoReady, attachment), (CONVERSION_TIME + 1) * 1000).unref();
    }
    return context.json({ attachment: attachmentRecord(attachment, { ...platform, viewer }) });
  });

  app.get('/v2/attachments/:id/:memberId/:signature/:name', async (context) => {
    const { id, memberId, signature: given } = context.req.param();
    // The URL takes the place of a session: the member comes from its path, and the row has to be
    // loaded first because its secret is part of the signature.
    const attachment = database.one<Attachment>('SELECT * FROM attachments WHERE id = ?', id);
    const viewer = database.one<Member>('SELECT * FROM members WHERE id = ? AND NOT disabled', memberId);
    if (!attachment || !viewer || !isSame(given, signature(attachment, viewer.id)))
      return context.text('File not found.', 404);
    if (!maySee({ database, viewer }, attachment))
      return context.text('You don’t have access to this file.', 403);
    // Without the parameter this is NaN, which is falsy like 0, so the file itself is sent. A
    // still returns early and doesn't count as seeing the file.
    const still = Number(context.req.query('still'));
    if (still)
      return context.body(drawStill(attachment.name, still), 200, { 'Content-Type': 'image/svg+xml' });
    // Opening a document counts as having seen it. For videos, the player reports how much was watched.
    if (kindOf(attachment) === 'file') markSeen(platform, attachment, viewer.id);
    return files.send(context, attachment.file);
  });
}

/**
 * timingSafeEqual throws if the buffers differ in length, so the lengths are compared first.
 */
function isSame(given: string, expected: string) {
  return given.length === expected.length && timingSafeEqual(Buffer.from(given), Buffer.from(expected));
}
