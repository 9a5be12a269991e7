import { useInFlightAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useEffect } from 'react';

const uploading = new Set<number>();

/** Whether a draft has files on their way. Whoever leaves it now will find it without them. */
export const isUploading = (postId: number) => uploading.has(postId);

/** Tells it of the draft around. */
export function useUploadingDraft() {
  const postId = usePostContextState().saved?.id;
  const hasUploads = useInFlightAttachments()?.hasPendingFileUploads;
  useEffect(() => {
    if (!hasUploads || postId === undefined) return;
    uploading.add(postId);
    return () => void uploading.delete(postId);
  }, [hasUploads, postId]);
}
