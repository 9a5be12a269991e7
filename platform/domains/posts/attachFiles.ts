import { type Context, refuse } from '../../context';
import type { Attachment } from './tables';

/** A file as editors send it. */
export interface FileInput {
  id: number;
  note?: string | null;
  thumbnailUrl?: string | null;
  required?: boolean | null;
  inline?: boolean | null;
}

type AttachmentTarget =
  { postId: number; field?: string } | { commentId: number } | { profileId: number; field: string };

/**
 * Attaches exactly these files, in this order. Files that were attached before are detached but kept for their
 * uploader, who may undo the removal.
 */
export function attachFiles(context: Context, target: AttachmentTarget, files: readonly FileInput[]) {
  const { database } = context;
  const postId = 'postId' in target ? target.postId : null;
  const commentId = 'commentId' in target ? target.commentId : null;
  const profileId = 'profileId' in target ? target.profileId : null;
  const field = ('field' in target && target.field) || null;
  const attachedIds = filesOf(context, target).map(({ id }) => id);
  for (const id of attachedIds) {
    database.run(
      'UPDATE attachments SET post_id = NULL, comment_id = NULL, profile_id = NULL WHERE id = ?',
      id,
    );
  }
  files.forEach(({ id, note, thumbnailUrl, required, inline }, position) => {
    const file = database.one<Attachment>('SELECT * FROM attachments WHERE id = ?', id);
    const isLoose = file?.post_id === null && file.comment_id === null && file.profile_id === null;
    const isFree = isLoose && file.member_id === context.viewer.id;
    if (!file || !(isFree || attachedIds.includes(id))) refuse('One of the files no longer exists.');
    database.run(
      `UPDATE attachments SET post_id = ?, comment_id = ?, profile_id = ?, field = ?, position = ?, note = ?,
         still = ?, required = ?, inline = ? WHERE id = ?`,
      postId,
      commentId,
      profileId,
      field,
      position,
      note ?? '',
      Number(/[?&]still=(\d+)/.exec(thumbnailUrl ?? '')?.[1] ?? file.still),
      required ? 1 : 0,
      inline ? 1 : 0,
      id,
    );
  });
}

/** The files attached to a post, to a field of a post or profile, or to a comment. */
export function filesOf({ database }: Pick<Context, 'database'>, target: AttachmentTarget) {
  const [column, id] =
    'commentId' in target
      ? ['comment_id', target.commentId]
      : 'profileId' in target
        ? ['profile_id', target.profileId]
        : ['post_id', target.postId];
  return database.all<Attachment>(
    `SELECT * FROM attachments WHERE ${column} = ? AND field IS ? ORDER BY position`,
    id as number,
    ('field' in target && target.field) || null,
  );
}
