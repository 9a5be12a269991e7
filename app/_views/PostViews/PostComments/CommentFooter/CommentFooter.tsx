/*
 * Renders the row below a comment: its views, its likes and, while the post accepts comments, a
 * button to reply. The comment comes from `useOwnComment`, so neither the footer nor its like and
 * reply parts take props.
 */
import { usePostContextState } from 'app/_components/Post';
import { useOwnComment } from 'app/_views/PostViews/PostComments/CommentContext';
import { ViewsWidget } from 'app/_views/PostViews/Widgets';
import { useCommentViewsAndUnreads } from 'app/graphql/hooks/posts/query/useCommentViewsAndUnreads';
import { useCommentViewsCount } from 'app/graphql/hooks/posts/query/useCommentViewsCount';
import styled from 'app/theme/styled';
import { CommentLikesWidget } from './CommentLikesWidget';
import { NewCommentButton } from './NewCommentButton';

export function CommentFooter() {
  const { id, postId, createdTimestamp } = useOwnComment().saved;
  const { data: viewsCount } = useCommentViewsCount({ commentId: id, postId, createdTimestamp });
  // Undefined while the post has no `saved` data, and the reply button is shown then too.
  const isClosed = usePostContextState().saved?.prohibitComments;
  return (
    <StyledFooter>
      <ViewsWidget id={id} viewsCount={viewsCount} useViewsUnreadsHook={useCommentViewsAndUnreads} />
      <CommentLikesWidget />
      {!isClosed && <NewCommentButton />}
    </StyledFooter>
  );
}

const StyledFooter = styled.footer`
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0.5rem;
`;
