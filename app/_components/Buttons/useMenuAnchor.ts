import { type MouseEvent, useCallback, useEffect, useState } from 'react';

/** The state of a menu that opens at the clicked button. */
export function useMenuAnchor() {
  const [anchorEl, setAnchor] = useState<HTMLElement | null>(null);

  // Closes the menu if its button was unmounted.
  useEffect(() => {
    if (anchorEl && !document.body.contains(anchorEl)) setAnchor(null);
  }, [anchorEl]);

  /** Keeps the click away from a row or form around the button. */
  const openMenu = useCallback((event: MouseEvent<HTMLElement>) => {
    event.stopPropagation();
    event.preventDefault();
    setAnchor(event.currentTarget);
  }, []);
  const closeMenu = useCallback(() => setAnchor(null), []);
  return { anchorEl, openMenu, closeMenu };
}
