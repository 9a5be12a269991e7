import type { FileItem } from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { holdsFiles } from 'app/_components/Post/fieldTypes/FileAttachments/holdsFiles';
import type { ViewerInputValue } from 'app/_components/Post/fieldTypes/ViewerInput/viewerInputTypes';
import { isBlank } from 'app/_components/Post/PostContext/isBlank';
import { savedValueOf } from 'app/_components/Post/PostContext/savedValueOf';
import type { FormDefinition } from 'app/graphql/hooks/forms/getForm';
import { isEqual, isPlainObject, omitBy } from 'es-toolkit';
import type { Comparison } from './checkIfPostIsEdited';
import { haveFilesChanged } from './compareAttachments';
import { toTexts } from './compareMentionsAndTags';

/** Compares the fields once the form has loaded. Skips those that the form no longer has. */
export function hasFormFieldsChanged({
  state,
  saved,
  form,
}: Comparison & { form?: Pick<FormDefinition, 'fields'> | null }) {
  return Object.entries(state.content.form ?? {}).some(([name, { value }]) => {
    const type = form?.fields.find((field) => field.name === name)?.type;
    if (value === undefined || !type) return false;
    return hasValueChanged(type, value, savedValueOf(saved, name) ?? state.defaults?.[name]?.value);
  });
}

/** Some field types are saved in a different format than they are edited in. */
function hasValueChanged(type: string, value: unknown, savedValue: unknown) {
  if (holdsFiles(type)) return haveFilesChanged(value as FileItem[], savedValue);
  const toText = editorFormats[type];
  if (toText) return !isEqual(toTexts(value), toRecords(savedValue).map(toText));
  return !isEqual(toSent(value), toSent(savedValue)) && !(isBlank(value) && isBlank(savedValue));
}

/** Keys without a value aren't sent, and the server counts the attendees itself. */
function toSent(value: unknown) {
  if (!isPlainObject(value)) return value;
  return omitBy(value, (entry, key) => (entry ?? null) === null || COUNTED.includes(key));
}

const COUNTED: readonly PropertyKey[] = [
  'viewer_input',
  'total_attending',
] satisfies (keyof ViewerInputValue)[];

type SavedEntry = Record<string, string | number | undefined>;

export const toRecords = (value: unknown) => (Array.isArray(value) ? (value as SavedEntry[]) : []);

/** A member, group or prerequisite in the format of its picker. */
export function toPickerValue({ user_id, group_id, alt_post_id }: SavedEntry) {
  if (user_id) return `users-${user_id}`;
  return group_id ? `groups-${group_id}` : String(alt_post_id ?? '');
}

/** Converts a saved value to the format in which it is edited. */
export function toEditorFormat(type: string, savedValue: unknown) {
  const toText = editorFormats[type];
  return toText ? toRecords(savedValue).map(toText).join(',') : savedValue;
}

const editorFormats: Record<string, (entry: SavedEntry) => string> = {
  mention: toPickerValue,
  dataset_select: ({ value }) => String(value),
  prereq_ids: toPickerValue,
};
