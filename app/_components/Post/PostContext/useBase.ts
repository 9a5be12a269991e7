import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useCallback, useEffect, useState } from 'react';
import { rebaseFiles } from './rebaseFiles';
import { copyText, dropText, keepSharedTexts } from './sharedTexts';
import { type EditorState, type PostContextAction, PostContextActionType, type SavedPost } from './types';

interface Options {
  saved: SavedPost | null;
  getState: () => EditorState;
  dispatch: (action: PostContextAction) => void;
}

/**
 * The post as the member's changes take it for granted. Somebody else can change it meanwhile: what they do to files goes
 * into the edited lists, and of a text that both have changed the older form stays here until the member has chosen.
 */
export function useBase({ saved, getState, dispatch }: Options) {
  const [base, setBase] = useState(saved);
  const latest = useLatest({ base, saved });

  const rebase = useCallback(
    (before: SavedPost, now: SavedPost) => {
      const change = (content: EditorState['content']) => rebaseFiles(content, before, now);
      dispatch({ type: PostContextActionType.changeContent, change });
      setBase(keepSharedTexts(getState().content, before, now));
    },
    [getState, dispatch],
  );

  useEffect(() => {
    const before = latest.current.base;
    if (before && saved && before.id === saved.id) rebase(before, saved);
    else setBase(saved);
  }, [saved, latest, rebase]);

  /** Changes go on that were made to the post when its content was this; without one they begin anew. */
  const startFrom = useCallback(
    (content?: SavedPost['content']) => {
      const now = latest.current.saved;
      if (now) rebase(content ? { ...now, content } : now, now);
    },
    [latest, rebase],
  );

  /** Of a text that both have changed, the member takes the newer form or goes on with their own. */
  const chooseText = useCallback(
    (name: string, { isNewer }: { isNewer: boolean }) => {
      const now = latest.current.saved;
      if (!now) return;
      const change = (content: EditorState['content']) => dropText(content, name, now);
      if (isNewer) dispatch({ type: PostContextActionType.changeContent, change });
      setBase((held) => held && copyText(now, held, name));
    },
    [latest, dispatch],
  );

  return { base, startFrom, chooseText };
}
