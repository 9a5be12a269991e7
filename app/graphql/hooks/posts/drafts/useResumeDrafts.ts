import { useApolloClient } from '@apollo/client/react';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { updateThread } from 'app/graphql/hooks/posts/updateThread';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useSnackbar } from 'notistack';
import { useCallback, useEffect } from 'react';
import { canBeSent, type DraftInput, isCommentInput } from './DraftInput';
import { isAlreadyPublished } from './findDraft';
import { listStoredDrafts, makeDraft, retryDrafts, untrackDraft } from './openDraft';
import { ownerOf, removeStoredDraft, type StoredDraft, storeDraft } from './storedDrafts';
import { useAdoptOrphanedDrafts } from './useAdoptOrphanedDrafts';
import { useDraftServer } from './useDraftServer';

/**
 * Saves drafts of pages that were closed or reloaded, or whose session ended, before they were saved. Used once, in
 * the app shell.
 */
export function useResumeDrafts() {
  const { data: user } = useUser();
  const client = useApolloClient();
  const server = useDraftServer();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();
  const savedText = useTranslate({ id: 'kept_text_saved' });
  const owner = user ? ownerOf(user.id) : null;

  const resume = useCallback(
    (stored: StoredDraft<DraftInput>) => {
      const { id, input } = stored;
      const draft = makeDraft({ id, isComment: isCommentInput(input), owner, server }, stored);
      const stop = draft.queue.subscribe(() => {
        const { error, hasUnsaved, isRejected } = draft.queue.getStatus();
        if (hasUnsaved && !isRejected) return;
        stop();
        // The member is already editing this draft again.
        if (draft.editor) return;
        untrackDraft(draft);
        // The post may be open with an empty composer.
        if (input.kind === 'comment' && draft.id !== null)
          updateThread(client.cache, { id: draft.id, postId: input.postId });
        if (!hasUnsaved && id === null) enqueueSnackbar(savedText);
        if (!hasUnsaved) return;
        void draft.queue.drop();
        storeDraft(setAside(stored));
        void isAlreadyPublished(client, id, input).then((isThere) =>
          isThere ? removeStoredDraft(stored.key) : enqueueError(error?.message),
        );
      });
    },
    [client, owner, server, savedText, enqueueSnackbar, enqueueError],
  );

  useAdoptOrphanedDrafts(owner, () => {
    for (const stored of listStoredDrafts(owner)) {
      if (canBeSent(stored.id, stored.input)) resume(stored);
    }
  });
  useEffect(() => {
    window.addEventListener('online', retryDrafts);
    return () => window.removeEventListener('online', retryDrafts);
  }, []);
}

/** A rejected text waits for the member: in the editor of the published post, or in the next new post. */
function setAside(stored: StoredDraft<DraftInput>): StoredDraft<DraftInput> {
  const { id, input } = stored;
  if (isCommentInput(input)) return stored;
  if (id !== null) return { ...stored, input: { ...input, kind: 'changes' } };
  return { ...stored, input: { kind: 'privatePost', content: input.content } };
}
