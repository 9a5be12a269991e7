import { Button } from 'app/_components/FormElements';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useEffect } from 'react';
import { useOwnComment } from './CommentContext';
import { CommentWriter } from './CommentWriter';
import { useGlobalCommentContext } from './GlobalCommentContext';
import { SendCommentButton } from './SendCommentButton';
import { useCommentEdit } from './useCommentEdit';

/** The form in place of a published comment that is being changed. */
export function CommentContentEditMode() {
  const { saved } = useOwnComment();
  const { closeComment, setIsGlobalEdited, notifyPolicy } = useGlobalCommentContext();
  const { hasChanged, publish, loading, ...written } = useCommentEdit(saved);
  const updatingText = useTranslate({ id: 'updating_comment' });

  useEffect(() => {
    setIsGlobalEdited(hasChanged);
    return () => setIsGlobalEdited(false);
  }, [hasChanged, setIsGlobalEdited]);

  return (
    <CommentWriter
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
        disabled={!hasChanged}
        onClick={async () => {
          if (await publish(notifyPolicy)) closeComment({ isEnded: true });
        }}
      />
    </CommentWriter>
  );
}
