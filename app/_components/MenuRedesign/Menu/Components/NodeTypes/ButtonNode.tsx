import { faCircleXmark } from '@fortawesome/free-regular-svg-icons/faCircleXmark';
import { Glyph } from 'app/_components/Icon/Glyph';
import { useMenuContext } from 'app/_components/MenuRedesign/Menu/Context/MenuContext';
import { useFrameDrawers } from 'app/navigation/DrawerContext';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ReactNode } from 'react';

/** Brings the whole menu back after a search in it. */
export function ButtonNode({ children }: { children: ReactNode }) {
  const { onClear } = useMenuContext();
  const { isMenuConditionalStyleVisible } = useFrameDrawers();
  return (
    <StyledButton type="button" onClick={onClear}>
      {isMenuConditionalStyleVisible ? <T6>{children}</T6> : <Glyph icon={faCircleXmark} />}
    </StyledButton>
  );
}

const StyledButton = styled.button`
  display: flex;
  align-items: center;
  justify-content: center;
  width: calc(100% - 2rem);
  max-width: 20rem;
  height: 2rem;
  margin: 0 auto;
  padding: 0;
  border: 1px solid currentColor;
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  font-size: 1.3rem;
  cursor: pointer;
  ${innerFocusRing}
`;
