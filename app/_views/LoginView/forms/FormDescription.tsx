/*
 * Shows its children as a faded block of small text, with space between it and the content below.
 */
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';

export function FormDescription({ children }: { children: ReactNode }) {
  return <StyledDescription>{children}</StyledDescription>;
}

const StyledDescription = styled(T6)`
  display: block;
  margin-bottom: 1rem;
  color: ${({ theme }) => theme.color.fadedText};
`;
