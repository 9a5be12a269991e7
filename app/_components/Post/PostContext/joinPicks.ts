import { difference, isEqual, union } from 'es-toolkit';
import { toPick, toRecords } from './comparator/compareFormFields';
import { toTexts } from './comparator/compareMentionsAndTags';

/**
 * Merges a list that is edited as comma-separated text, such as hashtags, with what others have added or removed
 * since.
 */
export function joinPicks<Edited>(edited: Edited, before: readonly string[], now: readonly string[]) {
  const [added, removed] = [difference(now, before), difference(before, now)];
  if (added.length + removed.length === 0) return edited;
  const own = toTexts(edited);
  const joined = union(difference(own, removed), added);
  return isEqual(joined, own) ? edited : joined.join(',');
}

/** The same for a form field, whose entries are saved as records. */
export const joinPickedRecords = (edited: string, before: unknown, now: unknown) =>
  joinPicks(edited, toPicks(before), toPicks(now));

const toPicks = (saved: unknown) => toRecords(saved).map(toPick).filter(Boolean);
