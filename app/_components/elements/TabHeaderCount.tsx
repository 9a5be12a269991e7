import { css } from '@emotion/react';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

interface TabHeaderCountProps {
  children?: ReactNode;
  selected?: boolean;
}

/** The count beside a tab's title. */
export function TabHeaderCount({ children = 0, selected = false }: TabHeaderCountProps) {
  return <StyledCount selected={selected}>{children}</StyledCount>;
}

const StyledCount = styled('span', { shouldForwardProp: (name) => name !== 'selected' })<{
  selected: boolean;
}>`
  display: inline-block;
  min-width: 0.875rem;
  height: 0.875rem;
  font-size: 0.875rem;
  line-height: 0.875rem;
  text-align: center;
  ${({ theme: { color, font }, selected }) => css`
    font-family: ${font.family};
    font-style: ${font.style};
    background: ${selected ? color.primary : color.white};
    color: ${selected ? color.primaryText : color.neutral[600]};
  `}
`;
