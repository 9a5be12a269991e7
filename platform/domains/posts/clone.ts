/*
 * Duplicates a post within one transaction, so a failed step leaves no half-finished copy. The
 * draft is inserted first, because the copied files and the generated values need its id. Its
 * fields and cover follow in a second write, once the map from old to new attachment ids exists.
 */
import { type Context, now, refuse } from '../../context';
import { fieldsOf } from '../forms/records';
import { initialEntryOf } from './content';
import { postRecord } from './records';
import { requirePost } from './rights';
import type { Attachment } from './tables';

/** Copies a post into a new draft of the signed-in member, in the same folder. */
export function clonePost({ postId }: { postId: number }, context: Context) {
  const { database, viewer } = context;
  return database.transaction(() => {
    const post = requirePost(context, postId);
    if (post.deleted) refuse('This post has been deleted.');
    const copyId = database.run(
      `INSERT INTO posts (room_id, folder_id, form_id, type, member_id, title, words, tags, mentions, draft, created,
         active) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, 1, ?, ?)`,
      post.room_id,
      post.folder_id,
      post.form_id,
      post.type,
      viewer.id,
      post.title,
      post.words,
      post.tags,
      post.mentions,
      now(),
      now(),
    );
    // The copy gets attachments of its own, so that editing or removing them leaves the original unchanged.
    const copies = new Map(
      database
        .all<Attachment>('SELECT * FROM attachments WHERE post_id = ?', postId)
        .map((file) => [file.id, copyFile(context, file, copyId)]),
    );
    // Points inline images at the copied files: if 12 was copied as 40, INLINE_IMAGE:12 becomes
    // INLINE_IMAGE:40. Ids without a copy stay as they are.
    const texts = post.fields.replace(
      /INLINE_IMAGE:(\d+)/g,
      (_, id) => `INLINE_IMAGE:${copies.get(Number(id)) ?? id}`,
    );
    // The generated values come last so that they replace those copied from the original.
    const fields = { ...JSON.parse(texts), ...ownValues(context, post.form_id, copyId) };
    const cover = (post.cover_id !== null && copies.get(post.cover_id)) || null;
    database.run(
      'UPDATE posts SET fields = ?, cover_id = ? WHERE id = ?',
      JSON.stringify(fields),
      cover,
      copyId,
    );
    return postRecord(requirePost(context, copyId), context);
  });
}

/** Values that the platform generates for each post, such as a ticket's number. */
function ownValues({ database }: Context, formId: number, postId: number) {
  const fields = fieldsOf(database, formId).filter(({ type }) => type === 'input');
  return Object.fromEntries(
    fields.flatMap((field) => {
      // A field without an initial entry is left out here, so it keeps the copied value.
      const start = initialEntryOf(field, { id: postId });
      return start ? [[field.name, start]] : [];
    }),
  );
}

/**
 * Copies the row but not the stored file, which both rows then share; it has to stay as long as
 * either needs it. Keeping the created time means that a converted video doesn't count as
 * processing again.
 */
function copyFile({ database, viewer }: Context, file: Attachment, postId: number) {
  return database.run(
    `INSERT INTO attachments (member_id, post_id, field, position, name, file, secret, bytes, created, note, still,
       required, inline) VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    viewer.id,
    postId,
    file.field,
    file.position,
    file.name,
    file.file,
    file.secret,
    file.bytes,
    file.created,
    file.note,
    file.still,
    file.required,
    file.inline,
  );
}
