import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { LikesWidget } from 'app/_views/PostViews/Widgets';
import { useLikePost } from 'app/graphql/hooks/posts/mutations/useLikePost';
import { useUnlikePost } from 'app/graphql/hooks/posts/mutations/useUnlikePost';
import { usePostLikes } from 'app/graphql/hooks/posts/query/usePostLikes';

export function PostLikesWidget({ post }: { post: SavedPost }) {
  const { likePost, loading: isLiking } = useLikePost({ id: post.id });
  const { unlikePost, loading: isUnliking } = useUnlikePost({ id: post.id });
  return (
    <LikesWidget
      id={post.id}
      totalLikes={post.totalLikes ?? 0}
      likedByMe={Boolean(post.likedByMe)}
      toggleLike={() => void (post.likedByMe ? unlikePost() : likePost())}
      loading={isLiking || isUnliking}
      useLikesHook={usePostLikes}
    />
  );
}
