import { GraphQLError } from 'graphql';
import type { Context } from '../../context';
import { fieldsOf, labelsOf } from '../forms/records';
import { holdsFiles } from '../forms/storedValues';
import type { FormField } from '../forms/tables';
import type { FieldEntry } from './content';
import { filesOf } from './filing';
import { mayFill } from './rights';
import type { Post } from './tables';

/** Refuses to publish a post that lacks something, and names the fields for the editor to mark. */
export function checkContent(context: Context, post: Post) {
  const missing = [
    ...(!post.title.trim() || post.title === 'Untitled' ? [{ inputName: 'title', label: 'Title' }] : []),
    ...fieldsOf(context.database, post.form_id)
      .filter((field) => field.required && isOffered(context, post, field) && !hasValue(context, post, field))
      .map((field) => ({ inputName: field.name, label: labelsOf(field).post || labelsOf(field).input })),
  ];
  if (missing.length === 0) return;
  const errors = missing.map(({ inputName, label }) => ({
    type: 'InvalidFormValue',
    inputName,
    message: `${label} is required`,
  }));
  throw new GraphQLError(errors.map(({ message }) => message).join(', '), {
    extensions: { code: 'INVALID', errors },
  });
}

/** Nobody has to fill what the editor doesn't show them. */
function isOffered(context: Context, post: Post, field: FormField) {
  return field.type !== 'label' && field.type !== 'viewer_input' && mayFill(context, post, field);
}

function hasValue(context: Context, post: Post, field: FormField) {
  if (holdsFiles(field)) return filesOf(context, { postId: post.id, field: field.name }).length > 0;
  const fields = JSON.parse(post.fields) as Record<string, FieldEntry>;
  const value = fields[field.name]?.value;
  if (field.type === 'contact') return Boolean((value as { id?: number } | null)?.id);
  return Array.isArray(value) ? value.length > 0 : value !== undefined && value !== null && value !== '';
}
