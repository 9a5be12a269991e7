/*
 * Renders a full-width button whose colors come from the tenant's theme, the caller's styles and a
 * fixed look chosen by `type`. While `showLoader` is set, a spinner takes the place of the visible
 * text.
 */
import { faSpinner } from '@fortawesome/free-solid-svg-icons/faSpinner';
import { Glyph } from 'app/_components/Icon/Glyph';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { visuallyHidden } from 'app/theme/visuallyHidden';
import type { MouseEventHandler, ReactNode } from 'react';
import { getThemeColor, type Styles } from './legacyKit';

interface ButtonProps {
  /** Takes precedence over the children. */
  title?: ReactNode;
  children?: ReactNode;
  /** Takes precedence over `onClick`. */
  action?: MouseEventHandler;
  onClick?: MouseEventHandler;
  /** A color ("cancel", "grey", "delete") or a button type. With a color, the button submits its form. */
  type?: string;
  showLoader?: boolean;
  styles?: Styles;
}

const GREY_LOOK = { background: '#898989', color: 'white' };
const LOOKS: Partial<Record<string, Styles>> = {
  cancel: GREY_LOOK,
  grey: GREY_LOOK,
  delete: { background: 'orangered', color: 'white' },
};

/** @deprecated The button of the legacy screens. */
export function Button({ title, children, action, onClick, type, showLoader, styles }: ButtonProps) {
  // Later spreads win, so a look beats the caller's styles: with `type="delete"` the background is
  // orangered even if `styles` sets another one. A type without an entry in `LOOKS`, such as
  // "button", adds nothing, and the caller's styles then beat the theme. The hidden copy of the
  // text keeps the button's accessible name while the spinner is shown.
  return (
    <StyledButton
      type={type as 'button' | 'submit' | 'reset' | undefined}
      onClick={action ?? onClick}
      style={{ ...getThemeColor(), ...styles, ...(type && LOOKS[type]) }}
    >
      {showLoader ? (
        <>
          <Glyph icon={faSpinner} spin />
          <StyledHidden>{title || children}</StyledHidden>
        </>
      ) : (
        title || children
      )}
    </StyledButton>
  );
}

const StyledHidden = styled.span`
  ${visuallyHidden}
`;

const StyledButton = styled.button`
  width: 100%;
  min-width: 100px;
  height: 35px;
  margin: 10px 0;
  border: none;
  border-radius: 3px;
  font-family: inherit;
  font-size: 1rem;
  text-transform: uppercase;
  cursor: pointer;
  ${innerFocusRing}
`;
