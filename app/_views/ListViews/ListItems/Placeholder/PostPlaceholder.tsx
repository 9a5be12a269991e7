/*
 * Draws a card with a blank cover and three loading bars, arranged like a row of a list.
 */
import { ContentLoader } from 'app/_components/elements';
import { CoverBox } from 'app/_views/ListViews/ListItems/Base/CoverBox';
import styled from 'app/theme/styled';

/** Shown below the rows while the next page loads. */
export function PostPlaceholder() {
  // The card holds no text, so the role and label are what tells a screen reader that something is
  // loading.
  return (
    <StyledCard role="status" aria-label="Loading">
      <StyledCover />
      <StyledTexts>
        <ContentLoader width="8rem" height="0.75rem" />
        <ContentLoader />
        <ContentLoader width="10rem" height="0.75rem" />
      </StyledTexts>
    </StyledCard>
  );
}

const StyledCard = styled.div`
  display: flex;
  gap: 0.75rem;
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const StyledCover = styled(CoverBox)`
  background: ${({ theme }) => theme.color.neutral[200]};
`;

/**
 * Without the zero minimum width, a flex item can't become narrower than its content.
 */
const StyledTexts = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  justify-content: space-around;
  min-width: 0;
`;
