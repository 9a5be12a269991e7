/*
 * Connects the shared LikesWidget to the data and mutations of a post. The widget only displays
 * what it gets, while the choice between liking and unliking is made here.
 */
import { useFragment } from '@apollo/client/react';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { LikesWidget } from 'app/_views/PostViews/Widgets';
import { POST_LIKES } from 'app/graphql/hooks/posts/mutations/optimisticLike';
import { useLikePost } from 'app/graphql/hooks/posts/mutations/useLikePost';
import { useUnlikePost } from 'app/graphql/hooks/posts/mutations/useUnlikePost';
import { usePostLikes } from 'app/graphql/hooks/posts/query/usePostLikes';

export function PostLikesWidget({ post }: { post: SavedPost }) {
  // Reads the likes from the cache, since the member may like the post while it is still loading.
  const { data: given } = useFragment({ fragment: POST_LIKES, from: { __typename: 'Post', id: post.id } });
  // The later spread wins, so cached likes replace those of the post. The defaults 0 and false
  // apply only where both leave a field undefined.
  const { totalLikes = 0, likedByMe = false } = { ...post, ...given };
  const { likePost, loading: isLiking } = useLikePost({ id: post.id });
  const { unlikePost, loading: isUnliking } = useUnlikePost({ id: post.id });
  // Either mutation in flight counts as loading, whichever of the two the next click would start.
  return (
    <LikesWidget
      id={post.id}
      totalLikes={totalLikes}
      likedByMe={likedByMe}
      toggleLike={() => void (likedByMe ? unlikePost() : likePost())}
      loading={isLiking || isUnliking}
      useLikesHook={usePostLikes}
    />
  );
}
