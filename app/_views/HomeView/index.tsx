import { usePostListRefetchContext } from 'app/graphql/hooks/posts/PostListRefetchContext';
import { PostListType, usePostList } from 'app/graphql/hooks/posts/query/usePostList';
import {
  useAllPostsReadHomefeedSubscriptions,
  usePostPublishedInHomefeedSubscription,
} from 'app/graphql/hooks/posts/subscriptions';
import { useEffect } from 'react';
import { Link } from 'react-router';

export default function HomeView() {
  const {
    postList = [],
    hasMore,
    fetchMore,
    loadingFetchMore,
    refresh,
  } = usePostList({ type: PostListType.home });
  const { homefeedHasNewPost } = usePostPublishedInHomefeedSubscription();
  const { allPostsReadHomefeedRefetch } = useAllPostsReadHomefeedSubscriptions();
  const hasChanged = usePostListRefetchContext()?.getPostListRefetchStatus({ key: 'home' })?.shouldRefetch;
  const isOutdated = homefeedHasNewPost || allPostsReadHomefeedRefetch || hasChanged;
  useEffect(() => {
    if (isOutdated) void refresh();
  }, [isOutdated, refresh]);
  return (
    <div style={{ width: '24rem', overflow: 'auto' }}>
      {postList
        .filter(({ deleted }) => !deleted)
        .map((post) => (
          <Link key={post.id} to={`/posts/${post.id}`} style={{ display: 'block', padding: 8 }}>
            {post.content.title} ({post.totalComments})
          </Link>
        ))}
      {hasMore && (
        <button type="button" disabled={loadingFetchMore} onClick={() => void fetchMore()}>
          More
        </button>
      )}
    </div>
  );
}
