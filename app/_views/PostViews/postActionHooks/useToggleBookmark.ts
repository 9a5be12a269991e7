/*
 * Adds or removes the bookmark of a post without a confirmation, then shows a toast and refreshes
 * the lists. Errors are caught here and shown as a toast.
 */
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useRefreshLists } from 'app/_views/PostViews/useRefreshLists';
import { useBookmarkPost } from 'app/graphql/hooks/posts/mutations/useBookmarkPost';
import { useUnBookmarkPost } from 'app/graphql/hooks/posts/mutations/useUnBookmarkPost';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';

export function useToggleBookmark({ post }: { post: SavedPost }) {
  const { bookmarkPost, loading: isAdding } = useBookmarkPost({ postId: post.id });
  const { unBookmarkPost, loading: isRemoving } = useUnBookmarkPost({ postId: post.id });
  const refreshLists = useRefreshLists();
  const { translate } = useTranslation();
  const { enqueueSnackbar } = useSnackbar();
  const { enqueueError } = useErrorSnackbar();

  const toggleBookmark = async () => {
    // A second click during a request would repeat the same mutation, because the bookmarked flag
    // may not have changed yet.
    if (isAdding || isRemoving) return;
    try {
      await (post.bookmarked ? unBookmarkPost() : bookmarkPost());
      enqueueSnackbar(translate(post.bookmarked ? 'post_bookmark_removed' : 'post_bookmarked'));
      // Comes after the awaited mutation, so that the refetched lists can include the change. A
      // failure skips it.
      refreshLists('bookmarks');
    } catch (error) {
      enqueueError((error as Error).message);
    }
  };
  return { toggleBookmark };
}
