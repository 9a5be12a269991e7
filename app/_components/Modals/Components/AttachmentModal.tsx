/*
 * Lets the member choose files and sends them to one chat room. The dropzone reports its selection
 * into the state held here, and the button hands those files on after getUniqueFiles.
 */
import ModalWrapper from 'app/_components/Modals/NewModalWrapper';
import { getUniqueFiles, useSendToChat } from 'app/_components/ToastNotifications/useSendToChat';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useState } from 'react';
import AttachmentDropzone, { NOTHING_CHOSEN } from './AttachmentDropzone';

/** Sends files to a chat room. */
export default function AttachmentModal({ roomId = 0 }: { roomId?: number }) {
  // The button stays hidden until the dropzone has read a file, since its first report is an empty
  // selection.
  const [{ hasFile, files }, setSelection] = useState(NOTHING_CHOSEN);
  const sendToChat = useSendToChat();
  return (
    <ModalWrapper
      title={<Translate id="add_attachment" />}
      showButton={hasFile}
      buttonText={<Translate id="upload" />}
      buttonFunc={() => sendToChat(roomId, getUniqueFiles(files))}
    >
      <AttachmentDropzone notifyOfFile={setSelection} />
    </ModalWrapper>
  );
}
