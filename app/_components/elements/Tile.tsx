/*
 * Renders a card with a title, a large icon and a description, stacked in a column. The whole card
 * is one button, so a click anywhere on it runs the caller's handler.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'app/_components/Icon/Glyph';
import { bareButton } from 'app/theme/bareButton';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T4, T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';

interface TileProps {
  /**
   * Ends up inside a button, so it must not contain links or other controls.
   */
  title: ReactNode;
  icon: IconDefinition;
  /**
   * Its `T6` is rendered even without a description, so `space-between` still has a third item
   * that keeps the icon off the bottom edge.
   */
  description?: ReactNode;
  onClick: () => void;
}

/** A template or type that something new can be created from. */
export function Tile({ title, icon, description, onClick }: TileProps) {
  return (
    <StyledTile type="button" onClick={onClick}>
      <T4>{title}</T4>
      <StyledGlyph icon={icon} />
      <T6>{description}</T6>
    </StyledTile>
  );
}

const StyledTile = styled.button`
  ${bareButton}
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: space-between;
  gap: 1rem;
  box-sizing: border-box;
  width: 300px;
  min-height: 250px;
  margin: 0.5rem;
  padding: 1rem;
  border-top: 8px solid ${({ theme }) => theme.color.primary};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.neutral[600]};
  text-align: center;
  ${focusRing}
`;

const StyledGlyph = styled(Glyph)`
  font-size: 2.5rem;
`;
