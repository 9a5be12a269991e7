/*
 * Shows a single post in a dialog. Its 38rem replace the 25rem of the shared container, whose
 * `max-width` of 100% still applies in narrow windows.
 */
import { PostDetailsComponent } from 'app/_views/PostViews/PostDetailsComponent';
import styled from 'app/theme/styled';
import { StyledBorderLessContainer } from './styledComponents';

export default function ViewPostModalBody({ postId }: { postId: number }) {
  return (
    <StyledContainer>
      <PostDetailsComponent postId={postId} />
    </StyledContainer>
  );
}

const StyledContainer = styled(StyledBorderLessContainer)`
  width: 38rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
