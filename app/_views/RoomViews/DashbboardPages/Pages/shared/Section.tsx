import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

interface SectionProps {
  fullWidth?: boolean;
  hideMarginBottom?: boolean;
  children?: ReactNode;
}

/** A block of a dashboard page, with side margins on wide screens. */
export function Section({ hideMarginBottom = false, children }: SectionProps) {
  return <StyledSection style={{ marginBottom: hideMarginBottom ? 0 : '1.5rem' }}>{children}</StyledSection>;
}

const StyledSection = styled.section`
  padding: 0.5rem 6.25rem;
  transition: padding 0.2s ease;
  @media (max-width: 1340px) {
    padding: 0.5rem;
  }
`;
