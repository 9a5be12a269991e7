import type { ComponentType, MouseEvent } from 'react';
import { useMenuAnchor } from './useMenuAnchor';

interface ButtonWithMenuProps {
  /** `active` is true while the menu is open. */
  ButtonElement: ComponentType<{ onClick: (event: MouseEvent<HTMLElement>) => void; active: boolean }>;
  MenuElement: ComponentType<{ anchorEl: HTMLElement; open: true; onClose: () => void }>;
}

/**
 * A button that opens a menu. Both component types have to be stable between renders: otherwise the button mounts
 * again and the menu closes.
 */
export function ButtonWithMenu({ ButtonElement, MenuElement }: ButtonWithMenuProps) {
  const { anchorEl, openMenu, closeMenu } = useMenuAnchor();
  return (
    <>
      <ButtonElement onClick={openMenu} active={anchorEl !== null} />
      {anchorEl && <MenuElement anchorEl={anchorEl} open onClose={closeMenu} />}
    </>
  );
}
