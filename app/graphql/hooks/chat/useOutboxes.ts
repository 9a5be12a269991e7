import { useApolloClient } from '@apollo/client/react';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { listDraftsOfTab, ownerOf, type StoredDraft } from 'app/graphql/hooks/posts/drafts/storedDrafts';
import { useAdoptOrphanedDrafts } from 'app/graphql/hooks/posts/drafts/useAdoptOrphanedDrafts';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { describeReverted } from 'app/graphql/polyfill/useMutationWithOptimisticResponse';
import { useCallback, useMemo } from 'react';
import { deliverMessage } from './deliverMessage';
import { outboxOf, type Unsent } from './outbox';

function useOutboxes() {
  const client = useApolloClient();
  const { enqueueError } = useErrorSnackbar();
  const { data: user } = useUser();
  // A prefix that keeps chats apart from the member's drafts.
  const owner = user ? `chats of ${ownerOf(user.id)}` : null;
  const openOutbox = useCallback(
    (roomId: number) =>
      outboxOf(owner ?? '', roomId, async (delivery) => {
        const refusal = await deliverMessage(client, roomId, delivery);
        if (refusal) enqueueError(describeReverted(refusal));
        return !refusal;
      }),
    [client, enqueueError, owner],
  );
  return { owner, openOutbox };
}

/** What the signed-in member has written in a chat and the server hasn't confirmed. */
export function useOutbox(roomId: number) {
  const { openOutbox } = useOutboxes();
  return useMemo(() => openOutbox(roomId), [openOutbox, roomId]);
}

/** Sends messages that closed pages have left unsent. Used once, in the app shell. */
export function useResumeMessages() {
  const { owner, openOutbox } = useOutboxes();
  useAdoptOrphanedDrafts(owner, () => {
    const left = owner ? (listDraftsOfTab(owner) as StoredDraft<Unsent>[]) : [];
    for (const kept of left) if (kept.id !== null) openOutbox(kept.id).takeUp(kept);
  });
}
