/*
 * Lays out a bar of fixed height with an optional icon, a heading and extra content in a row. The
 * icon and the extra content are rendered as they are passed; the heading is left out if there is
 * no label.
 */
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';

interface SubHeaderProps {
  icon?: ReactNode;
  label?: ReactNode;
  extra?: ReactNode;
  className?: string;
}

/** The header of a legacy screen. */
export function SubHeader({ icon, label, extra, className }: SubHeaderProps) {
  return (
    <StyledBar className={className}>
      {icon}
      {label && <StyledLabel as="h1">{label}</StyledLabel>}
      {extra}
    </StyledBar>
  );
}

const StyledBar = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  width: 100%;
  height: 50px;
  padding: 0 0.5rem;
  border-bottom: 1px solid ${({ theme }) => theme.color.neutral[200]};
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font-weight: bold;
`;

/**
 * Rendered as an h1, whose default margin has to be reset to fit the bar.
 */
const StyledLabel = styled.span`
  min-width: 200px;
  margin: 0;
  font-size: 1.3rem;
`;
