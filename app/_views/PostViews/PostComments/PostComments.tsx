/*
 * Renders a post's comment thread together with its composer. The outer component runs the query,
 * the subscription and the marking as read, then hands the same query result both to the context
 * provider and to the inner component. The inner one sits below that provider because it reads the
 * active comment from it. It then decides between a loader, the bare children and the whole
 * thread.
 */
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
import { useMarkCommentsRead } from './useMarkCommentsRead';

/** The number of comments that fit on a phone below a short post. */
const FIRST = 3;

type Thread = ReturnType<typeof usePostComments>;

interface PostCommentsProps {
  postId: number;
  /** Comments wait for the post, since its fields would push them down. */
  isPostHere: boolean;
  /** Rendered below the comments. */
  children: ReactNode;
}

/**
 * The comments on a post, and the composer. They are fetched before the post has loaded, and the text in the composer
 * is kept while the post is being edited.
 */
export function PostComments({ postId, ...rest }: PostCommentsProps) {
  const thread = usePostComments({ postId });
  const { data: newestComment } = usePostCommentPublishedSubscription({ postId });
  // Needs the subscription's newest comment as well as the post's id, since an unread count can
  // stay level although a comment has arrived.
  useMarkCommentsRead(postId, newestComment);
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
  // Stays true during a refetch: with 5 comments and `loading` set, the first half holds, so the
  // composer and the children don't disappear. An empty thread or a failed fetch counts as here
  // once loading ends.
  const isThreadHere = data.length > 0 || !loading;
  // The hooks above have to stay before these early returns, because React needs the same hooks in
  // each render.
  if (!post || !isPostHere) return <Loader size={32} isRelative text={loadingText} />;
  // Outside view mode the thread unmounts, while the provider around this component stays mounted.
  if (mode !== PostContextMode.view) return children;
  // An archived post shows neither its comments nor the notice that they are turned off. The
  // `keeps` test compares element ids: active comment 7 matches `comment-7`, and null gives
  // `comment-null`, which no numeric id produces. An error is shown only if there are no comments,
  // so a failed refetch leaves the loaded ones in place.
  return (
    <>
      <StyledThread>
        <NearScreenProvider keeps={({ id }) => id === getCommentElementId(activeCommentId)}>
          {!post.archived &&
            data.map((comment, index) => (
              <Comment key={comment.id} comment={comment} isFirst={index < FIRST} />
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
