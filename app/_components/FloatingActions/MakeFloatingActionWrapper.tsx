import { useVisibilityContext } from 'app/_components/ScrollAdjustableTabHeader';
import styled from 'app/theme/styled';
import { type ReactNode, useDeferredValue } from 'react';

/** Shows buttons in the corner of the page while the controls above the list are out of view. */
export function MakeFloatingActionWrapper({ children }: { children: ReactNode }) {
  const isHidden = useVisibilityContext()?.visible ?? false;
  // Waits for the first render, after which most pages report that the controls are in view.
  const isPageRendered = useDeferredValue(true, false);
  return (
    <StyledActions style={{ opacity: isHidden ? 0 : 1 }}>
      {isPageRendered && !isHidden && children}
    </StyledActions>
  );
}

const StyledActions = styled.div`
  position: absolute;
  right: 0;
  bottom: 0;
  z-index: 1;
  display: flex;
  gap: 0.5rem;
  padding: 0.75rem;
  transition: opacity 0.3s;
  /* The list would be visible through flat buttons. */
  & > .tertiary:not(:hover) {
    background: ${({ theme }) => theme.color.white};
  }
  & > .tertiary {
    box-shadow: ${({ theme }) => theme.shadow.medium};
  }
`;
