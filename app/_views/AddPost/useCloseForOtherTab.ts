/*
 * Listens for claims on the saved draft while the composer is mounted. After a claim, the draft is
 * saved first, and then the composer closes without confirmation and a lasting message explains
 * why.
 */
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';
import { useEffect } from 'react';
import { listenForClaims } from './draftTabs';
import { useCloseCheck } from './useCloseCheck';

/** Saves the draft and closes the composer when the member opens the same draft in another tab. */
export function useCloseForOtherTab() {
  const { saved, createUpdatePostDraft } = usePostContextState();
  const { leaveComposer } = useCloseCheck();
  const { enqueueSnackbar } = useSnackbar();
  const explanation = useTranslate({ id: 'draft_continued_elsewhere' });
  // The listener stays registered while the post id is the same. This ref lets it call the
  // functions of the latest render.
  const latest = useLatest({
    save: createUpdatePostDraft,
    giveUp: () => {
      leaveComposer();
      enqueueSnackbar(explanation, { persist: true });
    },
  });
  const postId = saved?.id;
  useEffect(() => {
    if (postId === undefined) return;
    return listenForClaims(
      postId,
      () => latest.current.save(),
      () => latest.current.giveUp(),
    );
  }, [postId, latest]);
}
