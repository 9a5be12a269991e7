import { randomBytes } from 'node:crypto';
import { statSync } from 'node:fs';
import { join } from 'node:path';
import type { Database } from '../database';

const FOLDER = join(import.meta.dirname, 'files');

interface Place {
  postId: number;
  memberId: number;
  created: number;
  field?: string;
  position?: number;
  note?: string;
  isRequired?: boolean;
}

/** Hangs one of the files that come with the sample on a post; answers the attachment's id. */
export function addFile(database: Database, name: string, place: Place) {
  const { postId, memberId, created, field = null, position = 0, note = '', isRequired } = place;
  return database.run(
    `INSERT INTO attachments (member_id, post_id, field, position, draft, name, file, secret, bytes, created, note,
       required) VALUES (?, ?, ?, ?, 0, ?, ?, ?, ?, ?, ?, ?)`,
    memberId,
    postId,
    field,
    position,
    name,
    `sample/${name}`,
    randomBytes(16).toString('hex'),
    statSync(join(FOLDER, name)).size,
    created,
    note,
    isRequired ? 1 : 0,
  );
}
