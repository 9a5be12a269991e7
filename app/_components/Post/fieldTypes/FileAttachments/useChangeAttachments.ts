import { isEqual } from 'es-toolkit';
import { useCallback } from 'react';
import { PostContextActionType } from '../../PostContext/types';
import { usePostContextState } from '../../PostContext/usePostContextState';
import { type FileItem, savedAttachmentToFileItem, translateFileIntoFileItem } from './FileItem';

type ChangeAttachments = (change: (held: readonly FileItem[]) => readonly FileItem[]) => void;

/**
 * Changes the attachments of the post, which the list below the fields and every text with pictures write. Each starts
 * from what the others have left, and changes only its own.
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
          const held = content.attachments ?? savedItems();
          const attachments = change(held);
          return isEqual(attachments, held) ? content : { ...content, attachments };
        },
      }),
    [dispatch, saved],
  );
}
