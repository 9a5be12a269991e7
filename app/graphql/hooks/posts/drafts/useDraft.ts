import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { canBeSent, type DraftInput, isChange } from './DraftInput';
import { ownerOf } from './keptDrafts';
import { type Draft, type DraftWriter, letGo, lookAfter, openDraft } from './openDraft';
import { useDraftServer } from './useDraftServer';

interface Options extends DraftWriter {
  /** Of the post or comment; null for one that the server doesn't have yet. */
  id: number | null;
  isComment?: boolean;
  /** Tells of a text that was left behind before the server had it whether to go on with it. */
  takes?: (unsaved: DraftInput) => boolean;
}

/**
 * Saves what is being written. `draft.queue.save` takes every change; what the server hasn't got yet stays on the
 * device, over a reload and the end of the session, and is tried again.
 */
export function useDraft({ id, isComment = false, takes, onSaved, onFound }: Options) {
  const server = useDraftServer();
  const { data: user } = useUser();
  const options = { isComment, owner: user ? ownerOf(user.id) : null, server };
  const latest = useLatest({ options, onSaved, onFound });
  const [draft, setDraft] = useState(() => openDraft({ ...options, id }, takes));
  const status = useSyncExternalStore(draft.queue.subscribe, draft.queue.getStatus);

  useEffect(() => {
    lookAfter(draft);
    draft.writer = {
      onSaved: (...save) => latest.current.onSaved(...save),
      onFound: (...found) => latest.current.onFound?.(...found),
    };
    return () => {
      draft.writer = undefined;
      close(draft);
    };
  }, [draft, latest]);

  /** From now on another post or comment is written; answers its draft. */
  const begin = useCallback(
    (nextId: number | null) => {
      const next = openDraft({ ...latest.current.options, id: nextId });
      setDraft(next);
      return next;
    },
    [latest],
  );
  return { draft, status, begin };
}

/** Nobody changes it any more, so it is saved at once. What was never enough for a draft has been given up. */
function close(draft: Draft) {
  const { id, queue } = draft;
  const unsaved = queue.getUnsaved();
  if (unsaved && canBeSent(id, unsaved)) return queue.retry();
  if (unsaved && isChange(unsaved)) return;
  void queue.drop();
  letGo(draft);
}
