import { PostContextActionType } from 'app/_components/Post/PostContext/types';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { isEqual } from 'es-toolkit';
import { useCallback } from 'react';
import { type FileItem, savedAttachmentToFileItem, translateFileIntoFileItem } from './FileItem';

type ChangeAttachments = (change: (previous: readonly FileItem[]) => readonly FileItem[]) => void;

/**
 * Changes the post's attachments. The list below the fields and all texts with images share them, so each change
 * starts from the latest list and only affects its own files.
 */
export function useChangeAttachments(): ChangeAttachments {
  const { dispatch, saved } = usePostContextState();
  return useCallback(
    (change) =>
      dispatch({
        type: PostContextActionType.changeContent,
        change: (content) => {
          const savedItems = () =>
            translateFileIntoFileItem(saved?.content?.attachments).map(savedAttachmentToFileItem);
          const previous = content.attachments ?? savedItems();
          const attachments = change(previous);
          return isEqual(attachments, previous) ? content : { ...content, attachments };
        },
      }),
    [dispatch, saved],
  );
}
