/*
 * Pads a list and leaves more room at the bottom when it is rendered within a visibility context.
 */
import { useVisibilityContext } from 'app/_components/ScrollAdjustableTabHeader';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

/** The padding around a list and its controls. */
export function ListPanel({ children }: { children: ReactNode }) {
  const hasFloatingButtons = useVisibilityContext() !== null;
  // React writes the boolean as text, so the style below matches the string 'true'.
  return <StyledPanel data-clear-of-buttons={hasFloatingButtons}>{children}</StyledPanel>;
}

const StyledPanel = styled.div`
  padding: 0.75rem;

  /* Keeps the last row clear of the floating buttons. */
  &[data-clear-of-buttons='true'] {
    padding-bottom: 3.75rem;
  }
`;
