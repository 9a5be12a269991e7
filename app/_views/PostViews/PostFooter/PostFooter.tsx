/*
 * Shows the counters below a post and, if comments are possible, the button that leads to them.
 * PostFooter waits for a saved post in view mode and then hands it to Footer, which queries the
 * number of views and leaves the likes to their own widget.
 */
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { ViewsWidget } from 'app/_views/PostViews/Widgets';
import { usePostViewsAndUnreads } from 'app/graphql/hooks/posts/query/usePostViewsAndUnreads';
import { usePostViewsCount } from 'app/graphql/hooks/posts/query/usePostViewsCount';
import { WhoViewedDownloader } from 'app/plugins/WhoViewedDownloader';
import styled from 'app/theme/styled';
import { CommentsButton } from './CommentsButton';
import { PostLikesWidget } from './PostLikesWidget';

/** The post's views and likes, and the button that leads to the composer. */
export function PostFooter() {
  const { saved, mode } = usePostContextState();
  return saved && mode === PostContextMode.view && <Footer post={saved} />;
}

/**
 * A component of its own so that the query starts only once there is a post id, and not in edit
 * mode.
 */
function Footer({ post }: { post: SavedPost }) {
  // The cached number is shown at once and then refreshed from the server. It can be undefined at
  // first.
  const { data: viewsCount } = usePostViewsCount({ postId: post.id }, 'cache-and-network');
  return (
    <StyledFooter>
      <ViewsWidget
        id={post.id}
        viewsCount={viewsCount}
        useViewsUnreadsHook={usePostViewsAndUnreads}
        report={<WhoViewedDownloader />}
      />
      <PostLikesWidget post={post} />
      {!post.prohibitComments && !post.archived && <CommentsButton totalComments={post.totalComments ?? 0} />}
    </StyledFooter>
  );
}

const StyledFooter = styled.footer`
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0.5rem;
  padding-top: 0.75rem;
`;
