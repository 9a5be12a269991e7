/*
 * Clones a post on the server and passes the result to the composer as prefilled content. A
 * persistent toast spans the wait, and a failure ends in an error toast rather than a rejected
 * promise.
 */
import { AddPostType } from 'app/_components/Post/AddPostType';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useClonePost as useClonePostMutation } from 'app/graphql/hooks/posts/mutations/useClonePost';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useOpenComposer } from 'app/navigation/useOpenComposer';
import { useSnackbar } from 'notistack';
import type { SyntheticEvent } from 'react';

/**
 * Opens the composer with a copy of the post. The toast's key adds a backdrop that covers the page until the copy is
 * ready.
 */
export function useClonePost({ post }: { post: SavedPost }) {
  const { clonePost: makeCopy } = useClonePostMutation({ postId: post.id });
  const openComposer = useOpenComposer();
  const { translate } = useTranslation();
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();

  const clonePost = async (event: SyntheticEvent) => {
    const toast = enqueueSnackbar(translate('cloning_post'), { key: 'showBackdrop', persist: true });
    try {
      const copy = (await makeCopy()).data?.clonePost;
      // A response without a copy opens nothing, and the toast below is still closed.
      if (copy) openComposer({ type: AddPostType.Regular, preFilledPost: copy }, event);
    } catch (error) {
      enqueueError((error as Error).message);
    }
    // Reached after success and failure alike, because the catch above doesn't rethrow. The toast
    // is persistent, so it would otherwise stay, and its backdrop with it.
    closeSnackbar(toast);
  };
  return { clonePost };
}
