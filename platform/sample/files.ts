/*
 * Records a file from the `files` folder beside this module as an attachment of a post or a chat
 * message. Its size and dimensions are read from the file, so a missing file throws before a row
 * is inserted.
 */
import { randomBytes } from 'node:crypto';
import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { Database } from '../database';
import { pictureSize } from '../pictureSize';

const FOLDER = join(import.meta.dirname, 'files');

interface AttachmentTarget {
  postId?: number;
  /** Set instead of `postId` for a file in a chat. */
  messageId?: number;
  memberId: number;
  created: number;
  field?: string;
  position?: number;
  note?: string;
  isRequired?: boolean;
}

/** Attaches a sample file to a post or message. Returns the attachment's id. */
export function addFile(database: Database, name: string, target: AttachmentTarget) {
  // An omitted id or field is stored as null, which leaves the attachment with just the target
  // that was given.
  const { postId = null, messageId = null, memberId, created, field = null } = target;
  const { position = 0, note = '', isRequired } = target;
  // Both are null for files that aren't pictures in a known format, such as a PDF.
  const { width, height } = pictureSize(readFileSync(join(FOLDER, name)));
  // Each attachment gets its own random `secret`, even if the same file is attached twice.
  return database.run(
    `INSERT INTO attachments (member_id, post_id, message_id, field, position, draft, name, file, secret, bytes,
       width, height, created, note, required) VALUES (?, ?, ?, ?, ?, 0, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    memberId,
    postId,
    messageId,
    field,
    position,
    name,
    `sample/${name}`,
    randomBytes(16).toString('hex'),
    statSync(join(FOLDER, name)).size,
    width,
    height,
    created,
    note,
    isRequired ? 1 : 0,
  );
}
