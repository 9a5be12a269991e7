import { type MouseEvent, useCallback, useEffect, useState } from 'react';

/** Keeps a menu open at the button that was clicked. */
export function useMenuAnchor() {
  const [anchorEl, setAnchor] = useState<HTMLElement | null>(null);

  // A click may have redrawn the button; a menu can't hang from what has left the page.
  useEffect(() => {
    if (anchorEl && !document.body.contains(anchorEl)) setAnchor(null);
  }, [anchorEl]);

  /** The click is for the button alone, not for a row or a form around it. */
  const openMenu = useCallback((event: MouseEvent<HTMLElement>) => {
    event.stopPropagation();
    event.preventDefault();
    setAnchor(event.currentTarget);
  }, []);
  const closeMenu = useCallback(() => setAnchor(null), []);
  return { anchorEl, openMenu, closeMenu };
}
