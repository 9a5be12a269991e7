import type { ComponentType, MouseEvent } from 'react';
import { useMenuAnchor } from './useMenuAnchor';

interface ButtonWithMenuProps {
  /** `active` while the menu is open. */
  ButtonElement: ComponentType<{ onClick: (event: MouseEvent<HTMLElement>) => void; active: boolean }>;
  MenuElement: ComponentType<{ anchorEl: HTMLElement; open: true; onClose: () => void }>;
}

/**
 * A button and the menu that it opens; the menu exists only while it's open. Both component types have to stay the same
 * from one render to the next, or the button is built anew and the menu closes.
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
