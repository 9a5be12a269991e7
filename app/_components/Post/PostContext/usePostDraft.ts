import { useLatest } from 'app/_helpers/hooks/useLatest';
import { DraftConflictError } from 'app/graphql/hooks/posts/drafts/DraftConflictError';
import { canBeSent } from 'app/graphql/hooks/posts/drafts/DraftInput';
import type { useDraft } from 'app/graphql/hooks/posts/drafts/useDraft';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef } from 'react';
import { type EditedPost, queueEdits, toInput } from './queueEdits';
import { type EditorState, PostContextMode } from './types';

interface Options extends EditedPost {
  draft: ReturnType<typeof useDraft>;
  state: EditorState;
  getState: () => EditorState;
}

/** Saves the edits of a draft on the server, and those of a published post on the device until they are published. */
export function usePostDraft({ draft: { draft, status }, state, getState, ...post }: Options) {
  const { mode, saved, form, isPrivate, preFilledPost } = post;
  const latest = useLatest(post);
  const queued = useRef(state);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each change of the edits or the post
  useEffect(() => {
    queued.current = state;
    queueEdits(draft, state, latest.current);
  }, [draft, state, mode, saved, form, isPrivate, preFilledPost]);

  // Inputs report changes with a delay, and the editor may unmount or the page close before the effect runs.
  const saveOnLeave = useLatest(() => {
    const newest = getState();
    if (newest !== queued.current) queueEdits(draft, newest, post);
  });
  useLayoutEffect(() => {
    const leave = () => saveOnLeave.current();
    window.addEventListener('pagehide', leave);
    return () => {
      window.removeEventListener('pagehide', leave);
      leave();
    };
  }, [saveOnLeave]);

  const createPostDraftByTypeReturnPostId = useCallback(async () => {
    const newest = getState();
    const input = toInput(newest, latest.current);
    if (Object.keys(newest.content).length === 0 || !canBeSent(draft.id, input)) return undefined;
    draft.queue.save(input, 0);
    await draft.queue.flush();
    return draft.id ?? undefined;
  }, [draft, getState, latest]);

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
        isPublishing ? draft.queue.pause() : draft.queue.resume(),
      savingDraft: status.isSaving,
      errorSaving:
        mode === PostContextMode.add &&
        saved?.draft !== false &&
        !(status.error instanceof DraftConflictError)
          ? status.error
          : undefined,
      /** Fetches changes that were made elsewhere. Resolves to the names of the texts with a conflict. */
      checkForChanges: async () => {
        const merge = await draft.checkForChanges(toInput(getState(), latest.current), 0);
        try {
          // The member publishes next. If there is no response, this is what may have been saved.
          const input = merge(toInput(getState(), latest.current));
          if (draft.id !== null) draft.unanswered = input;
          return [];
        } catch (error) {
          if (error instanceof DraftConflictError) return error.names;
          throw error;
        }
      },
    }),
    [createPostDraftByTypeReturnPostId, draft, status, getState, latest, mode, saved],
  );
}
