import { isEqual } from 'es-toolkit';
import { type FileItem, savedAttachmentToFileItem } from './FileItem';

interface Lists {
  /** As the server had it when the member began, or at the last merge. */
  before: readonly FileItem[];
  /** As the member has it now. */
  edited: readonly FileItem[];
  /** As the server has it now. */
  now: readonly FileItem[];
  /** Whether the member has added the file; a record that lacks it is only older. */
  isOwn: (item: FileItem) => boolean;
}

/**
 * Brings a list that is being edited up to date with a newer record of the post: the member's own changes stay, for the
 * rest the record counts.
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

/** The newer record, with what the member has changed of the older one. */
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
