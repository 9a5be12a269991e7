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

/** Publishes the post and closes the composer. After an error, the composer keeps everything as it was. */
export function usePublishPostWithinPostContext() {
  const editor = useLatest(usePostContextState());
  const { isPublishing, setPublishing } = useComposerContext();
  const toggleRightDrawer = useDrawerContext()?.toggleRightDrawer;
  const { sendPost, isUnknown } = useSendPost();
  const { enqueueError } = useErrorSnackbar();
  const [error, setError] = useState<{ message: string } | null>(null);
  const isRunning = useRef(false);
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const publishPostWithinContext = useCallback(
    async (event: SyntheticEvent, onSuccess?: OnPublished) => {
      // A second click must not publish twice.
      if (isRunning.current) return false;
      isRunning.current = true;
      const { validatePost, checkForConflicts, setPublishingPost, translateAndSetValidationErrors } =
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
        // Pauses saving first: a save in flight would look like a change on another device.
        await setPublishingPost(true);
        if (!(await checkForConflicts())) return false;
        const postId =
          editor.current.getState().postId ?? (await editor.current.createPostDraftByTypeReturnPostId());
        if (!postId) {
          fail(NO_DRAFT);
          return undefined;
        }
        const post = await sendPost(postId, editor.current);
        // If the response arrives late, the member may have closed the composer already.
        if (!isMounted.current) return undefined;
        toggleRightDrawer?.({ open: false })(event);
        onSuccess?.({ postId: post.id, roomId: post.room?.id });
      } catch (failure) {
        if (!translateAndSetValidationErrors(failure)) fail(explain(failure));
      } finally {
        isRunning.current = false;
        setPublishing(false);
        void setPublishingPost(false);
        // While disabled, the composer can't keep the focus.
        window.setTimeout(() => control instanceof HTMLElement && control.focus());
      }
      return undefined;
    },
    [editor, setPublishing, sendPost, toggleRightDrawer, enqueueError],
  );

  return { publishPostWithinContext, loading: isPublishing, isUnknown, error };
}

/** The server's reason for rejecting the post is shown; messages of network errors aren't. */
const explain = (failure: unknown) =>
  CombinedGraphQLErrors.is(failure) ? `${FAILED} ${failure.message}` : FAILED;
