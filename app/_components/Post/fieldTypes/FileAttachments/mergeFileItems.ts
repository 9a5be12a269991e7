import { isEqual } from 'es-toolkit';
import { type FileItem, savedAttachmentToFileItem } from './FileItem';

interface Lists {
  /** The files on the server when the member started editing, or at the last merge. */
  before: readonly FileItem[];
  /** The member's current list. */
  edited: readonly FileItem[];
  /** The files on the server now. */
  now: readonly FileItem[];
  /** Whether the member has added the file. A record without it is just older. */
  isOwn: (item: FileItem) => boolean;
}

/**
 * Merges a newer record into a list of files that is being edited. The member's own changes stay; everything else
 * comes from the record.
 */
export function mergeFileItems({ before, edited, now, isOwn }: Lists): FileItem[] {
  const wasThere = has(before);
  const isThere = has(now);
  const isKnown = has(edited);
  if (isEqual(edited.map(changesOf), before.map(savedAttachmentToFileItem).map(changesOf)))
    return now.map(savedAttachmentToFileItem);
  const kept = edited.filter((item) => isThere(item) || (!item.deleted && (isOwn(item) || !wasThere(item))));
  const added = now.filter((item) => !isKnown(item) && !wasThere(item));
  return [
    ...kept.map((item) =>
      withChanges(
        item,
        now.find(({ id }) => id === item.id),
      ),
    ),
    ...added.map(savedAttachmentToFileItem),
  ];
}

type Identified = Pick<FileItem, 'id'>;

export const has = (list: readonly Identified[]) => {
  const ids = new Set(list.map(({ id }) => id));
  return ({ id }: Identified) => ids.has(id);
};

const changesOf = ({ id, note, thumbnailUrl, required, inline, deleted = false }: FileItem) => ({
  id,
  note,
  thumbnailUrl,
  required,
  inline,
  deleted,
});

/** Applies the member's changes to the newer record. */
function withChanges(item: FileItem, newer?: FileItem): FileItem {
  if (!newer) return item;
  const { saved } = item;
  const fresh = savedAttachmentToFileItem(newer);
  return {
    ...item,
    saved: newer.saved,
    note: item.note === saved?.note ? fresh.note : item.note,
    thumbnailUrl: item.thumbnailUrl === saved?.thumbnailUrl ? fresh.thumbnailUrl : item.thumbnailUrl,
    required: item.required === saved?.required ? fresh.required : item.required,
  };
}
