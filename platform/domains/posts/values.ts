import type { Context } from '../../context';
import { toList } from '../forms/storedValues';
import { attachmentRecord } from './attachments';
import type { FieldEntry } from './content';
import { countAttending } from './responseField';
import type { Attachment, Post } from './tables';

/** The post's field values for this member, including its files and the member's own response. */
export function formValues(post: Post, context: Context) {
  const fields = JSON.parse(post.fields) as Record<string, FieldEntry>;
  const files = context.database.all<Attachment & { field: string }>(
    'SELECT * FROM attachments WHERE post_id = ? AND field IS NOT NULL ORDER BY position',
    post.id,
  );
  for (const file of files) {
    const entry = fields[file.field] ?? { name: file.field };
    const records = (entry.value ?? []) as unknown[];
    fields[file.field] = { ...entry, value: [...records, attachmentRecord(file, context)] };
  }
  if (fields.viewer_input) fields.viewer_input.value = withResponse(post, fields.viewer_input.value, context);
  if (fields.prereq_ids) fields.prereq_ids.value = prerequisites(post, context);
  return fields;
}

/** The post's field values as they are stored. */
export function valuesOf({ fields }: Post): Record<string, unknown> {
  const entries = Object.values(JSON.parse(fields) as Record<string, FieldEntry>);
  return Object.fromEntries(entries.map(({ name, value }) => [name, value]));
}

export function responseOf(post: Post, { database, viewer }: Pick<Context, 'viewer' | 'database'>) {
  return database.one<{ value: string }>(
    'SELECT value FROM responses WHERE post_id = ? AND member_id = ?',
    post.id,
    viewer.id,
  )?.value;
}

/** The response field's settings, the member's own response and, for events, the number of attendees. */
function withResponse(post: Post, settings: unknown, context: Context) {
  const response = responseOf(post, context);
  return {
    ...(settings as object),
    ...(response === undefined
      ? {}
      : { viewer_input: /^[01]$/.test(response) ? Number(response) : response }),
    ...(post.type === 'event' ? { total_attending: countAttending(post, context) } : {}),
  };
}

/**
 * The lessons to complete first, and whether the member has completed each. Lessons that share an id count once. Ids
 * whose lessons were all deleted are left out, since nobody can complete them.
 */
export function prerequisites(post: Post, { database, viewer }: Pick<Context, 'viewer' | 'database'>) {
  const fields = JSON.parse(post.fields) as Record<string, FieldEntry>;
  const ids = (fields.prereq_ids?.value ?? []) as string[];
  if (ids.length === 0) return [];
  const lessons = database.all<{ altPostIds: string; completed: 0 | 1 }>(
    `SELECT fields ->> '$.alt_post_id.value' AS altPostIds, EXISTS (
       SELECT 1 FROM responses WHERE post_id = posts.id AND responses.member_id = ?
         AND value IN ('1', 'Completed', 'Attending')) AS completed
     FROM posts WHERE altPostIds IS NOT NULL AND NOT deleted AND NOT draft
       AND room_id NOT IN (SELECT id FROM rooms WHERE deleted)`,
    viewer.id,
  );
  return ids.flatMap((alt_post_id, index) => {
    const known = lessons.filter(({ altPostIds }) => toList(altPostIds).includes(alt_post_id));
    if (known.length === 0) return [];
    return { prereq_id: index + 1, alt_post_id, completed: known.some(({ completed }) => completed === 1) };
  });
}
