import { useVisibilityContext } from 'app/_components/ScrollAdjustableTabHeader';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

/** The space around a list and its controls in the panel of a page. */
export function ListPanel({ children }: { children: ReactNode }) {
  const hasFloatingButtons = useVisibilityContext() !== null;
  return <StyledPanel data-clear-of-buttons={hasFloatingButtons}>{children}</StyledPanel>;
}

const StyledPanel = styled.div`
  padding: 0.75rem;

  /* Else the buttons in the page's corner would lie over the last row. */
  &[data-clear-of-buttons='true'] {
    padding-bottom: 3.75rem;
  }
`;
