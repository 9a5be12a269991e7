/*
 * Connects the shared likes widget to the mutations and the likes query of the current comment.
 */
import { useOwnComment } from 'app/_views/PostViews/PostComments/CommentContext';
import { LikesWidget } from 'app/_views/PostViews/Widgets';
import { useLikeComment } from 'app/graphql/hooks/posts/mutations/useLikeComment';
import { useUnlikeComment } from 'app/graphql/hooks/posts/mutations/useUnlikeComment';
import { useCommentLikes } from 'app/graphql/hooks/posts/query/useCommentLikes';

export function CommentLikesWidget() {
  const { id, totalLikes, likedByMe } = useOwnComment().saved;
  const { likeComment, loading: isLiking } = useLikeComment({ id });
  // Both mutation hooks run on each render, since hooks can't be called conditionally. `likedByMe`
  // picks the mutation at the click, and either one in flight sets `loading`.
  const { unlikeComment, loading: isUnliking } = useUnlikeComment({ id });
  return (
    <LikesWidget
      id={id}
      totalLikes={totalLikes}
      likedByMe={likedByMe}
      toggleLike={() => void (likedByMe ? unlikeComment() : likeComment())}
      loading={isLiking || isUnliking}
      useLikesHook={useCommentLikes}
    />
  );
}
