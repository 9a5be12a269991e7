/*
 * Puts its children into the button that fills a row. The `quaternary` look is the inverse of
 * `selected`, and `StyledLinkButton` also derives the color of the icons from it.
 */
import type { MouseEventHandler, ReactNode } from 'react';
import { StyledLinkButton } from './StyledLinkButton';

interface GenericLinkBaseProps {
  onClick?: MouseEventHandler<HTMLButtonElement>;
  selected?: boolean;
  padded?: boolean;
  children?: ReactNode;
}

/** A row that is a button with custom content. */
export function GenericLinkBase({
  onClick,
  selected = false,
  padded = false,
  children,
}: GenericLinkBaseProps) {
  return (
    <StyledLinkButton quaternary={!selected} onClick={onClick} padded={padded}>
      {children}
    </StyledLinkButton>
  );
}
