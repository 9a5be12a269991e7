import { ModalType, useModal } from 'app/_components/Modals';
import type { UploadableFile } from 'app/_helpers/uploadFile';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';

/** Opens the dialog in which the member selects or checks files before they are sent. */
export function useAttachFiles(roomId: number, onSent?: () => void) {
  const { openModal } = useModal();
  const title = useTranslate({ id: 'add_attachment' });
  return (files?: UploadableFile[]) => openModal(ModalType.attachFile, { title }, { roomId, files, onSent });
}
