/*
 * Renders the composer for a new comment or a reply. The draft and its state come from
 * `useComposer`: the editor gets them as props, and the buttons and messages around it depend on
 * the same object. Once there is content, the member can discard or publish it, the latter with
 * the notification policy of the global comment context. If a newer version of the draft turns up,
 * sending is disabled until the conflict is resolved.
 */
import { Error as ErrorBox } from 'app/_components/elements';
import { Button } from 'app/_components/FormElements';
import { StoredText } from 'app/_components/Post/fieldTypes/StoredText';
import { TextChoice } from 'app/_components/Post/TextChoice';
import { useFailureToast } from 'app/_components/ToastNotifications/useFailureToast';
import { CommentEditor } from 'app/_views/PostViews/PostComments/CommentEditor';
import { useGlobalCommentContext } from 'app/_views/PostViews/PostComments/GlobalCommentContext';
import { useComposer } from 'app/_views/PostViews/PostComments/GlobalCommentContext/useComposer';
import { SendCommentButton } from 'app/_views/PostViews/PostComments/SendCommentButton';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { fadeIn } from 'app/theme/fadeIn';
import styled from 'app/theme/styled';

/** The comment composer. With `inner`, it is below a comment and writes a reply. */
export function AddNewComment({ inner = false }: { inner?: boolean }) {
  const composer = useComposer();
  // The discard button's handler ends in an empty `catch` because nothing awaits its promise, and
  // a rejection would otherwise go unhandled.
  const toastFailure = useFailureToast();
  const { notifyPolicy, closeComment } = useGlobalCommentContext();
  // A new `editorKey` remounts the editor. The props after the spread win over fields of the same
  // name in `composer`. Cancel and discard exclude each other: an empty reply can be cancelled,
  // one with content can be discarded, and an empty top-level composer offers neither. A resumed
  // reply isn't a target, so the page's comment buttons don't lead to it.
  return (
    <StyledComposer>
      <CommentEditor
        key={composer.editorKey}
        {...composer}
        placeholder={inner ? 'type_your_reply' : 'type_your_comment'}
        autofocus={composer.wasMoved}
        isTarget={!(inner && composer.isResumed)}
        isLocked={composer.isDiscarding}
        sending={composer.isPublishing && `Posting ${inner ? 'reply' : 'comment'}...`}
      >
        {inner && !composer.hasContent && (
          <Button tertiary width="auto" text={<Translate id="cancel" />} onClick={() => closeComment()} />
        )}
        {composer.hasContent && (
          <Button
            tertiary
            width="auto"
            text={<Translate id="discard_draft" />}
            loading={composer.isDiscarding}
            onClick={() => void toastFailure(composer.discard()).catch(() => undefined)}
          />
        )}
        <SendCommentButton
          label={inner ? 'post_reply' : 'post_comment'}
          disabled={!composer.hasContent || composer.newer !== undefined}
          onClick={() => composer.publish(notifyPolicy)}
        />
      </CommentEditor>
      {composer.newer && (
        <TextChoice onChoose={composer.resolveConflict}>
          <StoredText
            text={composer.newer.body}
            inlineAttachments={composer.newer.attachments ?? undefined}
          />
        </TextChoice>
      )}
      {composer.rejection && <ErrorBox error={composer.rejection} />}
    </StyledComposer>
  );
}

/**
 * The fade-in runs when the composer mounts, but not when a new key replaces just the editor
 * inside it.
 */
const StyledComposer = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  animation: ${fadeIn} 350ms;
`;
