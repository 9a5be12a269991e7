import { ModalType, useModal } from 'app/_components/Modals';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';

/** Lets the member look at files before they go to the room, or choose some first. */
export function useAttachFiles(roomId: number, onSent?: () => void) {
  const { openModal } = useModal();
  const title = useTranslate({ id: 'add_attachment' });
  return (files?: UploadableFile[]) => openModal(ModalType.attachFile, { title }, { roomId, files, onSent });
}
