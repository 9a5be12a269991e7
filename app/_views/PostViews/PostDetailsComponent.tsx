import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { PostContextMode } from 'app/_components/Post';
import { PostContextProvider } from 'app/_components/Post/PostContext';
import { RequiredFieldsContextProvider } from 'app/_components/Post/RequiredFieldsContext';
import { useElementSize } from 'app/_helpers/hooks/useElementSize';
import { toInteger } from 'app/_helpers/toInteger';
import { useLocalReadPostContext } from 'app/navigation/LocalReadPostContext';
import { useRouteParams } from 'app/navigation/routeParams';
import styled from 'app/theme/styled';
import { useEffect, useRef, useState } from 'react';
import { useLocation } from 'react-router';
import { ActionButtonsVisibilityContextProvider } from './ActionButtonsVisibilityContext';
import { GonePost } from './GonePost';
import { CommentsNavigationContextProvider } from './PostComments/CommentsNavigationContext';
import { PostDetailsContents } from './PostDetailsContents';
import { TextInProgressContext } from './TextInProgressContext';
import { useShownPost } from './useShownPost';

/** A post with its comments: the given one, or the one of the URL. */
export function PostDetailsComponent({ postId: givenId }: { postId?: number }) {
  const routeId = toInteger(useRouteParams().postId);
  const postId = givenId ?? routeId;
  const [showFooter, setShowFooter] = useState(false);
  const measure = useElementSize(({ height }) => {
    if (height > window.innerHeight) setShowFooter(true);
  });
  // Moves the focus into a post that was opened with the keyboard, so that Tab doesn't go through the rest of the list.
  const content = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const row = document.activeElement;
    if (postId && row?.matches('[role=link]:focus-visible')) content.current?.focus({ preventScroll: true });
  }, [postId]);
  // Marks the post as read once it is open, not on the click: the member may decide to stay with unsaved text.
  const { addReadPostId } = useLocalReadPostContext();
  const { key: visit } = useLocation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: marks the post as read again on each visit, since something may have happened to it
  useEffect(() => addReadPostId(postId), [addReadPostId, postId, visit]);
  return (
    <StyledPage ref={measure}>
      <div ref={content} tabIndex={-1} />
      <ErrorBoundary key={postId}>
        <Post postId={postId} showFooter={showFooter} />
      </ErrorBoundary>
    </StyledPage>
  );
}

function Post({ postId, showFooter }: { postId: number; showFooter: boolean }) {
  const { post, loading, error, refetch, isDeleted, isRefused } = useShownPost({ postId });
  const isGone = isDeleted || isRefused;
  const [textsInProgress] = useState(() => new Set<string>());
  const [hasLeft, setLeft] = useState(false);
  if (isGone && !hasLeft && textsInProgress.size === 0) setLeft(true);
  if (hasLeft) return <GonePost postId={postId} isDeleted={isDeleted} />;
  return (
    <PostContextProvider
      mode={PostContextMode.view}
      savedPost={post}
      loading={loading}
      error={error}
      refetchPost={refetch}
    >
      <TextInProgressContext value={textsInProgress}>
        <ActionButtonsVisibilityContextProvider>
          <RequiredFieldsContextProvider>
            <CommentsNavigationContextProvider>
              <PostDetailsContents
                postId={postId}
                showFooter={showFooter}
                isGone={isGone}
                onRetry={refetch}
              />
            </CommentsNavigationContextProvider>
          </RequiredFieldsContextProvider>
        </ActionButtonsVisibilityContextProvider>
      </TextInProgressContext>
    </PostContextProvider>
  );
}

const StyledPage = styled.article`
  position: relative;
  box-sizing: border-box;
  padding: 1rem 1rem 10rem;

  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    padding: 0.5rem 0.5rem 10rem;
  }
`;
