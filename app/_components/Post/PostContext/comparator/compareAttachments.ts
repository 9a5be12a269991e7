/*
 * Compares files in the editor with those of the saved post, for attachments, fields with files
 * and the cover. Saved files are first translated into the editor's items, and both sides are then
 * reduced to the properties that a member can change. In the state, undefined means untouched and
 * never counts as a change.
 */
import {
  type FileItem,
  isCoverFile,
  translateFileIntoFileItem,
} from 'app/_components/Post/fieldTypes/FileAttachments/FileItem';
import { isEqual } from 'es-toolkit';
import type { Comparison } from './checkIfPostIsEdited';

export function hasAttachmentsChanged({ state, saved }: Comparison) {
  const { attachments } = state.content;
  return attachments !== undefined && haveFilesChanged(attachments, saved.content?.attachments);
}

/** Compares an edited list of files with the saved one. */
export function haveFilesChanged(edited: readonly FileItem[], saved: unknown) {
  const savedItems = translateFileIntoFileItem(saved);
  // From here on both lists have the same length, so comparing by index also notices a new order.
  if (edited.length !== savedItems.length) return true;
  return edited.some((item, index) => {
    const known = savedItems[index]?.saved;
    // URLs differ between responses, so only a poster that the member has selected counts.
    const isPosterUnchanged =
      item.thumbnailUrl === undefined || item.thumbnailUrl === item.saved?.thumbnailUrl;
    // An untouched poster is replaced by the saved one, so both sides get the same URL and only
    // the other properties can differ.
    const poster = isPosterUnchanged ? known?.thumbnailUrl : item.thumbnailUrl;
    return !isEqual(
      mapToComparableAttachment({ ...item, thumbnailUrl: poster }),
      mapToComparableAttachment({ ...known, id: known?.id ?? '' }),
    );
  });
}

/**
 * Missing and empty values become equal here: a note of undefined matches "", and a missing flag
 * matches false.
 */
export function mapToComparableAttachment({ id, note, thumbnailUrl, required, inline }: FileItem) {
  return {
    id,
    note: note ?? '',
    thumbnailUrl: thumbnailUrl ?? '',
    required: Boolean(required),
    inline: Boolean(inline),
  };
}

/** False for a cover that isn't saved yet: its upload counts as an edit itself. */
export function hasPostCoverChanged({ state, saved }: Comparison) {
  const { coverAttachmentId } = state.content;
  const { coverUrl, attachments = [], form } = saved.content ?? {};
  if (coverAttachmentId === undefined) return false;
  // Null means that the member removed the cover, which is a change only if one was saved.
  if (coverAttachmentId === null) return Boolean(coverUrl);
  const values = Object.values((form ?? {}) as Record<string, { value?: unknown }>);
  // The cover can also be an image from a field of the form, so the files in all list values are
  // searched too.
  const files = [...attachments, ...values.flatMap(({ value }) => (Array.isArray(value) ? value : []))];
  const cover = files.find(({ id }) => id === coverAttachmentId);
  return Boolean(cover && !isCoverFile(cover, coverUrl));
}
