import {
  type EventDatetimeValue,
  getInitialState,
} from 'app/_components/Post/fieldTypes/EventDatetime/EventDatetimeValue';
import {
  type FileItem,
  savedAttachmentToFileItem,
  translateFileIntoFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { mergeFiles } from 'app/_components/Post/fieldTypes/FileAttachments/mergeFiles';
import { asWhole, byEntry, byPart, type Merge } from 'app/_helpers/mergeVersions';
import { isPlainObject } from 'es-toolkit';
import { toPickerValue, toRecords } from './comparator/compareFormFields';
import { toTexts } from './comparator/compareMentionsAndTags';
import { isBlank } from './isBlank';

/**
 * How a value of a post is merged if somebody else has changed it, too. Edited and saved values are converted to the
 * same format first.
 */
export interface Kind<Value> {
  fromEditor: (edited: unknown) => Value;
  fromSaved: (saved: unknown) => Value;
  merge: Merge<Value>;
  /** Converts a merged value back. Without it, the editor switches to the newer value as a whole. */
  toEditor?: (merged: Value) => unknown;
}

/** Servers trim texts, and editors leave markup behind in an empty one. */
const comparableText = (value: unknown) => (isBlank(value) ? '' : String(value).trim());

/** If both have changed it, the member chooses a version. */
export const text: Kind<string> = { fromEditor: comparableText, fromSaved: comparableText, merge: asWhole };

/** If both have changed it, the member's choice stays. */
export const choice: Kind<unknown> = {
  fromEditor: (value) => value ?? null,
  fromSaved: (value) => value ?? null,
  merge: asWhole,
};

/** A room with its folder. */
export const place: Kind<readonly (number | undefined)[]> = {
  fromEditor: (ids) => ids as number[],
  fromSaved: (ids) => ids as number[],
  merge: asWhole,
  toEditor: (ids) => ids,
};

/** Members, groups, lessons or hashtags. Pickers write them as comma-separated text. */
export const picks: Kind<string[]> = {
  fromEditor: toTexts,
  fromSaved: (saved) =>
    toRecords(saved).map((entry) => (typeof entry === 'string' ? entry : toPickerValue(entry))),
  merge: byEntry<string>(),
  toEditor: (merged) => merged.join(','),
};

/** The recipients of a private post. */
export const recipients: Kind<readonly (number | string)[]> = {
  fromEditor: (list) => list as (number | string)[],
  fromSaved: (list) => list as (number | string)[],
  merge: byEntry<number | string>(),
  toEditor: (merged) => merged,
};

export const files: Kind<readonly FileItem[]> = {
  fromEditor: (items) => items as readonly FileItem[],
  fromSaved: (saved) => translateFileIntoFileItem(saved).map(savedAttachmentToFileItem),
  merge: mergeFiles,
  toEditor: (merged) => merged,
};

/** An event, a contact or the settings of responses. */
const parts: Kind<Record<string, unknown>> = {
  fromEditor: toParts,
  fromSaved: toParts,
  merge: byPart({
    groups: [
      ['allDayChecked', 'start_datetime', 'end_datetime', 'creator_timezone'],
      ['type', 'id', 'name', 'image'],
    ],
  }),
  toEditor: (merged) => merged,
};

/** The editor converts an event's times to the device's time zone. */
function toParts(value: unknown): Record<string, unknown> {
  if (!isPlainObject(value)) return {};
  if (!('start_datetime' in value)) return value;
  return { ...getInitialState({ savedValue: value as unknown as EventDatetimeValue }) };
}

/** The kind of a form field. Empty values don't show it, so it depends on all known versions. */
export function kindOfField(edited: unknown, saved: readonly unknown[]): Kind<unknown> {
  return findKind(edited, saved) as Kind<unknown>;
}

function findKind(edited: unknown, saved: readonly unknown[]) {
  if (Array.isArray(edited)) return files;
  if (isPlainObject(edited)) return parts;
  if (typeof edited !== 'string') return choice;
  const [entry] = saved.flatMap(toRecords);
  if (entry === undefined) return text;
  return 'value' in entry ? dataSet : picks;
}

/** Its picker can't show changes by others. */
const dataSet: Kind<string[]> = {
  fromEditor: toTexts,
  fromSaved: (saved) => toRecords(saved).map(({ value }) => String(value)),
  merge: asWhole,
};
