import { PostDetailsComponent } from 'app/_views/PostViews/PostDetailsComponent';
import styled from 'app/theme/styled';
import { useEffect, useRef } from 'react';
import { useLocation } from 'react-router';
import { StyledBorderLessContainer } from './styledComponents';

interface ViewPostProps {
  postId: number;
  closeModal: () => void;
}

export default function ViewPostModalBody({ postId, closeModal }: ViewPostProps) {
  const { pathname, search } = useLocation();
  const address = pathname + search;
  const openedOver = useRef(address);
  // A link in the post leads to another page, which the dialog must not cover.
  useEffect(() => {
    if (address !== openedOver.current) closeModal();
  }, [address, closeModal]);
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
