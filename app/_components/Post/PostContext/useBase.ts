import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback, useEffect, useState } from 'react';
import { rebaseDestination } from './destination';
import { rebaseValues } from './rebaseValues';
import { copySent, copyText, dropOutdated, dropText, keepSharedTexts } from './sharedTexts';
import {
  type EditorState,
  type PostContent,
  type PostContextAction,
  PostContextActionType,
  type SavedPost,
} from './types';

interface Options {
  saved: SavedPost | null;
  /** The content that edits restored from the device are based on. */
  keptBase?: SavedPost['content'];
  /** Whether a save is in flight: the new record may already contain the edits. */
  isSaving: boolean;
  getState: () => EditorState;
  dispatch: (action: PostContextAction) => void;
}

/**
 * Keeps the version of the post that the member's edits are based on. If the post changes elsewhere, its new files
 * and recipients are merged into the edits. For texts with a conflict, the older version is kept here until the
 * member has chosen.
 */
export function useBase({ saved, keptBase, isSaving, getState, dispatch }: Options) {
  const [base, setBase] = useState(() => (saved && keptBase ? { ...saved, content: keptBase } : saved));
  const latest = useLatest({ base, saved });

  const change = useCallback(
    (edit: (content: PostContent) => PostContent) =>
      dispatch({ type: PostContextActionType.changeContent, change: edit }),
    [dispatch],
  );
  const rebase = useCallback(
    (before: SavedPost, now: SavedPost) => {
      // Includes the last key press.
      getState();
      change((content) => dropOutdated(rebaseValues(content, before, now), before, now));
      dispatch({
        type: PostContextActionType.changeDestination,
        change: (held) => rebaseDestination(held, now),
      });
      setBase(keepSharedTexts(getState().content, before, now));
    },
    [getState, change, dispatch],
  );

  useEffect(() => {
    if (isSaving) return;
    const before = latest.current.base;
    if (before && saved && before.id === saved.id) rebase(before, saved);
    else setBase(saved);
  }, [saved, isSaving, latest, rebase]);

  /** Continues edits that are based on this content. Without it, editing starts over. */
  const startFrom = useCallback(
    (content?: SavedPost['content']) => {
      const now = latest.current.saved;
      if (now) rebase(content ? { ...now, content } : now, now);
    },
    [latest, rebase],
  );

  /** Takes over the server's record after a save. Everything in it except the sent changes was changed elsewhere. */
  const acceptSaved = useCallback(
    (now: SavedPost, changes: PostContent) => {
      const before = latest.current.base;
      if (before?.id !== now.id) setBase(now);
      else rebase(copySent(now, before, changes), now);
    },
    [latest, rebase],
  );

  /** Resolves a conflict: takes the newer version of the text, or keeps the member's own. */
  const chooseText = useCallback(
    (name: string, { isNewer }: { isNewer: boolean }) => {
      const now = latest.current.saved;
      if (!now) return;
      if (isNewer) change((content) => dropText(content, name, now));
      setBase((held) => held && copyText(now, held, name));
    },
    [latest, change],
  );

  return { base, startFrom, acceptSaved, chooseText };
}
