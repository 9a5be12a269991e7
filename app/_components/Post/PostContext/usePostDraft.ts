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

/** Saves the edits of a draft on the server, and those of a published post on the device until they are published. */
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
      // The member has to resolve a conflict first.
      const mustWait = !status.isSaving && saved && base && listShared(edits.content, base, saved).length > 0;
      if (isDraft && !mustWait) {
        // The text may have been sent already before the member deleted it.
        if (hasChanges || queue.getUnsaved())
          queue.save(toInput(edits, base, isPrivateDraft), id === null ? 0 : UPDATE_TIMEOUT);
      } else if (isDraft || mode === PostContextMode.edit || (mode === PostContextMode.add && isPublished)) {
        if (hasChanges) queue.save({ kind: 'changes', content: edits.content, base: base?.content }, 0);
        // Without the form, it is unknown whether there are changes.
        else if (form) void queue.drop();
      }
    },
    [draft, status.isSaving, saved, base, form, preFilledPost, isDraft, isPrivateDraft, mode],
  );

  useEffect(() => save(state), [save, state]);

  // Inputs report changes with a delay, and the editor may unmount before that.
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
      /** Errors are shown through `errorSaving`, and the save is retried. */
      createUpdatePostDraft: () =>
        createPostDraftByTypeReturnPostId().then(
          () => undefined,
          () => undefined,
        ),
      setPublishingPost: async (isPublishing: boolean) =>
        isPublishing ? draft.queue.hold() : draft.queue.release(),
      savingDraft: status.isSaving,
      errorSaving: isDraft && !(status.error instanceof NewerText) ? status.error : undefined,
      /** Fetches changes from another device. Resolves to the names of the texts with a conflict. */
      catchUp: () =>
        draft
          .catchUp(
            { kind: isDraft ? 'post' : 'changes', content: getState().content, base: base?.content },
            // A published post can't be unpublished, so the composer always checks first.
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

/**
 * Sends the room, folder and recipients only if the member has changed them. Otherwise, they could undo a change by
 * another device.
 */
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
