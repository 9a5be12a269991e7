import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { canBeSent } from './DraftInput';
import { ownerOf } from './keptDrafts';
import { type Draft, openDraft, type SavedDraft } from './openDraft';
import { useSendDraft } from './useSendDraft';

interface Options {
  /** Of the post or comment; null for one that the server doesn't have yet. */
  id: number | null;
  isComment?: boolean;
  /** Begins with the text that was left on the device because there was never enough for a draft. */
  takesLeftover?: boolean;
  /** Hears what the server made of each save. */
  onSaved: (saved: SavedDraft) => void;
}

/**
 * Saves what is being written. `draft.queue.save` takes every change; what the server hasn't got yet stays on the
 * device, over a reload and the end of the session, and is tried again.
 */
export function useDraft({ id, isComment = false, takesLeftover = false, onSaved }: Options) {
  const send = useSendDraft();
  const { data: user } = useUser();
  const options = { isComment, owner: user ? ownerOf(user.id) : null, send };
  const latest = useLatest({ options, onSaved });
  const [draft, setDraft] = useState(() => openDraft({ ...options, id }, takesLeftover));
  const status = useSyncExternalStore(draft.queue.subscribe, draft.queue.getStatus);

  useEffect(() => {
    draft.onSaved = (saved) => latest.current.onSaved(saved);
    return () => {
      draft.onSaved = () => undefined;
      close(draft);
    };
  }, [draft, latest]);

  /** From now on another post or comment is written. */
  const begin = useCallback(
    (nextId: number | null) => setDraft(openDraft({ ...latest.current.options, id: nextId })),
    [latest],
  );
  return { draft, status, begin };
}

/** Nobody changes it any more, so it is saved at once. What was never enough for a draft has been given up. */
function close(draft: Draft) {
  const { id, queue } = draft;
  const unsaved = queue.getUnsaved();
  if (unsaved && canBeSent(id, unsaved)) queue.retry();
  else if (unsaved?.kind !== 'changes') void queue.drop();
}
