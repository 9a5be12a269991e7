import { Error as ErrorBox } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { usePostComments } from 'app/graphql/hooks/posts/query/usePostComments';
import { usePostCommentPublishedSubscription } from 'app/graphql/hooks/posts/subscriptions/usePostCommentPublishedSubscription';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { Comment, getCommentElementId } from './Comment';
import { GlobalCommentContextProvider } from './GlobalCommentContext/GlobalCommentContextProvider';
import { useGlobalCommentContext } from './GlobalCommentContext/useGlobalCommentContext';
import { NearScreenProvider } from './NearScreenContext';
import { ThreadComposer } from './ThreadComposer';

type Thread = ReturnType<typeof usePostComments>;

/** The comments on a post, and the place to write one. What is being written outlives an edit of the post. */
export function PostComments({ post }: { post: SavedPost }) {
  const thread = usePostComments({ postId: post.id });
  usePostCommentPublishedSubscription({ postId: post.id });
  return (
    <ErrorBoundary>
      <GlobalCommentContextProvider postId={post.id} thread={thread}>
        <CommentThread post={post} thread={thread} />
      </GlobalCommentContextProvider>
    </ErrorBoundary>
  );
}

function CommentThread({ post, thread: { data, loading, error } }: { post: SavedPost; thread: Thread }) {
  const { mode } = usePostContextState();
  const { activeCommentId } = useGlobalCommentContext();
  if (mode !== PostContextMode.view) return null;
  return (
    <StyledThread>
      <NearScreenProvider keeps={({ id }) => id === getCommentElementId(activeCommentId)}>
        {!post.archived && data.map((comment) => <Comment key={comment.id} comment={comment} />)}
        {error && data.length === 0 && <ErrorBox error={error} />}
        {post.prohibitComments && !post.archived && (
          <StyledClosed>
            <Translate id="comments_turned_off" />
          </StyledClosed>
        )}
        {/* Until the thread is there, nobody knows how far down the composer will be. */}
        {(data.length > 0 || !loading) && (
          <ThreadComposer isClosed={Boolean(post.archived || post.prohibitComments)} />
        )}
      </NearScreenProvider>
    </StyledThread>
  );
}

const StyledThread = styled.section`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  max-width: 37.5rem;
  margin: 0.75rem auto;
`;

const StyledClosed = styled(T6)`
  padding: 0.5rem;
  text-align: center;
`;
