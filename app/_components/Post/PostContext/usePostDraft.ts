import { canBeSent, type DraftInput } from 'app/graphql/hooks/posts/drafts/DraftInput';
import type { useDraft } from 'app/graphql/hooks/posts/drafts/useDraft';
import { useCallback, useEffect, useMemo } from 'react';
import { type EditorState, PostContextMode, type SavedPost } from './types';

const UPDATE_TIMEOUT = 3000;

interface Options {
  draft: ReturnType<typeof useDraft>;
  state: EditorState;
  getState: () => EditorState;
  mode: PostContextMode;
  saved: SavedPost | null;
  isPrivate: boolean;
  isPostEdited: boolean;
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
  isPrivate,
  isPostEdited,
}: Options) {
  const isPrivateDraft = saved?.isPrivate ?? isPrivate;
  const isDraft = mode === PostContextMode.add && saved?.draft !== false;
  const isSaved = saved !== null;

  useEffect(() => {
    const hasChanges = isSaved ? isPostEdited : Object.keys(state.content).length > 0;
    const { queue } = draft;
    // Words that were taken back may be on their way already.
    if (!hasChanges && !queue.getStatus().hasUnsaved) return;
    if (isDraft) queue.save(toInput(state, isPrivateDraft), draft.id === null ? 0 : UPDATE_TIMEOUT);
    else if (mode === PostContextMode.edit) queue.save({ kind: 'changes', content: state.content }, 0);
  }, [draft, state, isSaved, isPostEdited, isDraft, isPrivateDraft, mode]);

  const createPostDraftByTypeReturnPostId = useCallback(async () => {
    const newest = getState();
    const input = toInput(newest, isPrivateDraft);
    if (Object.keys(newest.content).length === 0 || !canBeSent(draft.id, input)) return undefined;
    draft.queue.save(input, 0);
    await draft.queue.flush();
    return draft.id ?? undefined;
  }, [draft, getState, isPrivateDraft]);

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
      errorSaving: status.error,
    }),
    [createPostDraftByTypeReturnPostId, draft, status],
  );
}

function toInput(state: EditorState, isPrivate: boolean): DraftInput {
  const { roomId, folderId, content, recipientUserIds, recipientEmails } = state;
  if (!isPrivate) return { kind: 'post', roomId, folderId, content };
  return {
    kind: 'privatePost',
    content,
    recipientUserIds: recipientUserIds && [...recipientUserIds],
    recipientEmails: recipientEmails && [...recipientEmails],
  };
}
