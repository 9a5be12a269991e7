/*
 * Renders a window of a long list inside a scrolling frame, while the list keeps its full height
 * so that the scrollbar stays correct.
 */
import type { MenuRow } from 'app/_components/MenuRedesign/Menu/Components/menuRows';
import styled from 'app/theme/styled';
import type { FocusEventHandler, MouseEventHandler, ReactNode, RefObject } from 'react';
import { useRowsInView } from './Hooks/useRowsInView';
import { StyledTreeComponent } from './StyledComponents/StyledTreeComponent';

/**
 * Has to equal the height of StyledRow, or rows drift away from their computed positions.
 */
export const ROW_HEIGHT = 40;

interface MenuRowsProps {
  frame: RefObject<HTMLDivElement | null>;
  rows: readonly MenuRow[];
  onClick?: MouseEventHandler;
  onFocus?: FocusEventHandler;
  /**
   * Passed directly to map, so the element it returns needs a key.
   */
  children: (row: MenuRow) => ReactNode;
}

/** The scrolling rows of a menu. Only those near the visible area are rendered. */
export function MenuRows({ frame, rows, onClick, onFocus, children }: MenuRowsProps) {
  const { first, last } = useRowsInView({ frame, rowHeight: ROW_HEIGHT });
  return (
    <StyledTreeComponent ref={frame} onClick={onClick} onFocus={onFocus}>
      <StyledRows style={{ height: rows.length * ROW_HEIGHT, paddingTop: first * ROW_HEIGHT }}>
        {rows.slice(first, last).map(children)}
      </StyledRows>
    </StyledTreeComponent>
  );
}

/**
 * With border-box, the padding that replaces the skipped rows counts towards the height instead of
 * adding to it.
 */
const StyledRows = styled.ul`
  box-sizing: border-box;
  margin: 0;
  padding: 0;
  list-style: none;
`;
