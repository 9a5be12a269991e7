import { type Context, refuse } from '../../context';
import type { Attachment } from './tables';

/** A file as the editors hold it. */
export interface FileInput {
  id: number;
  note?: string | null;
  thumbnailUrl?: string | null;
  required?: boolean | null;
  inline?: boolean | null;
}

type Place = { postId: number; field?: string } | { commentId: number };

/**
 * Makes these files, in this order, the ones that hang on the place. What hung there before is let go, but stays with
 * its uploader, who may take the removal back.
 */
export function attachFiles(context: Context, place: Place, files: readonly FileInput[]) {
  const { database } = context;
  const postId = 'postId' in place ? place.postId : null;
  const commentId = 'commentId' in place ? place.commentId : null;
  const field = ('field' in place && place.field) || null;
  const held = filesOf(context, place).map(({ id }) => id);
  for (const id of held)
    database.run('UPDATE attachments SET post_id = NULL, comment_id = NULL WHERE id = ?', id);
  files.forEach(({ id, note, thumbnailUrl, required, inline }, position) => {
    const file = database.one<Attachment>('SELECT * FROM attachments WHERE id = ?', id);
    const isFree = file?.post_id === null && file.comment_id === null && file.member_id === context.asker.id;
    if (!file || !(isFree || held.includes(id))) refuse('One of the files is not here any more.');
    database.run(
      `UPDATE attachments SET post_id = ?, comment_id = ?, field = ?, position = ?, note = ?, still = ?, required = ?,
         inline = ? WHERE id = ?`,
      postId,
      commentId,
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

/** The files of a post's general list, of one of its fields, or of a comment. */
export function filesOf({ database }: Pick<Context, 'database'>, place: Place) {
  return 'commentId' in place
    ? database.all<Attachment>(
        'SELECT * FROM attachments WHERE comment_id = ? ORDER BY position',
        place.commentId,
      )
    : database.all<Attachment>(
        'SELECT * FROM attachments WHERE post_id = ? AND field IS ? ORDER BY position',
        place.postId,
        place.field ?? null,
      );
}
