/*
 * Renders one native checkbox per option inside a fieldset, with the title as its legend. The
 * selection belongs to the caller: a box is ticked when its option is in `selectedOptions`, and a
 * click only reports the event.
 */
import styled from 'app/theme/styled';
import type { ChangeEventHandler } from 'react';
import { GREY, type Styles, TEXT } from './legacyKit';

interface CheckBoxProps {
  name?: string;
  title?: string;
  titleCSS?: Styles;
  wrapperCSS?: Styles;
  options: readonly string[];
  selectedOptions: readonly string[];
  /** The event's target has the option as its value. */
  handleChange?: ChangeEventHandler<HTMLInputElement>;
}

/** @deprecated A group of checkboxes with a title, for the legacy screens. */
export function CheckBox({
  name,
  title,
  titleCSS,
  wrapperCSS,
  options,
  selectedOptions,
  handleChange,
}: CheckBoxProps) {
  // Each event concerns a single option, so the caller has to add it to or remove it from its own
  // list. The option's text is its key, value and label at once, so options must be distinct.
  return (
    <StyledPanel style={wrapperCSS}>
      <StyledTitle style={titleCSS}>{title}</StyledTitle>
      <div className="checkbox-group">
        {options.map((option) => (
          <label key={option}>
            <input
              type="checkbox"
              className="form-checkbox"
              name={name}
              value={option}
              checked={selectedOptions.includes(option)}
              onChange={handleChange}
            />
            {option}
          </label>
        ))}
      </div>
    </StyledPanel>
  );
}

const StyledPanel = styled.fieldset`
  box-sizing: border-box;
  width: 100%;
  margin: 0 0 10px;
  padding: 8px;
  border: none;
  border-radius: 3px;
  background: ${GREY};
  color: ${TEXT};
  color-scheme: light;
  label {
    display: block;
    cursor: pointer;
  }
`;

/**
 * Floating takes the legend off the fieldset's top edge, so it sits inside the padding and on the
 * panel's background.
 */
const StyledTitle = styled.legend`
  float: left;
  width: 100%;
  padding: 0;
  font-size: 0.8rem;
  text-transform: uppercase;
`;
