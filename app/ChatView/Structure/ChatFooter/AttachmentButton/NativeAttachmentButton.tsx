import { faPaperclip } from '@fortawesome/free-solid-svg-icons/faPaperclip';
import { Button } from 'app/_components/FormElements';
import { useUniversalDropzone } from 'app/_helpers/hooks/useUniversalDropzone';
import { useAttachFiles } from 'app/ChatView/useAttachFiles';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';

/**
 * The attachment button of phones. It opens the file picker or, in the Android app, a dialog that also offers the
 * camera.
 */
export function NativeAttachmentButton({ roomId }: { roomId: number }) {
  const attachFiles = useAttachFiles(roomId);
  const title = useTranslate({ id: 'add_attachment' });
  const { rootProps, getInputProps } = useUniversalDropzone({ callback: attachFiles, noKeyboard: true });
  return (
    <div {...rootProps}>
      <input {...getInputProps()} />
      <Button
        tertiary
        center
        width="2.5rem"
        title={title}
        leftIcon={faPaperclip}
        onClick={(event) => event.preventDefault()}
      />
    </div>
  );
}
