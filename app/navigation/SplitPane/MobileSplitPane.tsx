import styled from 'app/theme/styled';
import type { SplitPaneProps } from './SplitPane';
import { useSplitPaneContext } from './SplitPaneContext';

const DEFAULT_TRANSITION_TIME = 350;

/** Two slides, the list and the details; the header's back button returns to the list. */
export function MobileSplitPane({ listComponent, detailsComponent }: SplitPaneProps) {
  const { showDetails, animate } = useSplitPaneContext();
  return (
    <StyledWindow>
      <StyledSlides
        style={{
          transform: `translateX(${showDetails ? '-100vw' : 0})`,
          transitionDuration: `${animate ? DEFAULT_TRANSITION_TIME : 0}ms`,
        }}
      >
        <StyledSlide inert={showDetails}>{listComponent}</StyledSlide>
        <StyledDetails inert={!showDetails}>{detailsComponent}</StyledDetails>
      </StyledSlides>
    </StyledWindow>
  );
}

const StyledWindow = styled.div`
  width: 100%;
  height: 100%;
  overflow: hidden;
`;

const StyledSlides = styled.div`
  display: flex;
  width: 200vw;
  height: 100%;
  transition: transform ease;
`;

const StyledSlide = styled.div`
  position: relative;
  width: 100vw;
  height: 100%;
`;

const StyledDetails = styled(StyledSlide)`
  overflow: hidden auto;
`;
