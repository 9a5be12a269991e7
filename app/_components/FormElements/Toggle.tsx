/*
 * Draws a switch from an uncontrolled native checkbox, so the browser holds the on/off state and
 * CSS follows it through `:checked`. The owner learns of a change only from the event passed to
 * `onToggle`. The tenant's color is read at each render and handed to the stylesheet as a custom
 * property.
 */
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { ChangeEventHandler, FocusEventHandler } from 'react';
import { Label } from './Label';
import { GREY, getThemeColor, type Styles, TEXT } from './legacyKit';

interface ToggleProps {
  title?: string;
  /**
   * Also serves as the `id` that the label points to, so it has to be unique on the page for a
   * click on the title to reach the right switch.
   */
  name?: string;
  onToggle?: ChangeEventHandler<HTMLInputElement>;
  onBlur?: FocusEventHandler;
  wrapperCSS?: Styles;
  /**
   * Spread after the default title styles, so a single property can be replaced while the others
   * stay.
   */
  titleCSS?: Styles;
}

/** @deprecated The switch of the legacy screens. It always starts off, and keeps its own state. */
export function Toggle({ title, name, onToggle, onBlur, wrapperCSS, titleCSS }: ToggleProps) {
  return (
    <StyledPanel style={wrapperCSS}>
      <Label
        htmlFor={name}
        styles={{
          display: 'block',
          marginBottom: '0.4rem',
          fontSize: '0.8rem',
          textTransform: 'uppercase',
          ...titleCSS,
        }}
      >
        {title}
      </Label>
      <StyledSwitch
        type="checkbox"
        role="switch"
        id={name}
        name={name}
        onChange={onToggle}
        onBlur={onBlur}
        style={{ '--track': getThemeColor().background } as Styles}
      />
    </StyledPanel>
  );
}

const StyledPanel = styled.div`
  box-sizing: border-box;
  width: 100%;
  margin-bottom: 10px;
  padding: 8px;
  border-radius: 3px;
  background: ${GREY};
  color: ${TEXT};
`;

/**
 * The track is 50px wide and the knob 20px with a 2px margin, so the knob moves from 2px to 50 -
 * 20 - 2 = 28px when checked. `--track` is needed because an inline style can't be limited to
 * `:checked`.
 */
const StyledSwitch = styled.input`
  appearance: none;
  position: relative;
  display: block;
  width: 50px;
  height: 24px;
  margin: 0;
  border-radius: 12px;
  background: #898989;
  cursor: pointer;
  transition: background 0.2s;
  ${innerFocusRing}
  &:checked {
    background: var(--track);
  }
  &::before {
    position: absolute;
    top: 2px;
    left: 2px;
    width: 20px;
    height: 20px;
    border-radius: 50%;
    background: white;
    content: '';
    transition: left 0.2s;
  }
  &:checked::before {
    left: 28px;
  }
`;
