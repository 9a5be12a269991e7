/*
 * Shows a comment count in a small bubble drawn purely with CSS, and uses a translated phrase as
 * its tooltip and accessible name.
 */
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

/** A speech bubble with the number of comments, in the row's lower corner. */
export function CommentIcon({ commentCount }: { commentCount?: number | null }) {
  // Runs before the early return below, since hooks must be called in the same order on every
  // render. A missing count is passed as 0.
  const description = useTranslate({
    id: 'smart_comments',
    extraProps: { smart_count: commentCount ?? 0 },
  });
  // Covers null, undefined and 0, so there is never an empty bubble or one with a zero.
  if (!commentCount) return null;
  return (
    <StyledBubble role="img" aria-label={description} title={description}>
      {commentCount}
    </StyledBubble>
  );
}

/**
 * The tail is an empty box made of borders. Only its top and left borders are coloured, which
 * leaves a small triangle under the left end.
 */
const StyledBubble = styled.div`
  position: relative;
  flex: none;
  box-sizing: border-box;
  min-width: 1.25rem;
  height: 1.125rem;
  padding: 0 0.25rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[600]};
  color: ${({ theme }) => theme.color.white};
  font-weight: bold;
  font-size: 0.75rem;
  line-height: 1.125rem;
  text-align: center;
  &::after {
    content: '';
    position: absolute;
    top: 100%;
    left: 0.25rem;
    border: 0.125rem solid;
    border-width: 0.1875rem 0.125rem;
    border-color: ${({ theme }) => theme.color.neutral[600]} transparent transparent
      ${({ theme }) => theme.color.neutral[600]};
  }
`;
