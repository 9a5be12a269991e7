/*
 * Shows the composer's paperclip button in one of two forms: in the native app a button with its
 * own file input, elsewhere a plain one that opens the attachment dialog with no files chosen yet.
 */
import { faPaperclip } from '@fortawesome/free-solid-svg-icons/faPaperclip';
import { Button } from 'app/_components/FormElements';
import { useRoomContext } from 'app/ChatView/RoomContext';
import { useAttachFiles } from 'app/ChatView/useAttachFiles';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { isNative } from 'app/native/isNative';
import { NativeAttachmentButton } from './NativeAttachmentButton';

/** Sends files to the chat. */
export function AttachmentButton({ onSent }: { onSent?: () => void }) {
  const roomId = useRoomContext().roomId ?? 0;
  const attachFiles = useAttachFiles(roomId, onSent);
  const title = useTranslate({ id: 'add_attachment' });
  // Has to stay below the hooks, since React needs them called in the same order on each render.
  if (isNative()) return <NativeAttachmentButton roomId={roomId} />;
  return (
    <Button
      tertiary
      center
      width="2.5rem"
      title={title}
      leftIcon={faPaperclip}
      onClick={() => attachFiles()}
    />
  );
}
