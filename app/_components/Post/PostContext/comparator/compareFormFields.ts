import type { FormDefinition } from 'app/graphql/hooks/forms/getForm';
import { isEqual } from 'es-toolkit';
import type { FileItem } from '../../fieldTypes/FileAttachments/FileItem';
import { holdsFiles } from '../../fieldTypes/FileAttachments/holdsFiles';
import { isBlank } from '../isBlank';
import { savedValueOf } from '../savedValueOf';
import type { Comparison } from './checkIfPostIsEdited';
import { haveFilesChanged } from './compareAttachments';
import { toTexts } from './compareMentionsAndTags';

/** An edit counts once the form is known, and only while the form has the field. */
export function hasFormFieldsChanged({
  state,
  saved,
  form,
}: Comparison & { form?: Pick<FormDefinition, 'fields'> | null }) {
  return Object.entries(state.content.form ?? {}).some(([name, { value }]) => {
    const type = form?.fields.find((field) => field.name === name)?.type;
    if (value === undefined || !type) return false;
    return hasValueChanged(type, value, savedValueOf(saved, name));
  });
}

/** Some types are saved in another form than the one in which they are written. */
function hasValueChanged(type: string, value: unknown, savedValue: unknown) {
  if (holdsFiles(type)) return haveFilesChanged(value as FileItem[], savedValue);
  const toText = writtenForms[type];
  if (toText) return !isEqual(toTexts(value), toRecords(savedValue).map(toText));
  return !isEqual(value, savedValue) && !(isBlank(value) && isBlank(savedValue));
}

type SavedEntry = Record<string, string | number | undefined>;

const toRecords = (value: unknown) => (Array.isArray(value) ? (value as SavedEntry[]) : []);

const writtenForms: Record<string, (entry: SavedEntry) => string> = {
  mention: ({ user_id, group_id }) => {
    if (user_id) return `users-${user_id}`;
    return group_id ? `groups-${group_id}` : '';
  },
  dataset_select: ({ value }) => String(value),
  prereq_ids: ({ alt_post_id }) => String(alt_post_id),
};
