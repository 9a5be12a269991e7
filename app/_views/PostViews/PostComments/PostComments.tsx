import { Loader } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import { usePostComments } from 'app/graphql/hooks/posts/query/usePostComments';
import { usePostCommentPublishedSubscription } from 'app/graphql/hooks/posts/subscriptions/usePostCommentPublishedSubscription';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { Comment } from './Comment';
import { getCommentElementId } from './commentElement';
import { GlobalCommentContextProvider } from './GlobalCommentContext/GlobalCommentContextProvider';
import { useGlobalCommentContext } from './GlobalCommentContext/useGlobalCommentContext';
import { NearScreenProvider } from './NearScreenContext';
import { ThreadComposer } from './ThreadComposer';
import { useReadNews } from './useReadNews';

/** How many comments a phone shows below a short post. */
const FIRST = 3;

type Thread = ReturnType<typeof usePostComments>;

/**
 * The comments on a post, and the place to write one. They don't wait for the post to be here, and what is being written
 * outlives an edit of the post.
 */
export function PostComments({ postId }: { postId: number }) {
  const thread = usePostComments({ postId });
  usePostCommentPublishedSubscription({ postId });
  useReadNews(postId);
  return (
    <ErrorBoundary>
      <GlobalCommentContextProvider postId={postId} thread={thread}>
        <CommentThread thread={thread} />
      </GlobalCommentContextProvider>
    </ErrorBoundary>
  );
}

function CommentThread({ thread: { data, loading, error, refetch } }: { thread: Thread }) {
  const { saved: post, mode } = usePostContextState();
  const loadingText = useTranslate({ id: 'loading_comments' });
  const { activeCommentId } = useGlobalCommentContext();
  if (!post) return <Loader size={32} isRelative text={loadingText} />;
  if (mode !== PostContextMode.view) return null;
  return (
    <StyledThread>
      <NearScreenProvider keeps={({ id }) => id === getCommentElementId(activeCommentId)}>
        {!post.archived &&
          data.map((comment, place) => (
            <Comment key={comment.id} comment={comment} isFirst={place < FIRST} />
          ))}
        {error && data.length === 0 && <FailedLoad error={error} onRetry={refetch} />}
        {post.prohibitComments && !post.archived && (
          <StyledClosed>
            <Translate id="comments_turned_off" />
          </StyledClosed>
        )}
        <ThreadComposer
          isClosed={Boolean(post.archived || post.prohibitComments)}
          isThreadHere={data.length > 0 || !loading}
        />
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
