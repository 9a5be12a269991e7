/*
 * Picks the enabling or disabling mutation by the post's prohibitComments flag, and shows a toast
 * once data comes back.
 */
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { useDisableComments } from 'app/graphql/hooks/posts/mutations/useDisableComments';
import { useEnableComments } from 'app/graphql/hooks/posts/mutations/useEnableComments';
import { useSnackbar } from 'notistack';

/** Turns comments on the post on or off. Errors have their own toast. */
export function useEnableCommentsToggle({ post }: { post: SavedPost }) {
  const { enableComments, loading: isEnabling } = useEnableComments({ postId: post.id });
  const { disableComments, loading: isDisabling } = useDisableComments({ postId: post.id });
  const { enqueueSnackbar } = useSnackbar();

  const toggleEnableComments = async () => {
    // Ignores clicks while either request runs, since a second one would be chosen by the same old
    // flag.
    if (isEnabling || isDisabling) return;
    const { data } = await (post.prohibitComments ? enableComments() : disableComments());
    // This closure still holds the post from before the request, so a true prohibitComments means
    // that comments were just enabled.
    if (data) enqueueSnackbar(`Post comments ${post.prohibitComments ? 'enabled' : 'disabled'}`);
  };
  return { toggleEnableComments };
}
