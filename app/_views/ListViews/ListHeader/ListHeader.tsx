import { ContentLoader } from 'app/_components/elements';
import { useScrollContext, useVisibilityContext } from 'app/_components/ScrollAdjustableTabHeader';
import styled from 'app/theme/styled';
import { T3 } from 'app/theme/typography';
import { type ReactNode, useEffect, useRef, useState } from 'react';

interface ListHeaderProps {
  name: ReactNode;
  topLeftComponent?: ReactNode;
  topRightComponent?: ReactNode;
  bottomComponent?: ReactNode;
  loading?: boolean;
}

/** The header of a list page. Its top row collapses while the list is scrolled. */
export function ListHeader({
  name,
  topLeftComponent,
  topRightComponent,
  bottomComponent,
  loading = false,
}: ListHeaderProps) {
  const { isScrollAtTop } = useScrollContext();
  const topRow = useReportedVisibility({ isOpen: isScrollAtTop });
  return (
    <StyledHeader>
      <StyledTopRow ref={topRow} isOpen={isScrollAtTop} inert={!isScrollAtTop}>
        {topLeftComponent}
        <StyledEnd>{topRightComponent}</StyledEnd>
      </StyledTopRow>
      {loading ? <ContentLoader height="2rem" /> : <StyledName as="h1">{name}</StyledName>}
      {bottomComponent}
    </StyledHeader>
  );
}

/** Reports whether the top row is visible, so that floating buttons can replace it. */
function useReportedVisibility({ isOpen }: { isOpen: boolean }) {
  const element = useRef<HTMLDivElement>(null);
  const [isOnScreen, setOnScreen] = useState(true);
  useEffect(() => {
    if (!element.current) return;
    const observer = new IntersectionObserver(([entry]) => setOnScreen(entry?.isIntersecting ?? true));
    observer.observe(element.current);
    return () => observer.disconnect();
  }, []);
  const setVisible = useVisibilityContext()?.setVisible;
  useEffect(() => setVisible?.(isOpen && isOnScreen), [setVisible, isOpen, isOnScreen]);
  return element;
}

const StyledHeader = styled.div`
  display: flex;
  flex-direction: column;
  padding: 0.5rem 0.75rem 0.25rem;
`;

const StyledTopRow = styled('div', { shouldForwardProp: (name) => name !== 'isOpen' })<{ isOpen: boolean }>`
  display: flex;
  align-items: center;
  justify-content: space-between;
  max-height: ${({ isOpen }) => (isOpen ? '2.5rem' : 0)};
  opacity: ${({ isOpen }) => (isOpen ? 1 : 0)};
  transition:
    max-height 0.2s,
    opacity 0.2s;
`;

const StyledEnd = styled.div`
  display: flex;
  gap: 0.5rem;
  margin-inline-start: auto;
`;

const StyledName = styled(T3)`
  margin: 0;
  overflow: hidden;
  text-overflow: ellipsis;
  white-space: nowrap;
`;
