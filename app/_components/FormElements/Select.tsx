/*
 * Renders a controlled native select with an optional label above it and an arrow laid over its
 * right edge. The caller owns the value: other props, such as `onChange`, pass through to the
 * select, and a choice lasts only if the caller passes the new `value` back.
 */
import { faChevronDown } from '@fortawesome/free-solid-svg-icons/faChevronDown';
import { Glyph } from 'app/_components/Icon/Glyph';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import { type SelectHTMLAttributes, useId } from 'react';
import { Label } from './Label';
import type { Styles } from './legacyKit';

export interface SelectOption {
  /**
   * Only identifies the option to React, so it has to be unique within the list. It is never
   * reported.
   */
  key: string | number;
  label: string;
  /**
   * The DOM holds option values as strings: 3 and '3' select the same option, and a change event's
   * `target.value` gives '3'.
   */
  value: string | number;
}

/**
 * The native `style` is left out because `style` here applies to the row around the select, not to
 * the select itself.
 */
interface SelectProps extends Omit<SelectHTMLAttributes<HTMLSelectElement>, 'style'> {
  options?: readonly SelectOption[];
  label?: string;
  /** Shown while nothing is selected. */
  placeholder?: string;
  labelStyle?: Styles;
  style?: Styles;
}

/** @deprecated The select field of the legacy screens. */
export function Select({
  options = [],
  value = '',
  label = '',
  placeholder = '',
  disabled = false,
  labelStyle,
  style,
  ...rest
}: SelectProps) {
  // Ties the label to the select. It is set after `rest`, so an `id` from the caller doesn't
  // replace it and the link holds.
  const id = useId();
  return (
    <>
      {label && (
        <Label htmlFor={id} styles={labelStyle}>
          {label}
        </Label>
      )}
      <StyledRow style={style}>
        <StyledSelect {...rest} id={id} value={value} disabled={disabled}>
          {placeholder && (
            <option value="" disabled>
              {placeholder}
            </option>
          )}
          {options.map((option) => (
            <option key={option.key} value={option.value}>
              {option.label}
            </option>
          ))}
        </StyledSelect>
        <StyledArrow style={{ color: disabled ? '#444444' : '#cccccc' }}>
          <Glyph icon={faChevronDown} />
        </StyledArrow>
      </StyledRow>
    </>
  );
}

const StyledRow = styled.div`
  position: relative;
  display: flex;
  align-items: center;
`;

/**
 * `appearance: none` removes the browser's arrow. The right padding of 30px keeps long text from
 * running under the one drawn instead.
 */
const StyledSelect = styled.select`
  appearance: none;
  box-sizing: border-box;
  width: 100%;
  height: 35px;
  padding: 0 30px 0 8px;
  border: 1px solid ${({ theme }) => theme.color.neutral[300]};
  border-radius: 3px;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[600]};
  font-family: inherit;
  font-size: 0.9rem;
  ${innerFocusRing}
  &:disabled {
    background: #cccccc;
    pointer-events: none;
  }
`;

/**
 * Lies on top of the select, so it lets pointer events through. Otherwise a click on the arrow
 * wouldn't open the list.
 */
const StyledArrow = styled.span`
  position: absolute;
  right: 8px;
  display: flex;
  font-size: 0.8rem;
  pointer-events: none;
`;
