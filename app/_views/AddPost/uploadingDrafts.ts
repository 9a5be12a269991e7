import { useInFlightAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useEffect } from 'react';

const uploading = new Set<number>();

/** Whether files of a draft are still uploading. They are lost if the member closes the composer now. */
export const isUploading = (postId: number) => uploading.has(postId);

/** Marks the current draft as uploading while its files upload. */
export function useUploadingDraft() {
  const postId = usePostContextState().saved?.id;
  const hasUploads = useInFlightAttachments()?.hasPendingFileUploads;
  useEffect(() => {
    if (!hasUploads || postId === undefined) return;
    uploading.add(postId);
    return () => void uploading.delete(postId);
  }, [hasUploads, postId]);
}
