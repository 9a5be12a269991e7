/*
 * Draws a checkbox as a button with an icon and a label, so that a click anywhere on the row
 * toggles it. The checked state belongs to the caller, and the icon changes only when a new
 * `checked` arrives.
 */
import { faSquare } from '@fortawesome/free-solid-svg-icons/faSquare';
import { faSquareCheck } from '@fortawesome/free-solid-svg-icons/faSquareCheck';
import { Glyph } from 'app/_components/Icon/Glyph';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { ReactNode } from 'react';
import { getThemeColor, type Styles } from './legacyKit';

interface CheckBoxSimpleProps {
  /** Some callers pass 0 and 1. */
  checked: unknown;
  label?: ReactNode;
  handleChange: (isChecked: boolean) => void;
  wrapperCSS?: Styles;
}

/** @deprecated A checkbox for the legacy screens. */
export function CheckBoxSimple({ checked, label, handleChange, wrapperCSS }: CheckBoxSimpleProps) {
  return (
    <StyledRow
      type="button"
      role="checkbox"
      aria-checked={Boolean(checked)}
      style={wrapperCSS}
      onClick={(event) => {
        // The row around it may be clickable, too.
        event.stopPropagation();
        // The negation turns whatever was passed into a boolean: 0 reports true and 1 reports
        // false, so the caller gets a boolean back even if it passed a number.
        handleChange(!checked);
      }}
    >
      <StyledBox style={{ color: checked ? getThemeColor().background : '#D7D7D7' }}>
        <Glyph icon={checked ? faSquareCheck : faSquare} />
      </StyledBox>
      {label}
    </StyledRow>
  );
}

const StyledRow = styled.button`
  ${bareButton}
  display: flex;
  align-items: center;
  width: 100%;
  text-align: start;
  ${innerFocusRing}
`;

const StyledBox = styled.span`
  display: flex;
  margin-right: 6px;
  font-size: 21px;
`;
