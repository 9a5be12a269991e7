import { useApolloClient } from '@apollo/client/react';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { updateThread } from 'app/graphql/hooks/posts/updateThread';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useSnackbar } from 'notistack';
import { useCallback, useEffect } from 'react';
import { canBeSent, type DraftInput, isCommentInput } from './DraftInput';
import { isAlreadyPublished } from './findDraft';
import { forget, type KeptDraft, keep, ownerOf } from './keptDrafts';
import { listStoredDrafts, makeDraft, retryDrafts, untrackDraft } from './openDraft';
import { useDraftServer } from './useDraftServer';
import { useTakeOver } from './useTakeOver';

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
    (kept: KeptDraft<DraftInput>) => {
      const { id, input } = kept;
      const draft = makeDraft({ id, isComment: isCommentInput(input), owner, server }, kept);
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
        keep(setAside(kept));
        void isAlreadyPublished(client, id, input).then((isThere) =>
          isThere ? forget(kept.key) : enqueueError(error?.message),
        );
      });
    },
    [client, owner, server, savedText, enqueueSnackbar, enqueueError],
  );

  useTakeOver(owner, () => {
    for (const kept of listStoredDrafts(owner)) {
      if (canBeSent(kept.id, kept.input)) resume(kept);
    }
  });
  useEffect(() => {
    window.addEventListener('online', retryDrafts);
    return () => window.removeEventListener('online', retryDrafts);
  }, []);
}

/** A rejected text waits for the member: in the editor of the published post, or in the next new post. */
function setAside(kept: KeptDraft<DraftInput>): KeptDraft<DraftInput> {
  const { id, input } = kept;
  if (isCommentInput(input)) return kept;
  if (id !== null) return { ...kept, input: { ...input, kind: 'changes' } };
  return { ...kept, input: { kind: 'privatePost', content: input.content } };
}
