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
  /** What the device has kept of the changes was made to this content. */
  keptBase?: SavedPost['content'];
  /** A save of the draft is on its way, so the record may know it already. */
  isSaving: boolean;
  getState: () => EditorState;
  dispatch: (action: PostContextAction) => void;
}

/**
 * The post as the member's changes take it for granted. It can be changed meanwhile, by somebody else or at another
 * device: what has become of its files and recipients goes into the edited lists, and of a text that both have changed
 * the older form stays here until the member has chosen.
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
      // With the last key pressed.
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

  /** Changes go on that were made to the post when its content was this; without one they begin anew. */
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

  /** Of a text that both have changed, the member takes the newer form or goes on with their own. */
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
