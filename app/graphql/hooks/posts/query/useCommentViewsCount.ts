import { useCommentViews } from './useCommentViews';
import { usePostViews } from './usePostViews';

/** With more views than this, counting through them would take the post's whole list. */
const SHOW_COUNT_THRESHOLD = 100;

interface Options {
  commentId: number;
  postId: number;
  createdTimestamp: number;
}

/**
 * How many have seen the comment, without a request for each comment of a thread: from its own views if they were
 * loaded, else from the post's. The empty text stands for too many to tell.
 */
export function useCommentViewsCount({ commentId, postId, createdTimestamp }: Options) {
  const { loading, error, data: post } = usePostViews({ postId });
  const { data: comment } = useCommentViews({ commentId }, 'cache-only');
  const count = () => {
    if (comment) return comment.total;
    if (!post) return 0;
    if (post.total > SHOW_COUNT_THRESHOLD) return '';
    return (post.views ?? []).filter(({ timestamp }) => timestamp > createdTimestamp).length;
  };
  return { loading, error, data: count() };
}
