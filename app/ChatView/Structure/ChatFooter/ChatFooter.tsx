/*
 * Lets a member write and send a message, with the outbox of the room as the store for unsent
 * text. Each change in the editor goes through `takeText`, which saves the HTML and updates the
 * send button. Sending reads the HTML from the editor itself, whether it starts from the Enter key
 * or the button. Text also flows the other way: the outbox can hand text back, which the layout
 * effect puts into the editor.
 */
import { faPaperPlane } from '@fortawesome/free-solid-svg-icons/faPaperPlane';
import { faShuttleSpace } from '@fortawesome/free-solid-svg-icons/faShuttleSpace';
import { Button } from 'app/_components/FormElements';
import { CustomEditor, type EditorHandle } from 'app/_components/FormElements/RichTextEditor';
import { keepToastsAbove } from 'app/_components/ToastNotifications/keepToastsAbove';
import { useThrottle } from 'app/_helpers/hooks/useThrottle';
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import { stripTags } from 'app/_helpers/stripTags';
import { useNotifyRoomUserIsTypingInRoom, useSendChatMessage } from 'app/graphql/hooks/chat';
import { useOutbox } from 'app/graphql/hooks/chat/useOutboxes';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { AttachmentButton } from './AttachmentButton';
import { Instructions } from './Instructions';
import { RemoteTypingUsers } from './RemoteTypingUsers';

/**
 * What remains without the tags is trimmed, so a message of only spaces counts as empty too.
 */
export const isEmpty = (html: string) => stripTags(html).trim() === '';

/** The composer of a chat. Unsent text stays on the device and is restored when the member returns. */
export function ChatFooter({ roomId }: { roomId: number }) {
  const isMobile = getPhonePlatform() !== undefined;
  const editor = useRef<EditorHandle>(null);
  const outbox = useOutbox(roomId);
  const [disabled, setDisabled] = useState(() => isEmpty(outbox.getText()));
  const { sendChatMessage } = useSendChatMessage({ roomId });
  const { notifyUserIsTypingInRoom } = useNotifyRoomUserIsTypingInRoom({ roomId });
  const throttledTypingEmit = useThrottle(notifyUserIsTypingInRoom, 1000);
  const send = useTranslate({ id: 'send' });
  // React calls `getText` for the first render only, so this value stays the same while the outbox
  // changes. That keeps the memoized editor's default value stable and gives the effect below
  // something to compare with.
  const [firstText] = useState(outbox.getText);

  const takeText = useCallback(
    (html: string) => {
      outbox.keepText(html);
      setDisabled(isEmpty(html));
    },
    [outbox],
  );

  useLayoutEffect(() => {
    // A rejected message was put back into the composer after the text was read.
    const text = outbox.getText();
    // Replaces the text only while the editor still holds what it started with, so that nothing
    // typed since is lost. If it started with `<p>a</p>` and the outbox now has `<p>b</p>`, the
    // editor changes to `<p>b</p>` only if it still reads `<p>a</p>`.
    if (text !== firstText && editor.current?.getHTML() === firstText) {
      editor.current.setHTML(text);
      setDisabled(isEmpty(text));
    }
    // Text that comes back while the composer is open goes before what the member has written, and
    // the combined text is saved. The returned value is the effect's cleanup, so it has to be what
    // ends this registration.
    return outbox.openComposer((html) => {
      editor.current?.prependHTML(html);
      takeText(editor.current?.getHTML() ?? html);
    });
  }, [outbox, firstText, takeText]);

  // Reads the editor through its ref instead of keeping the HTML in state. The callback therefore
  // doesn't change with each key press, which would defeat the memoized editor below.
  const sendMessage = useCallback(() => {
    const html = editor.current?.getHTML() ?? '';
    // The Enter key also leads here and isn't stopped by the disabled button, so empty text has to
    // be refused again.
    if (isEmpty(html)) return;
    sendChatMessage(html);
    editor.current?.clear();
    // Set directly, so that the button doesn't depend on `clear` reporting a change.
    setDisabled(true);
  }, [sendChatMessage]);

  // Memoized, since rendering the editor with each new message would be too slow.
  const writing = useMemo(
    () => (
      <CustomEditor
        editorRef={editor}
        roomId={roomId}
        defaultValue={firstText}
        onKeyPress={throttledTypingEmit}
        onChange={takeText}
        onEnterPress={sendMessage}
        pluginConfig={{ emojiEnabled: !isMobile, imageEnabled: false }}
        hideToolbar={isMobile}
        hasDefaultMinHeight={false}
        toolbarBottom
        autofocus={!isMobile && 'end'}
        disableEnter
        hasMaxHeight
        enableRoomImagePasteFormatter
      />
    ),
    [roomId, firstText, throttledTypingEmit, takeText, sendMessage, isMobile],
  );

  const sendButton = (
    <Button
      center
      width="3.75rem"
      title={send}
      rightIcon={isMobile ? faShuttleSpace : faPaperPlane}
      disabled={disabled}
      onClick={() => {
        sendMessage();
        // A click can take the focus from the editor; giving it back lets the member go on
        // writing.
        editor.current?.focus();
      }}
    />
  );
  return (
    <StyledFooter ref={keepToastsAbove}>
      <StyledInputRow>
        {/* A phone's keyboard would cover what was sent. */}
        <AttachmentButton onSent={isMobile ? undefined : () => editor.current?.focus()} />
        <StyledEditor>{writing}</StyledEditor>
        {!isMobile && sendButton}
      </StyledInputRow>
      <StyledSubFooter>
        <RemoteTypingUsers />
        {!disabled && <Instructions isMobile={isMobile} />}
        {isMobile && <StyledSmallButton>{sendButton}</StyledSmallButton>}
      </StyledSubFooter>
    </StyledFooter>
  );
}

const StyledFooter = styled.footer`
  flex: none;
  box-sizing: border-box;
  width: 100%;
  max-height: 600px;
  padding: 0.5rem 0.5rem 0.25rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const StyledInputRow = styled.div`
  display: flex;
  align-items: flex-start;
  gap: 0.5rem;
`;

const StyledEditor = styled.div`
  flex: 1;
  min-width: 0;
`;

const StyledSubFooter = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  min-height: 1.25rem;
  padding-inline-start: 3rem;
  color: ${({ theme }) => theme.color.fadedText};
  font-size: 0.75rem;
`;

const StyledSmallButton = styled.div`
  button {
    height: 25px;
  }
`;
