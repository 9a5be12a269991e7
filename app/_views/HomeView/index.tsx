/*
 * Shows the home feed beside the post named in the route. The route is the source of truth: list
 * links change it, and an effect then tells the split pane whether to show the details. The list
 * refetches when a post is published, all posts are read or the list is marked as changed.
 */
import PostView from 'app/_views/PostViews';
import { useRefreshOn } from 'app/graphql/client/useRefreshOn';
import { usePostListRefetchContext } from 'app/graphql/hooks/posts/PostListRefetchContext';
import { PostListType, usePostList } from 'app/graphql/hooks/posts/query/usePostList';
import {
  useAllPostsReadHomefeedSubscriptions,
  usePostPublishedInHomefeedSubscription,
} from 'app/graphql/hooks/posts/subscriptions';
import { useRouteParams } from 'app/navigation/routeParams';
import { SplitPane } from 'app/navigation/SplitPane';
import { useSplitPaneContext } from 'app/navigation/SplitPane/SplitPaneContext';
import { useEffect } from 'react';
import { Link } from 'react-router';

export default function HomeView() {
  // A missing parameter becomes NaN, which is falsy like 0, so no post is opened. The text 12
  // becomes the number 12.
  const postId = Number(useRouteParams().postId);
  const { setShowDetails } = useSplitPaneContext();
  // Runs after rendering because it changes state held outside this component. The key on the post
  // view below gives each post a fresh view, without state from the one before.
  useEffect(() => setShowDetails(Boolean(postId), false), [postId, setShowDetails]);
  return (
    <SplitPane
      listComponent={<PostList />}
      detailsComponent={postId ? <PostView key={postId} postId={postId} /> : null}
    />
  );
}

/**
 * The list is empty until the first page arrives. Deleted posts are filtered out here, so a page
 * can add fewer links than it has posts.
 */
function PostList() {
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
  useRefreshOn(refresh, [homefeedHasNewPost, allPostsReadHomefeedRefetch, hasChanged]);
  return (
    <div style={{ height: '100%', overflow: 'auto' }}>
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
