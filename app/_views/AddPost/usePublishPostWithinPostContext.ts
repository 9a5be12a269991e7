import { CombinedGraphQLErrors } from '@apollo/client';
import { usePostContextState } from 'app/_components/Post/PostContext/usePostContextState';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useDrawerContext } from 'app/navigation/DrawerContext';
import { type SyntheticEvent, useCallback, useEffect, useRef, useState } from 'react';
import { useComposerContext } from './ComposerContext';
import { useSendPost } from './useSendPost';

export type OnPublished = (post: { postId: number; roomId?: number }) => void;

const NO_DRAFT = 'Error creating post draft. Please verify that post has any content.';
const FAILED = 'Error publishing post.';

/** Publishes what the composer holds and closes it; whatever goes wrong, everything stays as it was typed. */
export function usePublishPostWithinPostContext() {
  const editor = useLatest(usePostContextState());
  const { isPublishing, setPublishing } = useComposerContext();
  const toggleRightDrawer = useDrawerContext()?.toggleRightDrawer;
  const { sendPost, isUnknown } = useSendPost();
  const { enqueueError } = useErrorSnackbar();
  const [error, setError] = useState<{ message: string } | null>(null);
  const isRunning = useRef(false);
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const publishPostWithinContext = useCallback(
    async (event: SyntheticEvent, onSuccess?: OnPublished) => {
      // A second press while the first is on its way must not publish twice.
      if (isRunning.current) return false;
      isRunning.current = true;
      const { validatePost, bringUpToDate, setPublishingPost, translateAndSetValidationErrors } =
        editor.current;
      const fail = (message: string) => {
        setError({ message });
        enqueueError(message);
      };
      setError(null);
      const control = document.activeElement;
      try {
        if (!(await validatePost())) return false;
        setPublishing(true);
        // First, since a save that is in flight would look like another device's.
        await setPublishingPost(true);
        if (!(await bringUpToDate())) return false;
        const postId =
          editor.current.getState().postId ?? (await editor.current.createPostDraftByTypeReturnPostId());
        if (!postId) {
          fail(NO_DRAFT);
          return undefined;
        }
        const post = await sendPost(postId, editor.current);
        // Nobody waits for a lost answer, and whoever has left stays where they are.
        if (!isHere.current) return undefined;
        toggleRightDrawer?.({ open: false })(event);
        onSuccess?.({ postId: post.id, roomId: post.room?.id });
      } catch (failure) {
        if (!translateAndSetValidationErrors(failure)) fail(explain(failure));
      } finally {
        isRunning.current = false;
        setPublishing(false);
        void setPublishingPost(false);
        // Nothing in the composer could keep the focus meanwhile.
        window.setTimeout(() => control instanceof HTMLElement && control.focus());
      }
      return undefined;
    },
    [editor, setPublishing, sendPost, toggleRightDrawer, enqueueError],
  );

  return { publishPostWithinContext, loading: isPublishing, isUnknown, error };
}

/** A refusal comes with its reason; what the network says about itself helps nobody. */
const explain = (failure: unknown) =>
  CombinedGraphQLErrors.is(failure) ? `${FAILED} ${failure.message}` : FAILED;
