/*
 * Combines the screen size, the theme's two widths and a saved width into the values that the
 * sidebar is drawn with. The open state is kept apart from the pinned and hovered states, and only
 * the latter two affect the width. Of all this, only the width goes through local storage.
 */
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { useTheme } from 'app/theme/useTheme';
import { useCallback, useState } from 'react';
import { type DrawerHandler, isFocusMove } from './DrawerContext';

/** The state of the sidebar: a column that can be pinned on a desktop, a drawer on smaller screens. */
export function useSidebarState() {
  const { lockedSidebarWidth, unlockedSidebarWidth } = useTheme().dimensions;
  const { isMobile, isTablet, isDesktop } = useMobileDesktopMedia();
  const [savedWidth, setSidebarWidth] = useLocalStorage(LocalStorageKey.sidebarWidth, lockedSidebarWidth);
  const [isSidebarOpen, setOpen] = useState(false);
  const [isSidebarLocked, setLocked] = useState(true);
  const [isHovered, setSidebarExpanded] = useState(false);

  const toggleSidebar = useCallback(
    (open?: boolean): DrawerHandler =>
      (event) => {
        // Without `open`, the state flips.
        if (!isFocusMove(event)) setOpen((isOpen) => open ?? !isOpen);
      },
    [],
  );
  const toggleLocked = useCallback(() => {
    // Ends the hover too, so a column that is unpinned narrows at once, although the pointer may
    // still rest on it.
    setSidebarExpanded(false);
    setLocked((isLocked) => !isLocked);
  }, []);

  const desktopWidth = isSidebarLocked || isHovered ? savedWidth : unlockedSidebarWidth;
  const sidebarWidth = isDesktop ? desktopWidth : 0;
  // Compares widths, so a pinned column whose saved width equals the unlocked one counts as
  // collapsed.
  const isExpanded = sidebarWidth !== unlockedSidebarWidth;
  return {
    isSidebarOpen,
    toggleSidebar,
    isSidebarLocked,
    toggleLocked,
    sidebarWidth,
    setSidebarExpanded,
    setSidebarWidth,
    isMobile,
    isTablet,
    isExpanded,
    isMenuConditionalStyleVisible: !isDesktop || isExpanded,
  };
}
