import { useInFlightAttachments } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { hasInput } from 'app/_components/Post/PostContext/hasInput';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useConfirmClosing } from './useConfirmClosing';

/** Asks for confirmation before the drawer closes and loses text or files that aren't saved as a draft. */
export function useConfirmLosingText() {
  const { saved, getState, preFilledPost } = usePostContextState();
  const isUploading = useInFlightAttachments()?.hasPendingFileUploads;
  useConfirmClosing(() => isUploading || hasInput(getState(), preFilledPost), !saved);
}
