import { PostListType, usePostList } from 'app/graphql/hooks/posts/query/usePostList';
import { Link } from 'react-router';

export default function HomeView() {
  const { postList = [], hasMore, fetchMore, loadingFetchMore } = usePostList({ type: PostListType.home });
  return (
    <div style={{ width: '24rem', overflow: 'auto' }}>
      {postList.map((post) => (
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
