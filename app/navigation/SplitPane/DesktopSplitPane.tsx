/*
 * Places the list and the details side by side and lets the member drag the list's right edge. The
 * chosen width is kept in local storage, while the stylesheet limits what is displayed when space
 * is short, without changing the stored value.
 */
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { MARGIN_BELOW } from 'app/_helpers/scrollPane';
import { ResizableBox } from 'app/navigation/ResizableBox';
import styled from 'app/theme/styled';
import { useDeferredValue } from 'react';
import type { SplitPaneProps } from './SplitPane';

const MIN_LEFT_WIDTH = 352;
const MAX_LEFT_WIDTH = 600;
const DEFAULT_LIST_PANEL_WIDTH = 400;

export function DesktopSplitPane({ listComponent, detailsComponent }: SplitPaneProps) {
  const [width, setWidth] = useLocalStorage(LocalStorageKey.listPaneDesktopWidth, DEFAULT_LIST_PANEL_WIDTH);
  // Renders the list first, and the details right after it.
  const isListRendered = useDeferredValue(true, false);
  return (
    <StyledSplitPane>
      <StyledList
        edge="right"
        label="List width"
        width={width}
        minWidth={MIN_LEFT_WIDTH}
        maxWidth={MAX_LEFT_WIDTH}
        onResize={setWidth}
      >
        {listComponent}
      </StyledList>
      <StyledDetails>{isListRendered && detailsComponent}</StyledDetails>
    </StyledSplitPane>
  );
}

const StyledSplitPane = styled.div`
  display: flex;
  width: 100%;
  height: 100%;
`;

/**
 * In a pane of 800px the limit is max(400, 800 - 352) = 448, so a stored width of 600 is displayed
 * as 448. At 700px it is max(400, 348) = 400, which leaves 300 for the details.
 */
const StyledList = styled(ResizableBox)`
  z-index: 1;
  /* There may be less space than when the member widened the list, for example after turning a tablet. */
  max-width: max(${DEFAULT_LIST_PANEL_WIDTH}px, 100% - ${MIN_LEFT_WIDTH}px);
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

/**
 * The zero minimum lets wide content shrink or scroll here instead of widening the pane.
 */
const StyledDetails = styled.div`
  position: relative;
  flex: 1;
  min-width: 0;
  height: 100%;
  overflow-y: auto;
  scroll-padding-bottom: ${MARGIN_BELOW}px;
`;
