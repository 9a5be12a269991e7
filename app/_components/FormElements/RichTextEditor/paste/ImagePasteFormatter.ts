import { ModalType, useModal } from 'app/_components/Modals';
import { useRoomContext } from 'app/ChatView/RoomContext';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import type { ClipboardEvent } from 'react';

/**
 * Opens the dialog that sends files to the chat room when files are pasted, instead of inserting them. Returns false if
 * the text has to be pasted.
 */
export function usePasteRoomFiles() {
  const { openModal } = useModal();
  const { roomId } = useRoomContext();
  const title = useTranslate({ id: 'add_attachment' });
  return (event: ClipboardEvent) => {
    const files = Array.from(event.clipboardData.files);
    // Copied cells of a spreadsheet come with an image of them.
    const hasText = ['text/plain', 'text/html'].every((type) => event.clipboardData.getData(type).trim());
    if (files.length === 0 || hasText) return false;
    event.preventDefault();
    openModal(ModalType.attachFile, { title }, { roomId, files });
    return true;
  };
}
