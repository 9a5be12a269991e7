import { Loader } from 'app/_components/elements';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { FailedLoad } from 'app/_components/elements/Error/FailedLoad';
import { PostContextMode, usePostContextState } from 'app/_components/Post';
import { usePostComments } from 'app/graphql/hooks/posts/query/usePostComments';
import { usePostCommentPublishedSubscription } from 'app/graphql/hooks/posts/subscriptions/usePostCommentPublishedSubscription';
import { Translate, useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';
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

interface PostCommentsProps {
  postId: number;
  /** Comments that show earlier would jump down as the post's fields come. */
  isPostHere: boolean;
  /** What stands below the comments. */
  children: ReactNode;
}

/**
 * The comments on a post, and the place to write one. They are asked for before the post is here, and what is being
 * written outlives an edit of the post.
 */
export function PostComments({ postId, ...rest }: PostCommentsProps) {
  const thread = usePostComments({ postId });
  const { data: newestComment } = usePostCommentPublishedSubscription({ postId });
  useReadNews(postId, newestComment);
  return (
    <ErrorBoundary>
      <GlobalCommentContextProvider postId={postId} thread={thread}>
        <CommentThread thread={thread} {...rest} />
      </GlobalCommentContextProvider>
    </ErrorBoundary>
  );
}

function CommentThread({
  thread: { data, loading, error, refetch },
  isPostHere,
  children,
}: Omit<PostCommentsProps, 'postId'> & { thread: Thread }) {
  const { saved: post, mode } = usePostContextState();
  const loadingText = useTranslate({ id: 'loading_comments' });
  const { activeCommentId } = useGlobalCommentContext();
  const isThreadHere = data.length > 0 || !loading;
  if (!post || !isPostHere) return <Loader size={32} isRelative text={loadingText} />;
  if (mode !== PostContextMode.view) return children;
  return (
    <>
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
            isThreadHere={isThreadHere}
          />
        </NearScreenProvider>
      </StyledThread>
      {isThreadHere && children}
    </>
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
