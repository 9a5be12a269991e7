/*
 * Lays out an icon, a title and optional children in one bar of fixed height. The styles prop is
 * applied inline, so it wins over the bar's own rules.
 */
import styled from 'app/theme/styled';
import type { CSSProperties, ReactNode } from 'react';

interface HeaderBarProps {
  title: string;
  icon: ReactNode;
  styles?: CSSProperties;
  /** Shown at the far end. */
  children?: ReactNode;
}

/** The header of the mini-app console. */
export function HeaderBar({ title, icon, styles, children }: HeaderBarProps) {
  return (
    <StyledBar style={styles}>
      {icon}
      <StyledTitle>{title}</StyledTitle>
      {children}
    </StyledBar>
  );
}

const StyledBar = styled.div`
  display: flex;
  flex: none;
  align-items: center;
  gap: 10px;
  box-sizing: border-box;
  min-width: min(384px, 100%);
  height: 51px;
  padding: 0 1rem;
  border-bottom: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;

/**
 * The automatic end margin takes up the free space and thereby pushes the children to the far end.
 */
const StyledTitle = styled.h1`
  margin: 0;
  margin-inline-end: auto;
  font-size: 1.3rem;
`;
