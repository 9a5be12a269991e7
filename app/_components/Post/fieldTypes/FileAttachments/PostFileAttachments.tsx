/*
 * Shows the saved files of a post in view mode and an editor for them in the other modes. Edits go
 * to the post's state through changeAttachments, while the saved files keep coming from the
 * record.
 */
import { PostContextMode } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useMemo } from 'react';
import { FileAttachmentsViewMode } from './FileAttachmentsViewMode';
import { translateFileIntoFileItem } from './FileItem';
import { PostFileAttachmentsAddEditMode } from './PostFileAttachmentsAddEditMode';
import { takeListChange } from './takeListChange';
import { useChangeAttachments } from './useChangeAttachments';

/** The post's general list of files, below its fields. */
export function PostFileAttachments() {
  const { mode, state, saved } = usePostContextState();
  const changeAttachments = useChangeAttachments();
  const attachments = saved?.content?.attachments;
  // Keeps the same array until the record's attachments change, so other renders of the post don't
  // hand a new list to the children.
  const items = useMemo(() => translateFileIntoFileItem(attachments), [attachments]);
  if (mode === PostContextMode.view)
    return <FileAttachmentsViewMode fileItems={items} showTopSummary showViewReport />;
  // The editor gets both the saved and the edited list. A change is applied to the latest previous
  // list, not to the one from this render.
  return (
    <PostFileAttachmentsAddEditMode
      fileItems={items}
      editedItems={state.content.attachments}
      onChange={(after, before) =>
        changeAttachments((previous) => takeListChange(previous, { before, after }))
      }
    />
  );
}
