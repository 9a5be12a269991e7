/*
 * Checks a post's title, required fields and mentions, and reports all problems in one error
 * instead of stopping at the first. Required values are read from the post passed in and its
 * attachments, but mentioned names from the submitted form, so the post must already hold the new
 * values when it is checked.
 */
import { GraphQLError } from 'graphql';
import type { Context } from '../../context';
import { fieldsOf, labelsOf } from '../forms/records';
import { findUnknownNames, holdsFiles } from '../forms/storedValues';
import type { FormField } from '../forms/tables';
import { filesOf } from './attachFiles';
import { type ContentInput, type FieldEntry, valueIn } from './content';
import { mayFill } from './rights';
import type { Post } from './tables';

/** Rejects a post with missing values or unknown names, and returns the fields for the editor to mark. */
export function checkContent(context: Context, post: Post, { form = {} }: ContentInput = {}) {
  const fields = fieldsOf(context.database, post.form_id);
  // A title of spaces or the word "Untitled" counts as missing.
  const missing = [
    ...(!post.title.trim() || post.title === 'Untitled' ? [{ inputName: 'title', label: 'Title' }] : []),
    ...fields
      .filter((field) => field.required && isOffered(context, post, field) && !hasValue(context, post, field))
      .map((field) => ({ inputName: field.name, label: labelsOf(field).post || labelsOf(field).input })),
  ].map(({ inputName, label }) => ({ inputName, message: `${label} is required` }));
  const strangers = fields
    .filter(({ type }) => type === 'mention')
    .map(({ name }) => ({ inputName: name, names: findUnknownNames(context, valueIn(form[name])) }))
    .filter(({ names }) => names.length > 0)
    .map(({ inputName, names }) => ({ inputName, message: `No one here is named “${names.join(', ')}”.` }));
  const errors = [...missing, ...strangers].map((error) => ({ type: 'InvalidFormValue', ...error }));
  if (errors.length === 0) return;
  // The message joins all texts: an empty title and an empty field "Due date" give "Title is
  // required, Due date is required".
  throw new GraphQLError(errors.map(({ message }) => message).join(', '), {
    extensions: { code: 'INVALID', errors },
  });
}

/** Required fields that the editor doesn't show to the member are skipped. */
function isOffered(context: Context, post: Post, field: FormField) {
  // Labels hold no value, and viewer_input is answered by each member in the responses table.
  return field.type !== 'label' && field.type !== 'viewer_input' && mayFill(context, post, field);
}

function hasValue(context: Context, post: Post, field: FormField) {
  if (holdsFiles(field)) return filesOf(context, { postId: post.id, field: field.name }).length > 0;
  const fields = JSON.parse(post.fields) as Record<string, FieldEntry>;
  const value = fields[field.name]?.value;
  // A contact is an object, so it counts as filled in only once it has an id.
  if (field.type === 'contact') return Boolean((value as { id?: number } | null)?.id);
  // Zero and false are values, so a plain truth test would wrongly report them as missing.
  return Array.isArray(value) ? value.length > 0 : value !== undefined && value !== null && value !== '';
}
