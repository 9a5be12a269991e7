/*
 * Features or un-features a post after a confirmation, with texts and mutation chosen by its
 * featured flag. Unlike archiving, it passes no onDone to the modal, so the post stays open
 * afterwards.
 */
import { ModalType, useModal } from 'app/_components/Modals';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { useRefreshLists } from 'app/_views/PostViews/useRefreshLists';
import { useFeaturePost } from 'app/graphql/hooks/posts/mutations/useFeaturePost';
import { useUnFeaturePost } from 'app/graphql/hooks/posts/mutations/useUnFeaturePost';
import { useTranslation } from 'app/graphql/hooks/settings/TranslationContext';
import { useSnackbar } from 'notistack';

export function useToggleFeaturePost({ post }: { post: SavedPost }) {
  const { featurePost } = useFeaturePost({ postId: post.id });
  const { unFeaturePost } = useUnFeaturePost({ postId: post.id });
  const refreshLists = useRefreshLists();
  const { openModal } = useModal();
  const { translate } = useTranslation();
  const { enqueueSnackbar } = useSnackbar();

  const openFeaturePostModal = () => {
    const label = translate(post.featured ? 'post_unfeature' : 'post_feature');
    // The flag is read from the post that was current when the modal opened, so the toast matches
    // the mutation that ran. If the mutation rejects, neither the toast nor the refresh happens.
    const confirmAction = async () => {
      await (post.featured ? unFeaturePost() : featurePost());
      enqueueSnackbar(translate(post.featured ? 'post_has_been_unfeatured' : 'post_has_been_featured'));
      // Has to follow the mutation, or the lists could be fetched with the old state.
      refreshLists('featuredPosts');
    };
    const message = `Please confirm that you want to ${post.featured ? 'un-feature' : 'feature'} this post.`;
    openModal(
      ModalType.confirmAction,
      { title: label },
      { message, confirmButtonText: label, confirmAction },
    );
  };
  return { openFeaturePostModal };
}
