import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useUser } from 'app/graphql/hooks/user/query/useUser';
import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import { canBeSent, type DraftInput, isPublishedEdit } from './DraftInput';
import { type Draft, type DraftEditor, openDraft, trackDraft, untrackDraft } from './openDraft';
import { ownerOf } from './storedDrafts';
import { useDraftServer } from './useDraftServer';

interface Options extends DraftEditor {
  /** The id of the post or comment; null if it isn't on the server yet. */
  id: number | null;
  isComment?: boolean;
  /** Decides whether to continue a text that was left unsaved. */
  canContinue?: (unsaved: DraftInput) => boolean;
}

/**
 * Saves a text while it is being written. Pass every change to `draft.queue.save`. Unsaved text stays on the device,
 * survives a reload and the end of the session, and is retried.
 */
export function useDraft({ id, isComment = false, canContinue, onSaved, onCheck, onDiscarded }: Options) {
  const server = useDraftServer();
  const { data: user } = useUser();
  const options = { isComment, owner: user ? ownerOf(user.id) : null, server };
  const latest = useLatest({ options, onSaved, onCheck, onDiscarded });
  const [draft, setDraft] = useState(() => openDraft({ ...options, id }, canContinue));
  const status = useSyncExternalStore(draft.queue.subscribe, draft.queue.getStatus);

  useEffect(() => {
    trackDraft(draft);
    draft.editor = {
      onSaved: (...save) => latest.current.onSaved(...save),
      onCheck: (...check) => latest.current.onCheck(...check),
      onDiscarded: (...discarded) => latest.current.onDiscarded?.(...discarded),
    };
    return () => {
      draft.editor = undefined;
      close(draft);
    };
  }, [draft, latest]);

  /** Switches to another post or comment and returns its draft. */
  const switchDraft = useCallback(
    (nextId: number | null) => {
      const next = openDraft({ ...latest.current.options, id: nextId });
      setDraft(next);
      return next;
    },
    [latest],
  );
  return { draft, status, switchDraft };
}

/**
 * Saves a draft immediately when its editor closes. One without enough content is discarded. Edits of a published post
 * stay on the device.
 */
function close(draft: Draft) {
  const { id, queue } = draft;
  const unsaved = queue.getUnsaved();
  if (unsaved && canBeSent(id, unsaved)) return queue.retry();
  if (unsaved && isPublishedEdit(unsaved)) return;
  void queue.drop();
  untrackDraft(draft);
}
