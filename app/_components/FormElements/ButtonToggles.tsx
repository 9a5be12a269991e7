/*
 * Renders a row of buttons, one for each choice, and marks the one whose value equals `active`. It
 * keeps no state of its own: a click only runs the caller's handler, and the marking moves when
 * the caller passes a new `active`.
 */
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { MouseEventHandler, ReactNode } from 'react';
import { getThemeColor, type Styles } from './legacyKit';

export interface Choice {
  value: string;
  label: ReactNode;
}

interface ButtonTogglesProps {
  items?: readonly Choice[];
  /** The value of the active button. */
  active?: string;
  /** Creates the click handler of each button. */
  handleChange: (value: string) => MouseEventHandler;
  itemStyles?: Styles;
  containerStyle?: Styles;
  innerContainerStyle?: Styles;
  /** Shown below the buttons. */
  extra?: ReactNode;
}

/** @deprecated A group of toggle buttons for the legacy screens, one of which is active. */
export function ButtonToggles({
  items = [],
  active,
  handleChange,
  itemStyles,
  containerStyle,
  innerContainerStyle,
  extra,
}: ButtonTogglesProps) {
  // Without items, this text replaces the whole group, including `extra`.
  if (items.length === 0) return 'no buttons';
  // `handleChange` is called for each item during rendering, so it must return a handler and not
  // change state itself. The theme color is spread after `itemStyles` and therefore wins on the
  // active button. Values also serve as keys, so they must be distinct.
  return (
    <div style={containerStyle}>
      <StyledRow style={innerContainerStyle}>
        {items.map(({ value, label }) => (
          <StyledItem
            key={value}
            type="button"
            aria-pressed={value === active}
            onClick={handleChange(value)}
            style={{ ...itemStyles, ...(value === active && getThemeColor()) }}
          >
            {label}
          </StyledItem>
        ))}
      </StyledRow>
      {extra}
    </div>
  );
}

const StyledRow = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: space-evenly;
  margin-top: 10px;
`;

const StyledItem = styled.button`
  width: fit-content;
  height: 35px;
  margin: 10px 0;
  padding: 0 1rem;
  border: none;
  border-radius: 3px;
  background: #898989;
  color: #ffffff;
  font-family: inherit;
  font-size: 1rem;
  cursor: pointer;
  ${innerFocusRing}
`;
