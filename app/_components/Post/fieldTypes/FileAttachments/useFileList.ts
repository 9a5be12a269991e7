/*
 * Keeps an editor's list of files, in which removed files stay, marked as deleted, while the
 * parent only hears of the files that are left. User actions go through `change`, which edits the
 * state and then reports the lists after and before. In the other direction, a layout effect
 * merges new lists from the parent into the state. Uploads wait in the in-flight context and join
 * the list once they have an attachment.
 */
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useNewestState } from 'app/_helpers/hooks/useNewestState';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { uuid } from 'app/_helpers/uuid';
import { isEqual } from 'es-toolkit';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { type FileItem, has, savedAttachmentToFileItem } from './FileItem';
import type { FileActions } from './FilePreview/FilePreviewAddEditMode';
import { useInFlightAttachments } from './InFlightAttachmentsContext';

interface Options {
  fileItems: readonly FileItem[];
  editedItems?: readonly FileItem[];
  onChange: OnFilesChange;
  fieldName?: string;
}

/** Called after each change with the new and the previous list. */
export type OnFilesChange = (items: FileItem[], before: FileItem[]) => void;

type Id = FileItem['id'];

/** The files of an editor: saved ones in order, including removed ones, and those that are still uploading. */
export function useFileList({ fileItems, editedItems, onChange, fieldName }: Options) {
  const inFlight = useInFlightAttachments();
  if (!inFlight) throw new Error('An attachment editor needs an InFlightAttachmentsContextProvider');
  const { pendingFileItems, addPendingFileItems, removePendingFileItem, addEditor } = inFlight;
  useEffect(() => addEditor(fieldName), [addEditor, fieldName]);

  // An edited list wins even if it is empty, since that means that all files were removed.
  const current = useMemo(
    () => editedItems ?? fileItems.map(savedAttachmentToFileItem),
    [editedItems, fileItems],
  );
  const { state: items, change: changeItems, read } = useNewestState<readonly FileItem[]>(() => current);
  /** The temporary id of each file, by the id of its attachment. */
  const uploaded = useRef(new Map<Id, Id>());
  const latest = useLatest(onChange);
  const change = useCallback(
    (edit: (previous: readonly FileItem[]) => readonly FileItem[]) => {
      // Has to be read before the edit. The second `read` relies on `changeItems` taking effect at
      // once, not at the next render.
      const before = read();
      changeItems(edit);
      // Removed files are left out on both sides, so removing 2 from 1 2 3 reports 1 3 as the new
      // list and 1 2 3 as the previous one.
      latest.current(read().filter(isLeft), before.filter(isLeft));
    },
    [changeItems, read, latest],
  );

  const savedItems = useRef(fileItems);
  useLayoutEffect(() => {
    const isSaved = has(fileItems);
    // Compared by identity: a new array counts as a new saved state. After a mere edit the array
    // is the same, and all removed files are kept.
    const hasNewRecord = savedItems.current !== fileItems;
    savedItems.current = fileItems;
    // A removed file can be restored until its removal is saved.
    changeItems((previous) =>
      addRemoved(
        current,
        previous.filter((item) => !hasNewRecord || isSaved(item)),
      ),
    );
  }, [current, fileItems, changeItems]);

  const actions = useMemo(() => {
    const update = (id: Id, changes: Partial<FileItem>) =>
      change((previous) => previous.map((item) => (item.id === id ? { ...item, ...changes } : item)));
    const move = (id: Id, places: number) =>
      change((previous) => {
        // An unknown id gives -1, for which `moveItem` returns the list unchanged.
        const from = previous.findIndex((item) => item.id === id);
        return moveItem(previous, from, from + places);
      });
    return {
      onChange: update,
      onRemove: (id) => {
        // The id may belong to an upload or to a listed file. An upload isn't in the list yet, so
        // cancelling it reports no change.
        removePendingFileItem(id);
        if (read().some((item) => item.id === id)) update(id, { deleted: true });
      },
      onMoveUp: (id) => move(id, -1),
      onMoveDown: (id) => move(id, 1),
      onFileUploaded: (id, { saved }) => {
        removePendingFileItem(id);
        // Set before the change, so that `getKey` knows the file when it first appears in the
        // list.
        uploaded.current.set(saved.id, id);
        change((previous) => [...previous, savedAttachmentToFileItem({ id: saved.id, saved, fieldName })]);
      },
    } satisfies Omit<FileActions, 'onMakeCover'>;
  }, [change, read, removePendingFileItem, fieldName]);

  return {
    items,
    // Images in texts show their progress in the text.
    pending: pendingFileItems.filter((item) => !item.inline && item.fieldName === fieldName),
    isSortable: pendingFileItems.length === 0,
    actions,
    // A file that was uploaded as "a" and saved as 7 keeps the key "a", so React can keep its
    // element.
    getKey: ({ id }: FileItem) => uploaded.current.get(id) ?? id,
    addFiles: (files: readonly UploadableFile[]) =>
      addPendingFileItems(files.map((file) => ({ file, id: uuid(), fieldName }))),
    restore: (id: Id) => actions.onChange(id, { deleted: false }),
    /** Moves a file to the place of another one. */
    reorder: (id: Id, targetId: Id) =>
      change((previous) => {
        const indexOf = (wanted: Id) => previous.findIndex((item) => item.id === wanted);
        return moveItem(previous, indexOf(id), indexOf(targetId));
      }),
  };
}

/**
 * `to` is the index in the resulting list: moving a from 0 to 2 in a b c first leaves b c and then
 * gives b c a. A place outside the list changes nothing.
 */
function moveItem(items: readonly FileItem[], from: number, to: number) {
  const moved = items[from];
  if (!moved || to < 0 || to >= items.length) return items;
  return items.toSpliced(from, 1).toSpliced(to, 0, moved);
}

const isLeft = ({ deleted }: FileItem) => !deleted;

/** Adds the removed files, each after the file that it followed. */
function addRemoved(current: readonly FileItem[], items: readonly FileItem[]) {
  const isCurrent = has(current);
  const all = [...current];
  // `all` grows during the loop, so a removed file can follow another removed one: 1 (2) (3) with
  // the current list 1 becomes 1 (2) (3) again. Without a predecessor in `all`, the file goes to
  // the front.
  items.forEach((item, index) => {
    if (!item.deleted || isCurrent(item)) return;
    const previous = items.slice(0, index).findLast(has(all));
    all.splice(previous ? all.findIndex(({ id }) => id === previous.id) + 1 : 0, 0, item);
  });
  // Returning the old array if nothing differs keeps its identity.
  return isEqual(all, items) ? items : all;
}
