import { isEqual } from 'es-toolkit';
import {
  type FileItem,
  isCoverFile,
  translateFileIntoFileItem,
} from '../../fieldTypes/FileAttachments/FileItem';
import type { Comparison } from './checkIfPostIsEdited';

export function hasAttachmentsChanged({ state, saved }: Comparison) {
  const { attachments } = state.content;
  return attachments !== undefined && haveFilesChanged(attachments, saved.content?.attachments);
}

/** Compares an edited list with the records that the server has in its place. */
export function haveFilesChanged(edited: readonly FileItem[], saved: unknown) {
  const savedItems = translateFileIntoFileItem(saved);
  if (edited.length !== savedItems.length) return true;
  return edited.some((item, index) => {
    const known = savedItems[index]?.saved;
    // Addresses differ from answer to answer, so only a poster that the member chose counts.
    const hasPoster = item.thumbnailUrl === undefined || item.thumbnailUrl === item.saved?.thumbnailUrl;
    const poster = hasPoster ? known?.thumbnailUrl : item.thumbnailUrl;
    return !isEqual(
      mapToComparableAttachment({ ...item, thumbnailUrl: poster }),
      mapToComparableAttachment({ ...known, id: known?.id ?? '' }),
    );
  });
}

export function mapToComparableAttachment({ id, note, thumbnailUrl, required, inline }: FileItem) {
  return {
    id,
    note: note ?? '',
    thumbnailUrl: thumbnailUrl ?? '',
    required: Boolean(required),
    inline: Boolean(inline),
  };
}

/** A cover that the saved post has no file for is a new upload, which counts by itself. */
export function hasPostCoverChanged({ state, saved }: Comparison) {
  const { coverAttachmentId } = state.content;
  const { coverUrl, attachments = [], form } = saved.content ?? {};
  if (coverAttachmentId === undefined) return false;
  if (coverAttachmentId === null) return Boolean(coverUrl);
  const values = Object.values((form ?? {}) as Record<string, { value?: unknown }>);
  const files = [...attachments, ...values.flatMap(({ value }) => (Array.isArray(value) ? value : []))];
  const cover = files.find(({ id }) => id === coverAttachmentId);
  return Boolean(cover && !isCoverFile(cover, coverUrl));
}
