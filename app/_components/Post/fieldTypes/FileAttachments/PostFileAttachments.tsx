import { useMemo } from 'react';
import { PostContextMode } from '../../PostContext/types';
import { usePostContextState } from '../../PostContext/usePostContextState';
import { FileAttachmentsViewMode } from './FileAttachmentsViewMode';
import { type FileItem, translateFileIntoFileItem } from './FileItem';
import { PostFileAttachmentsAddEditMode } from './PostFileAttachmentsAddEditMode';
import { useChangeAttachments } from './useChangeAttachments';

/** The files of the post itself, below its fields. */
export function PostFileAttachments() {
  const { mode, state, saved } = usePostContextState();
  const attachments = saved?.content?.attachments;
  const items = useMemo(() => translateFileIntoFileItem(attachments), [attachments]);
  if (mode === PostContextMode.view)
    return <FileAttachmentsViewMode fileItems={items} showTopSummary showViewReport />;
  return <GeneralList fileItems={items} editedItems={state.content.attachments} />;
}

interface GeneralListProps {
  fileItems: readonly FileItem[];
  editedItems?: readonly FileItem[];
}

/** The list leaves the pictures of texts to the texts, but for those that the member removes or captions here. */
function GeneralList({ fileItems, editedItems }: GeneralListProps) {
  const changeAttachments = useChangeAttachments();
  const replaceOwn = (items: readonly FileItem[]) =>
    changeAttachments((held) => {
      const isIn = (list: readonly FileItem[], item: FileItem) => list.some(({ id }) => id === item.id);
      const own = items.filter((item) => !item.inline || isIn(held, item));
      const ofTexts = held.filter((item) => item.inline && !isIn(items, item) && !isIn(fileItems, item));
      return [...own, ...ofTexts];
    });
  return (
    <PostFileAttachmentsAddEditMode fileItems={fileItems} editedItems={editedItems} onChange={replaceOwn} />
  );
}
