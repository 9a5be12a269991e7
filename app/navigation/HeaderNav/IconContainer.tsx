/*
 * Gives a header icon the shared background and hover effect, inside a wrapper with a fixed id.
 */
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import type { ReactNode } from 'react';
import { StyleIconContainer } from './styledComponents';

export function IconContainer({ children }: { children: ReactNode }) {
  return (
    <ShowHideWrapper id="header-icon-container">
      <StyleIconContainer>{children}</StyleIconContainer>
    </ShowHideWrapper>
  );
}
