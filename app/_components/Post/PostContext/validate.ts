import type { FormField } from 'app/graphql/hooks/forms/getForm';
import { savedValueOf } from './savedValueOf';
import type { EditorState, SavedPost, ValidationError } from './types';

interface Post {
  state: EditorState;
  saved?: SavedPost | null;
}

/** The validation errors of the post: the title first, then the fields in the form's order. */
export function findMissing({ state, saved }: Post, fields: readonly FormField[], isAdmin: boolean) {
  const errors: ValidationError[] = [];
  const { title = saved?.content?.title, form } = state.content;
  if (!title?.trim() || title === 'Untitled')
    errors.push({ inputName: 'title', message: 'Title is required' });
  for (const field of fields) {
    if (!field.required || !hasControl(field, isAdmin)) continue;
    const value = form?.[field.name]?.value;
    const missing = findEmptyKeys(value);
    const label = field.label?.post || field.label?.input;
    const isEmpty = !value && !savedValueOf(saved, field.name);
    if (!isEmpty && missing.length === 0) continue;
    const lack = isEmpty ? label : `${label} [${missing.join(', ')}]`;
    errors.push({ inputName: field.name, message: label ? `${lack} is required` : undefined });
  }
  return errors;
}

/** The keys without a value. Null counts as a value, for example for an all-day event without an end. */
function findEmptyKeys(value: unknown) {
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([key, entry]) => (entry === undefined ? key : []));
}

/** Whether the editor shows the field. Hidden fields aren't required here; the server validates them. */
export function hasControl({ type, security, options }: FormField, isAdmin: boolean) {
  const { default_value, max_response_label, require_approval } = (options ?? {}) as Record<string, unknown>;
  if (type === 'label' || (type.startsWith('input') && default_value)) return false;
  if (type === 'viewer_input' && !max_response_label && !require_approval) return false;
  return security !== 'owners_only' || isAdmin;
}
