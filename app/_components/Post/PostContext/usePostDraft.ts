import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { FormDefinition } from 'app/graphql/hooks/forms/getForm';
import { canBeSent, type DraftInput } from 'app/graphql/hooks/posts/drafts/DraftInput';
import { NewerText } from 'app/graphql/hooks/posts/drafts/NewerText';
import type { useDraft } from 'app/graphql/hooks/posts/drafts/useDraft';
import { useCallback, useEffect, useLayoutEffect, useMemo } from 'react';
import { checkIfPostIsEdited } from './comparator/checkIfPostIsEdited';
import { hasWritten } from './hasWritten';
import { listShared } from './sharedTexts';
import { type EditorState, PostContextMode, type PreFilledPost, type SavedPost } from './types';

const UPDATE_TIMEOUT = 3000;

interface Options {
  draft: ReturnType<typeof useDraft>;
  state: EditorState;
  getState: () => EditorState;
  mode: PostContextMode;
  saved: SavedPost | null;
  base: SavedPost | null;
  form?: FormDefinition;
  isPrivate: boolean;
  preFilledPost?: PreFilledPost;
}

/**
 * Keeps the edits where they outlive the page: those of a draft on the server, those of a published post on the device
 * until they are published.
 */
export function usePostDraft({
  draft: { draft, status },
  state,
  getState,
  mode,
  saved,
  base,
  form,
  isPrivate,
  preFilledPost,
}: Options) {
  const isPrivateDraft = saved?.isPrivate ?? isPrivate;
  const isDraft = mode === PostContextMode.add && saved?.draft !== false;

  const save = useCallback(
    (edits: EditorState) => {
      const { id, isPublished, queue } = draft;
      const hasChanges = saved
        ? checkIfPostIsEdited({ state: edits, saved, form })
        : hasWritten(edits, preFilledPost);
      // The member has to choose first.
      const mustWait = !status.isSaving && saved && base && listShared(edits.content, base, saved).length > 0;
      if (isDraft && !mustWait) {
        // Words that were taken back may be on their way already.
        if (hasChanges || queue.getUnsaved())
          queue.save(toInput(edits, base, isPrivateDraft), id === null ? 0 : UPDATE_TIMEOUT);
      } else if (isDraft || mode === PostContextMode.edit || (mode === PostContextMode.add && isPublished)) {
        if (hasChanges) queue.save({ kind: 'changes', content: edits.content, base: base?.content }, 0);
        // Without the form nobody can tell.
        else if (form) void queue.drop();
      }
    },
    [draft, status.isSaving, saved, base, form, preFilledPost, isDraft, isPrivateDraft, mode],
  );

  useEffect(() => save(state), [save, state]);

  // Inputs tell of changes with a delay, and the page or the editor may go before that.
  const saveLastWords = useLatest(() => {
    const newest = getState();
    if (newest !== state) save(newest);
  });
  useLayoutEffect(() => {
    const leave = () => saveLastWords.current();
    window.addEventListener('pagehide', leave);
    return () => {
      window.removeEventListener('pagehide', leave);
      leave();
    };
  }, [saveLastWords]);

  const createPostDraftByTypeReturnPostId = useCallback(async () => {
    const newest = getState();
    const input = toInput(newest, base, isPrivateDraft);
    if (Object.keys(newest.content).length === 0 || !canBeSent(draft.id, input)) return undefined;
    draft.queue.save(input, 0);
    await draft.queue.flush();
    return draft.id ?? undefined;
  }, [draft, getState, base, isPrivateDraft]);

  return useMemo(
    () => ({
      createPostDraftByTypeReturnPostId,
      /** What fails here shows in `errorSaving` and is tried again. */
      createUpdatePostDraft: () =>
        createPostDraftByTypeReturnPostId().then(
          () => undefined,
          () => undefined,
        ),
      setPublishingPost: async (isPublishing: boolean) =>
        isPublishing ? draft.queue.hold() : draft.queue.release(),
      savingDraft: status.isSaving,
      errorSaving: isDraft && !(status.error instanceof NewerText) ? status.error : undefined,
      /** Brings in what was written at another device; answers the names of the texts that both have changed. */
      catchUp: () =>
        draft
          .catchUp(
            { kind: isDraft ? 'post' : 'changes', content: getState().content, base: base?.content },
            // What is published can't be taken back, so a composer always looks.
            mode === PostContextMode.add ? 0 : undefined,
          )
          .then(
            () => [],
            (error) => {
              if (error instanceof NewerText) return error.names;
              throw error;
            },
          ),
    }),
    [createPostDraftByTypeReturnPostId, draft, status, getState, base, isDraft, mode],
  );
}

/** A place or recipients that the member hasn't changed stay out of it, or they would undo a change by another device. */
function toInput(state: EditorState, post: SavedPost | null, isPrivate: boolean): DraftInput {
  const { roomId, folderId, isMoved, content, recipientUserIds, recipientEmails, changedRecipients } = state;
  const base = post?.content;
  if (!isPrivate) return { kind: 'post', content, base, ...((!post || isMoved) && { roomId, folderId }) };
  const recipients = {
    recipientUserIds: recipientUserIds && [...recipientUserIds],
    recipientEmails: recipientEmails && [...recipientEmails],
    changedRecipients,
  };
  return { kind: 'privatePost', content, base, ...((!post || changedRecipients) && recipients) };
}
