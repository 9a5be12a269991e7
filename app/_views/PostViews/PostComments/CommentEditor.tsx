import type { PhraseId } from '__generated__/phrases';
import { Checkbox } from 'app/_components/FormElements';
import { PostContextMode } from 'app/_components/Post';
import { FileAttachmentsAddEditMode } from 'app/_components/Post/fieldTypes/FileAttachments';
import { InFlightAttachmentsContextProvider } from 'app/_components/Post/fieldTypes/FileAttachments/InFlightAttachmentsContext';
import { TextareaAddEditMode } from 'app/_components/Post/fieldTypes/PostTextarea';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import { PublishingToast } from 'app/_components/ToastNotifications/PublishingToast';
import { bringIntoView } from 'app/_helpers/scrollPane';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { fadedWhileInert } from 'app/theme/fadedWhileInert';
import styled from 'app/theme/styled';
import { type ReactNode, useEffect, useRef } from 'react';
import { useCommentsTarget } from './CommentsNavigationContext';
import { useGlobalCommentContext } from './GlobalCommentContext';
import type { WrittenComment } from './useCommentContent';

interface CommentEditorProps extends WrittenComment {
  placeholder: PhraseId;
  /** Scrolls into view and takes the focus on mount. */
  autofocus?: boolean;
  /** Whether the comment buttons of the page lead to this editor. */
  isTarget?: boolean;
  /** The toast's text while the comment is being published. The editor is disabled during that time. */
  sending?: string | false;
  /** Whether the response was lost, so that the comment may or may not have been published. */
  isUnknown?: boolean;
  /** Disables the editor for another reason. */
  isLocked?: boolean;
  /** The buttons below the editor. */
  children: ReactNode;
}

/** Scrolls instantly, since typing would interrupt smooth scrolling. */
const AT_ONCE = { isInstant: true };

/** The editor for new comments, replies and edits. */
export function CommentEditor({
  content,
  changeText,
  changeFiles,
  placeholder,
  autofocus = false,
  isTarget = true,
  sending = false,
  isUnknown = false,
  isLocked = false,
  children,
}: CommentEditorProps) {
  const { userCanNotifyRoom, notifyRoom, onSetNotifyRoom } = useGlobalCommentContext();
  const placeholderText = useTranslate({ id: placeholder });
  const editor = useRef<HTMLDivElement>(null);
  const focusText = () =>
    editor.current?.querySelector<HTMLElement>('[contenteditable=true]')?.focus({ preventScroll: true });
  const show = () => {
    if (!editor.current) return;
    bringIntoView(editor.current, AT_ONCE);
    focusText();
  };
  useCommentsTarget(show, isTarget);
  useEffect(() => {
    if (autofocus && editor.current) bringIntoView(editor.current, AT_ONCE);
  }, [autofocus]);

  // Returns the focus to the text after an error, so that the member can change it.
  const wasSending = useRef(false);
  useEffect(() => {
    if (wasSending.current && !sending && document.activeElement === document.body) focusText();
    wasSending.current = Boolean(sending);
  });

  return (
    <InFlightAttachmentsContextProvider mode={PostContextMode.add}>
      <StyledWriter ref={editor} className="comment-editor" inert={isLocked || Boolean(sending)}>
        <TextareaAddEditMode
          editedValue={content.body}
          savedAttachments={content.attachments}
          placeholder={`${placeholderText}...`}
          autofocus={autofocus && 'end'}
          onChange={changeText}
        />
        <FileAttachmentsAddEditMode editedItems={content.attachments} onChange={changeFiles} />
        <StyledActions>
          {userCanNotifyRoom && (
            <ShowHideWrapper id="post-notification-options">
              <Checkbox
                inlineLabel
                label={<Translate id="notify_loop" />}
                checked={notifyRoom}
                onChange={onSetNotifyRoom}
              />
            </ShowHideWrapper>
          )}
          <StyledButtons>{children}</StyledButtons>
        </StyledActions>
      </StyledWriter>
      {sending && <PublishingToast message={sending} isUnknown={isUnknown} />}
    </InFlightAttachmentsContextProvider>
  );
}

const StyledWriter = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  ${fadedWhileInert}
`;

const StyledActions = styled.div`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.5rem;
`;

const StyledButtons = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0.5rem;
  margin-inline-start: auto;
`;
