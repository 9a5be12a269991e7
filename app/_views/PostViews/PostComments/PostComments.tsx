import { Error as ErrorBox } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import type { SavedPost } from 'app/_components/Post/PostContext/types';
import { usePostComments } from 'app/graphql/hooks/posts/query/usePostComments';
import { usePostCommentPublishedSubscription } from 'app/graphql/hooks/posts/subscriptions/usePostCommentPublishedSubscription';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { AddNewComment } from './AddNewComment';
import { Comment, getCommentElementId } from './Comment';
import { useCommentsTarget } from './CommentsNavigationContext';
import { GlobalCommentContextProvider } from './GlobalCommentContext/GlobalCommentContextProvider';
import { useComposer } from './GlobalCommentContext/useComposer';
import { useGlobalCommentContext } from './GlobalCommentContext/useGlobalCommentContext';
import { NearScreenProvider } from './NearScreenContext';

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

function CommentThread({ post, thread: { data, error } }: { post: SavedPost; thread: Thread }) {
  const { mode } = usePostContextState();
  const { activeCommentId } = useGlobalCommentContext();
  const composer = useComposer();
  // An answer that the member began another day may stand far up in the thread.
  useCommentsTarget(() => composer.moveTo(null), composer.isTakenUp && composer.parentId !== null);
  if (mode !== PostContextMode.view) return null;
  const isClosed = post.archived || post.prohibitComments;
  return (
    <StyledThread>
      {!post.archived && (
        <NearScreenProvider keeps={({ id }) => id === getCommentElementId(activeCommentId)}>
          {data.map((comment) => (
            <Comment key={comment.id} comment={comment} />
          ))}
        </NearScreenProvider>
      )}
      {error && data.length === 0 && <ErrorBox error={error} />}
      {isClosed && !post.archived && (
        <StyledClosed>
          <Translate id="comments_turned_off" />
        </StyledClosed>
      )}
      {/* What was written before the comments were closed is still there to be copied. */}
      {activeCommentId === null && (!isClosed || composer.hasContent) && <AddNewComment />}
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
