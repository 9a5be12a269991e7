/*
 * Renders one native radio button per option and leaves the selection to the browser. React only
 * sets the initial choice, and each later choice reaches the caller through the native change
 * event.
 */
import { css } from '@emotion/react';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper';
import styled from 'app/theme/styled';
import { T5 } from 'app/theme/typography';
import { type ChangeEventHandler, type ReactNode, useId } from 'react';
import type { FramedControlProps } from './withWrapper';

interface RadioOption {
  /**
   * Also serves as the React key and as part of the wrapper's id, so it must be unique within the
   * list.
   */
  value: string | number;
  label: ReactNode;
}

interface RadioProps extends FramedControlProps {
  /**
   * Without options, the group renders empty.
   */
  options?: readonly RadioOption[];
  /** The event's target has the selected value as text. */
  onChange?: ChangeEventHandler<HTMLInputElement>;
  /** The initial value. Later changes have no effect. */
  defaultValue?: string;
}

/** A vertical list of radio buttons. */
export function Radio({ options = [], onChange, defaultValue = '', ...frame }: RadioProps) {
  // The browser treats radio buttons with the same name as one group. A generated name keeps two
  // lists on a page from clearing each other's choice.
  const name = useId();
  // Values are compared as text, so a numeric option 2 is preselected by a `defaultValue` of "2".
  return (
    <StyledGroup role="radiogroup" aria-labelledby={frame['aria-labelledby']}>
      {options.map(({ value, label }) => (
        <ShowHideWrapper key={value} id={`radio-option-${value}`} variant="inner">
          <StyledOption>
            <StyledRadio
              type="radio"
              name={name}
              value={value}
              defaultChecked={String(value) === defaultValue}
              onChange={onChange}
            />
            <StyledText>{label}</StyledText>
          </StyledOption>
        </ShowHideWrapper>
      ))}
    </StyledGroup>
  );
}

const StyledGroup = styled.div`
  width: 100%;
`;

/**
 * The whole row shows the focus outline, because the radio button turns off its own. The negative
 * offset draws it inside the row's edge.
 */
const StyledOption = styled.label`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  min-height: 2.5rem;
  padding: 0 0.25rem;
  border-radius: 0.375rem;
  cursor: pointer;
  ${({ theme }) => css`
    color: ${theme.color.neutral[600]};
    &:has(:focus-visible) {
      outline: 2px solid ${theme.color.accentText};
      outline-offset: -2px;
    }
  `}
`;

/**
 * The native look is off, so the border and `::before` draw the control. At a root font size of
 * 16px, the 20px circle has 16px inside its border, and the 10px dot leaves 3px on each side.
 */
const StyledRadio = styled.input`
  appearance: none;
  display: grid;
  place-content: center;
  flex: none;
  box-sizing: border-box;
  width: 1.25rem;
  height: 1.25rem;
  margin: 0;
  border: 2px solid currentColor;
  border-radius: 50%;
  outline: none;
  color: inherit;
  cursor: inherit;
  ${({ theme }) => css`
    &:checked {
      border-color: ${theme.color.accentText};
    }
    &:checked::before {
      content: '';
      width: 0.625rem;
      height: 0.625rem;
      border-radius: 50%;
      background: ${theme.color.accentText};
      /* High-contrast mode removes the background that draws the mark. */
      @media (forced-colors: active) {
        background: CanvasText;
      }
    }
  `}
`;

const StyledText = styled(T5)`
  min-width: 0;
  overflow-wrap: anywhere;
`;
