import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import type { CommentNode } from 'app/graphql/hooks/posts/query/commentTree';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { memo } from 'react';
import { AddNewSubComment } from './AddNewComment/AddNewSubComment';
import { CommentCard } from './CommentCard';
import { CommentContextProvider } from './CommentContext';
import { getCommentElementId } from './commentElement';
import { useNearScreen } from './NearScreenContext';
import { OffscreenComment } from './OffscreenComment';

/**
 * From this depth, replies are rendered below the comment instead of inside it, or they would get narrower and
 * narrower.
 */
const FLATTEN_SUB_COMMENTS_DEPTH = 2;

interface CommentProps {
  comment: CommentNode;
  /** Whether this is a reply. */
  inner?: boolean;
  depth?: number;
  /** Whether this is one of the first comments, which are probably visible at once. */
  isFirst?: boolean;
}

/** A comment with its replies. Far from the screen, only a simplified version renders. */
export const Comment = memo(function Comment({
  comment,
  inner = false,
  depth = 0,
  isFirst = false,
}: CommentProps) {
  const { ref, isNear, height } = useNearScreen({ startsNear: isFirst });
  // The member's own draft is shown in the composer.
  if (comment.draft) return null;
  const replies = (
    <>
      {comment.comments && <SubCommentList subComments={comment.comments} depth={depth} />}
      {isNear && <AddNewSubComment commentId={comment.id} />}
    </>
  );
  const isFlat = depth >= FLATTEN_SUB_COMMENTS_DEPTH;
  return (
    <>
      <StyledComment aria-label={comment.user.displayName}>
        <StyledSelf
          ref={ref}
          id={getCommentElementId(comment.id)}
          tabIndex={-1}
          style={{ minHeight: height || undefined }}
        >
          <ErrorBoundary>
            {isNear ? (
              <NearComment comment={comment} inner={inner} />
            ) : (
              <OffscreenComment comment={comment} />
            )}
          </ErrorBoundary>
        </StyledSelf>
        {!isFlat && <StyledBand>{replies}</StyledBand>}
      </StyledComment>
      {isFlat && replies}
    </>
  );
});

function NearComment({ comment, inner }: { comment: CommentNode; inner: boolean }) {
  if (comment.deleted)
    return (
      <StyledDeleted>
        <Translate id="deleted_comment" />
      </StyledDeleted>
    );
  return (
    <CommentContextProvider comment={comment}>
      <CommentCard inner={inner} />
    </CommentContextProvider>
  );
}

function SubCommentList({ subComments, depth }: { subComments: readonly CommentNode[]; depth: number }) {
  return subComments.map((comment) => <Comment key={comment.id} comment={comment} inner depth={depth + 1} />);
}

const StyledComment = styled.article`
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const StyledSelf = styled.div`
  border-radius: 0.375rem;
  outline: none;
  ${focusRing}
`;

/** Takes up no space while it is empty. */
const StyledBand = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  border-radius: 0 0 0.375rem 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};

  &:not(:empty) {
    padding: 0.5rem;
  }
`;

const StyledDeleted = styled(T6)`
  display: block;
  padding: 0.75rem;
  color: ${({ theme }) => theme.color.neutral[500]};
  text-align: center;
`;
