/*
 * Edits a published comment in place. `useCommentEdit` takes the saved comment and returns the
 * edited content with its state, which the editor displays, while this component decides what the
 * buttons allow. In a conflict, the saved version appears below the editor for the member to
 * choose, and updating is disabled until then.
 */
import { Button } from 'app/_components/FormElements';
import { TextChoice } from 'app/_components/Post/TextChoice';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useEffect } from 'react';
import { CommentContentViewMode } from './CommentContentViewMode';
import { useOwnComment } from './CommentContext';
import { CommentEditor } from './CommentEditor';
import { useGlobalCommentContext } from './GlobalCommentContext';
import { SendCommentButton } from './SendCommentButton';
import { useCommentEdit } from './useCommentEdit';

/** The form that replaces a published comment while it is being edited. */
export function CommentContentEditMode() {
  const { saved } = useOwnComment();
  const { closeComment, setIsGlobalEdited, notifyPolicy } = useGlobalCommentContext();
  // Whatever isn't named here ends up in `written` and is passed to the editor as props, so a new
  // field of the hook reaches the editor too unless it is taken out.
  const { editorKey, hasChanged, hasConflict, resolveConflict, publish, loading, ...written } =
    useCommentEdit(saved);
  const updatingText = useTranslate({ id: 'updating_comment' });

  // Tells the global context whether there are unsaved changes. The cleanup resets the flag on
  // unmount; without it, the flag could stay set after the form is gone.
  useEffect(() => {
    setIsGlobalEdited(hasChanged);
    return () => setIsGlobalEdited(false);
  }, [hasChanged, setIsGlobalEdited]);

  return (
    <>
      <CommentEditor
        key={editorKey}
        {...written}
        placeholder="type_your_comment"
        autofocus
        sending={loading && `${updatingText}...`}
      >
        <Button
          tertiary
          width="auto"
          text={<Translate id={hasChanged ? 'discard_updates' : 'cancel'} />}
          onClick={() => closeComment()}
        />
        <SendCommentButton
          label="update_comment"
          disabled={!hasChanged || hasConflict}
          onClick={async () => {
            // A falsy result keeps the form open, with the member's text still in it.
            if (await publish(notifyPolicy)) closeComment({ isEnded: true });
          }}
        />
      </CommentEditor>
      {hasConflict && (
        <TextChoice onChoose={resolveConflict}>
          <CommentContentViewMode />
        </TextChoice>
      )}
    </>
  );
}
