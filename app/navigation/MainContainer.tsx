/*
 * Places the content area beside the sidebar and provides the element that pages render into. The
 * outer component turns the drawer state into a position and a width, and the inner one restores
 * the scroll position and reports the pointer to the blur context.
 */
import styled from 'app/theme/styled';
import { useTheme } from 'app/theme/useTheme';
import { type ReactNode, useRef } from 'react';
import { useBlurContext } from './BlurContext';
import { useAppDrawers } from './DrawerContext';
import { useRestoredScroll } from './useRestoredScroll';

export const MAIN_ID = 'main';

/** The area below the header and beside the sidebar. An unpinned sidebar pushes it aside when it expands. */
export function MainContainer({ children }: { children: ReactNode }) {
  const { sidebarWidth, isSidebarLocked, isMobile, isTablet } = useAppDrawers();
  const { unlockedSidebarWidth } = useTheme().dimensions;
  const isBesideDrawer = isMobile || isTablet || isSidebarLocked;
  // With sidebarWidth 240 and unlockedSidebarWidth 60, an unpinned sidebar gives left 240px and a
  // width of 100% - 60px. The area moves aside without becoming narrower, and 180px pass the right
  // edge. In the other cases both values use sidebarWidth, so the area ends at the edge.
  const takenWidth = isBesideDrawer ? sidebarWidth : unlockedSidebarWidth;
  return (
    <StyledMainContainer style={{ left: sidebarWidth, width: `calc(100% - ${takenWidth}px)` }}>
      {children}
    </StyledMainContainer>
  );
}

/** The `main` element of every page. The right drawer fades while the pointer is over it. */
export function MainViewPaneWrapper({ children }: { children: ReactNode }) {
  const { isMobile, isRightDrawerOpen } = useAppDrawers();
  const { setIsRightDrawerBlurred } = useBlurContext();
  const pane = useRef<HTMLElement>(null);
  useRestoredScroll(pane);
  // Leaving always reports false. Entering reports true just while the right drawer is open and
  // the window isn't a phone's.
  const setBlurred = (isBlurred: boolean) => () =>
    setIsRightDrawerBlurred(isBlurred && isRightDrawerOpen && !isMobile);
  return (
    <StyledPane
      ref={pane}
      id={MAIN_ID}
      tabIndex={-1}
      onPointerEnter={setBlurred(true)}
      onPointerLeave={setBlurred(false)}
    >
      {children}
    </StyledPane>
  );
}

const StyledMainContainer = styled.div`
  position: fixed;
  top: ${({ theme }) => theme.dimensions.headerHeight};
  bottom: 0;
  transition:
    width 0.25s ease,
    left 0.25s ease;
`;

/**
 * The :has rule applies only if the right drawer directly follows this element.
 */
const StyledPane = styled.main`
  position: relative;
  width: 100%;
  height: 100%;
  outline: none;

  /* In the part of the page that an open drawer leaves visible. */
  &:has(+ #right-drawer:not([inert])) > .failed-load {
    width: 15rem;
  }
`;
