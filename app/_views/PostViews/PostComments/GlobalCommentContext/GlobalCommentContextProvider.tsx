/*
 * Coordinates what is being written in a post's thread and shares it through two contexts.
 * `openComment` and `closeComment` move the one composer or change which comment is edited, and
 * ask first where text would be lost. The composer has a context of its own because it changes
 * with the text, while the other value stays the same during typing. The loaded thread is compared
 * with this state, so that ids of vanished comments are dropped and drafts continued or published
 * elsewhere reach the composer.
 */
import { NotifyPolicy } from '__generated__/globalTypes';
import { ModalType, useModal } from 'app/_components/Modals';
import { usePostContextState } from 'app/_components/Post';
import { ModeTypes } from 'app/_components/Post/CommentContext';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCommentsNavigation } from 'app/_views/PostViews/PostComments/CommentsNavigationContext';
import { focusComment } from 'app/_views/PostViews/PostComments/commentElement';
import { useTextInProgress } from 'app/_views/PostViews/TextInProgressContext';
import { endDraft } from 'app/graphql/hooks/posts/drafts/openDraft';
import type { usePostComments } from 'app/graphql/hooks/posts/query/usePostComments';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { type ReactNode, useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { useCommentDraft } from './useCommentDraft';
import { ComposerContext } from './useComposer';
import { GlobalCommentContext, type GlobalCommentContextValue } from './useGlobalCommentContext';

interface ProviderProps {
  postId: number;
  thread: Pick<ReturnType<typeof usePostComments>, 'commentDrafts' | 'findComment'>;
  children: ReactNode;
}

/** Holds what the member is writing below a post: one new comment or reply, or one edit. */
export function GlobalCommentContextProvider({ postId, thread, children }: ProviderProps) {
  const { isAdmin } = usePostContextState();
  const { scrollIntoView } = useCommentsNavigation();
  const composer = useCommentDraft({ postId });
  const [editedId, setEditedId] = useState<number | null>(null);
  const [isGlobalEdited, setIsGlobalEdited] = useState(false);
  const [notifyRoom, setNotifyRoom] = useState(false);
  useTextInProgress(composer.hasContent || isGlobalEdited);
  useListedDraft({ composer, thread, isFree: editedId === null });
  // While `commentDrafts` is `false`, no id counts as gone, so a comment that can't be found then
  // isn't mistaken for a deleted one.
  const isGone = (id: number | null) =>
    id !== null && thread.commentDrafts !== false && !thread.findComment(id);
  // Set during rendering, so React renders again before the children see the old id. This can't
  // loop, since null is never gone.
  if (isGone(editedId)) setEditedId(null);
  const isParentGone = isGone(composer.parentId);

  const askToDiscard = useConfirmDiscard();
  // Lets the memoized actions read current state without depending on it. Otherwise each change of
  // the text would create new actions and rerender all users of the context.
  const latest = useLatest({ composer, editedId, isGlobalEdited, askToDiscard, scrollIntoView });
  // Moves a reply to the end of the thread if its parent comment is deleted.
  useEffect(() => {
    const { moveTo, hasContent } = latest.current.composer;
    // An empty composer moves too, but isn't marked as moved by the member.
    if (isParentGone) moveTo(null, hasContent);
  }, [isParentGone, latest]);
  const actions = useMemo(() => {
    const endEdit = () => {
      // Deletes the unpublished changes that are stored on the device.
      const { editedId } = latest.current;
      // `open` calls this even if nothing is being edited.
      if (editedId === null) return;
      endDraft(editedId, { isComment: true });
      setEditedId(null);
      focusComment(editedId);
    };
    const openComment: GlobalCommentContextValue['openComment'] = (commentId, mode) => {
      const { composer, isGlobalEdited, askToDiscard, scrollIntoView } = latest.current;
      const isReply = mode === ModeTypes.add;
      const open = () => {
        endEdit();
        // Reads `latest` again, since `open` may run after a confirmation, when discarding has
        // already replaced the composer captured above.
        if (isReply) latest.current.composer.moveTo(commentId);
        else setEditedId(commentId);
      };
      // Replying to comment 5 with the composer already below 5 just scrolls there. Otherwise,
      // changes to an edited comment are asked about first, then the text in the composer. A text
      // from before the page was opened moves along to the new parent without a question, but
      // starting an edit still asks about it.
      if (isReply && composer.parentId === commentId) scrollIntoView();
      else if (isGlobalEdited) askToDiscard('comment_updates', open);
      else if (composer.hasContent && !(isReply && composer.isResumed))
        askToDiscard('comment_draft', composer.discard, open);
      else open();
    };
    const closeComment: GlobalCommentContextValue['closeComment'] = ({ isEnded } = { isEnded: false }) => {
      const { editedId, isGlobalEdited, askToDiscard, composer } = latest.current;
      // Without an edit, nothing is lost: the composer returns to the end of the thread with its
      // text, so there is no question.
      if (editedId === null) {
        if (composer.parentId !== null) focusComment(composer.parentId);
        composer.moveTo(null, false);
      } else if (isGlobalEdited && !isEnded) askToDiscard('comment_updates', endEdit);
      else endEdit();
    };
    return { openComment, closeComment };
  }, [latest]);

  // An edit takes precedence over a reply. With an empty composer below comment 5 and comment 8
  // being edited, this is 8, and 5 again once the edit ends.
  const activeCommentId = editedId ?? composer.parentId;
  const globalMode = editedId !== null ? ModeTypes.edit : ModeTypes.add;
  const value = useMemo(
    () =>
      ({
        ...actions,
        activeCommentId,
        globalMode,
        setIsGlobalEdited,
        userCanNotifyRoom: isAdmin,
        notifyRoom,
        onSetNotifyRoom: (event) => setNotifyRoom(event.target.checked),
        notifyPolicy: notifyRoom ? NotifyPolicy.allMembers : NotifyPolicy.standard,
      }) satisfies GlobalCommentContextValue,
    [actions, activeCommentId, globalMode, isAdmin, notifyRoom],
  );
  return (
    <GlobalCommentContext value={value}>
      <ComposerContext value={composer}>{children}</ComposerContext>
    </GlobalCommentContext>
  );
}

/** Continues a draft that the member started elsewhere, and ends one that was published elsewhere. */
function useListedDraft({
  composer,
  thread: { commentDrafts, findComment },
  isFree,
}: Pick<ProviderProps, 'thread'> & { composer: ReturnType<typeof useCommentDraft>; isFree: boolean }) {
  const own = composer.draftId === null ? undefined : findComment(composer.draftId);
  // `isPublishing` excludes a draft that this page is publishing right now, since `publish` clears
  // the composer itself.
  const published = own && !own.draft && !composer.isPublishing ? own : undefined;
  // A listed draft is taken over only if it would replace nothing: no edit is open, the composer
  // is empty, and the draft is neither the current one nor one discarded here that the server
  // still lists.
  const isListedFree =
    commentDrafts &&
    commentDrafts.id !== composer.draftId &&
    !composer.isDiscarded(commentDrafts.id) &&
    isFree &&
    !composer.hasContent;
  const listed = isListedFree ? commentDrafts : undefined;

  const latest = useLatest({ composer, findComment });
  // A layout effect, so that no input gets into the editor that is about to unmount.
  useLayoutEffect(() => {
    const { composer, findComment } = latest.current;
    // A draft whose parent isn't in the thread continues at the end of it, as a comment on the
    // post.
    if (published) composer.detachPublishedDraft(published);
    else if (listed) composer.continueDraft(listed, findComment(listed.parentId) ? listed.parentId : null);
  }, [published, listed, latest]);
}

/**
 * The keys are also part of the translation ids: `comment_draft` gives the title
 * `discard_comment_draft` and the message `discard_comment_draft_message`. The values are the ids
 * of the button texts.
 */
const CONFIRMATIONS = {
  comment_draft: 'discard_draft',
  comment_updates: 'discard_comment_updates',
} as const;

/** Asks for confirmation before written text is discarded. */
function useConfirmDiscard() {
  const { openModal } = useModal();
  return useCallback(
    (what: keyof typeof CONFIRMATIONS, confirmAction: () => unknown, onDone?: () => void) =>
      openModal(
        ModalType.confirmAction,
        { title: <Translate id={`discard_${what}`} /> },
        {
          message: <Translate id={`discard_${what}_message`} />,
          confirmButtonText: <Translate id={CONFIRMATIONS[what]} />,
          confirmAction,
          onDone,
        },
      ),
    [openModal],
  );
}
