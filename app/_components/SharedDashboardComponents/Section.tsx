/*
 * Wraps a part of a dashboard in a positioned block with a 0.5rem gap below, which
 * hideMarginBottom removes.
 */
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

interface SectionProps {
  hideMarginBottom?: boolean;
  children?: ReactNode;
}

export function Section({ hideMarginBottom = false, children }: SectionProps) {
  return <StyledSection style={{ marginBottom: hideMarginBottom ? 0 : '0.5rem' }}>{children}</StyledSection>;
}

const StyledSection = styled.div`
  position: relative;
`;
