/*
 * Brings together the drop zone, the sortable previews and the undo entries of a list of files.
 * `useFileList` holds the list and supplies the actions on it, while this component decides what
 * is visible: whether files can be added, whether inline files are shown, and whether an entry
 * appears as a preview or, once deleted, as an undo entry.
 */
import { Checkbox } from 'app/_components/FormElements';
import type { ChangeEvent } from 'react';
import { useState } from 'react';
import { FileDropzone } from './FileDropzone';
import type { FileItem } from './FileItem';
import { FilePreviewAddEditMode } from './FilePreview';
import { SortableFiles } from './SortableFiles';
import { Undo } from './Undo';
import { type OnFilesChange, useFileList } from './useFileList';

export interface FileAttachmentsAddEditModeProps {
  /** The saved files. */
  fileItems?: readonly FileItem[];
  /** The edited files, if the editor mounts again. */
  editedItems?: readonly FileItem[];
  onChange?: OnFilesChange;
  allowRequirements?: boolean;
  /**
   * If left out, no file counts as the cover.
   */
  isCover?: (item: FileItem) => boolean;
  handleOnMakeCover?: (event: ChangeEvent<HTMLInputElement>, id: FileItem['id']) => void;
  fileType?: 'video' | 'image' | 'all';
  /** If set, files can only be added to an empty list. */
  maxFiles?: number;
  /** The form field that the files belong to. */
  fieldName?: string;
  /** The placeholder of the captions. */
  placeholder?: string;
}

/**
 * Shared constants, since a default written as `[]` or as a new function in the parameters would
 * be a different reference on each render and look like a change to hooks that compare it.
 */
const NO_FILES: readonly FileItem[] = [];
const doNothing = () => undefined;
/**
 * With `all`, the drop zone gets no type filter.
 */
const ACCEPTED = { video: 'video/*', image: 'image/*', all: undefined };

/** Files that can be added, captioned, sorted and removed. Each is uploaded as soon as it is selected. */
export function FileAttachmentsAddEditMode({
  fileItems = NO_FILES,
  editedItems,
  onChange = doNothing,
  allowRequirements = false,
  isCover = () => false,
  handleOnMakeCover = doNothing,
  fileType = 'all',
  maxFiles,
  fieldName,
  placeholder,
}: FileAttachmentsAddEditModeProps) {
  const list = useFileList({ fileItems, editedItems, onChange, fieldName });
  // Affects only the display: inline files that are hidden remain in the list.
  const [showsInline, setShowsInline] = useState(false);
  // Pending files come after the others. The first and last entries are recognised by identity, so
  // the objects of this list must be passed on uncopied.
  const all = [...list.items, ...list.pending];
  // Deleted files stay in the list so that they can be restored, but they don't count here. With
  // `maxFiles` set, the drop zone therefore returns once each file is deleted, and it is also
  // there when the list has no entries, for which `every` is true.
  const isEmpty = all.every(({ deleted }) => deleted);
  return (
    <div>
      {(!maxFiles || isEmpty) && <FileDropzone onDrop={list.addFiles} accept={ACCEPTED[fileType]} />}
      {list.items.some(({ saved }) => saved?.inline) && (
        <Checkbox
          inlineLabel
          padded
          label="Show inline attachments"
          onChange={(_event, checked) => setShowsInline(checked)}
        />
      )}
      <SortableFiles
        items={all.filter(({ inline }) => showsInline || !inline)}
        isDisabled={!list.isSortable}
        getKey={list.getKey}
        onMove={list.reorder}
      >
        {(item) =>
          item.deleted ? (
            <Undo item={item} onClick={list.restore} />
          ) : (
            <FilePreviewAddEditMode
              fileItem={item}
              {...list.actions}
              isFirst={item === all[0]}
              isLast={item === all.at(-1)}
              isCover={isCover(item)}
              onMakeCover={handleOnMakeCover}
              allowRequirements={allowRequirements}
              placeholder={placeholder}
            />
          )
        }
      </SortableFiles>
    </div>
  );
}
