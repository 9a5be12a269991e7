import { type Context, refuse } from '../../context';
import { fold } from '../../words';
import { fieldsOf, findField, labelsOf } from '../forms/records';
import { holdsFiles, mentioned, storedValue, toList } from '../forms/storedValues';
import type { FormField } from '../forms/tables';
import { attachFiles, type FileInput } from './attachFiles';
import { mayFill } from './rights';
import type { Post } from './tables';

/** The post editor sends only the changed parts. */
export interface ContentInput {
  title?: string;
  /** By field name, either an entry with a `value` or the value itself. */
  form?: Record<string, unknown>;
  attachments?: FileInput[];
  coverAttachmentId?: number | null;
  mentions?: string | (number | string)[];
  tags?: string | string[];
}

export interface FieldEntry {
  name: string;
  value?: unknown;
}

export function saveContent(context: Context, post: Post, content: ContentInput = {}) {
  const { database } = context;
  const formFields = fieldsOf(database, post.form_id);
  const fields = JSON.parse(post.fields) as Record<string, FieldEntry>;
  for (const field of formFields) {
    const start = fields[field.name] ? undefined : initialEntryOf(field, post);
    if (start) fields[field.name] = start;
  }
  for (const [wanted, given] of Object.entries(content.form ?? {})) {
    const field = findField(formFields, wanted);
    if (!field) continue;
    const { name } = field;
    if (!mayFill(context, post, field)) refuse(`You can't change “${labelsOf(field).post || name}”.`);
    fields[name] = { name, value: toStored(context, post, field, valueIn(given)) };
  }
  if (content.attachments) attachFiles(context, { postId: post.id }, content.attachments);

  const title = content.title === undefined ? post.title : escapeHtml(content.title);
  const tags = content.tags === undefined ? (JSON.parse(post.tags) as string[]) : toList(content.tags);
  database.run(
    'UPDATE posts SET title = ?, fields = ?, tags = ?, mentions = ?, cover_id = ?, words = ? WHERE id = ?',
    title,
    JSON.stringify(fields),
    JSON.stringify(tags),
    content.mentions === undefined ? post.mentions : JSON.stringify(toMentions(context, content.mentions)),
    content.coverAttachmentId === undefined ? post.cover_id : content.coverAttachmentId,
    searchable(title, fields, tags),
    post.id,
  );
}

export const valueIn = (given: unknown) =>
  typeof given === 'object' && given !== null && 'value' in given ? given.value : given;

/** A field's initial value, if it has one. */
export function initialEntryOf(
  { name, type, options }: FormField,
  { id }: Pick<Post, 'id'>,
): FieldEntry | undefined {
  if (type === 'viewer_input') return { name, value: {} };
  const { default_value } = JSON.parse(options) as { default_value?: string };
  return type === 'input' && default_value
    ? { name, value: default_value.replace(':post_id', String(id)) }
    : undefined;
}

/** Files aren't stored with the values: they are attached to the post under the field's name. */
function toStored(context: Context, post: Post, field: FormField, value: unknown) {
  if (field.type === 'viewer_input') {
    // The editor also sends the author's own response, which must not be saved for everybody.
    const { max_responses, require_approval } = (value ?? {}) as Record<string, unknown>;
    return { max_responses, require_approval };
  }
  if (!holdsFiles(field)) return storedValue(context, field, value);
  attachFiles(context, { postId: post.id, field: field.name }, Array.isArray(value) ? value : []);
  return undefined;
}

function toMentions(context: Context, value: unknown) {
  return toList(value).flatMap((id) => mentioned(context, `users-${id}`) ?? []);
}

export function escapeHtml(text: string) {
  return text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;').replace(/"/g, '&quot;');
}

/** The text of stored HTML, for emails and calendars. */
export function plainText(html: string) {
  const entities: Record<string, string> = { lt: '<', gt: '>', quot: '"', nbsp: ' ', amp: '&' };
  return html
    .replace(/<[^>]*>/g, ' ')
    .replace(/&(\w+);/g, (entity, name) => entities[name] ?? entity)
    .trim();
}

/** The text that the search looks through: without markup, in lower case and without accents. */
export function searchable(title: string, fields: Record<string, FieldEntry>, tags: readonly string[]) {
  const texts = Object.values(fields).flatMap(({ value }) => (typeof value === 'string' ? value : []));
  const text = [title, ...texts, ...tags].join(' ').replace(/<[^>]*>/g, ' ');
  return fold(text.replace(/&(amp|lt|gt|quot|nbsp);/g, ' '));
}
