/*
 * Renders a button that runs `onClear` from the menu's context. It shows its children as text when
 * the drawer state allows conditional content, and a cross in a circle otherwise.
 */
import { faCircleXmark } from '@fortawesome/free-regular-svg-icons/faCircleXmark';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { StyledClearButton } from 'app/_components/MenuRedesign/Shared/StyledComponents/StyledNodeComponents';
import { useAppDrawers } from 'app/navigation/DrawerContext';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';

/** Clears the menu's filter. */
export function ButtonNode({ children }: { children: ReactNode }) {
  const { onClear } = useMenuContext();
  // The same flag decides whether the create and favorite buttons of other menu rows are rendered.
  const { isMenuConditionalStyleVisible } = useAppDrawers();
  return (
    <StyledClearButton type="button" onClick={onClear}>
      {isMenuConditionalStyleVisible ? <T6>{children}</T6> : <Glyph icon={faCircleXmark} />}
    </StyledClearButton>
  );
}
