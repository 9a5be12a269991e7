/*
 * Draws a native checkbox as a switch, or a lock in its place when `locked` is set. The remaining
 * props go straight to the checkbox, so the caller or the browser holds the checked state and
 * nothing is stored here. Both drawings take up the same space, so a row keeps its layout when it
 * gets locked.
 */
import { css } from '@emotion/react';
import { faLock } from '@fortawesome/free-solid-svg-icons/faLock';
import { Glyph } from 'app/_components/Icon/Glyph';
import { focusRing } from 'app/theme/focusRing';
import styled from 'app/theme/styled';
import type { ComponentPropsWithoutRef } from 'react';

interface SwitchControlProps extends ComponentPropsWithoutRef<'input'> {
  /** Shows a lock instead of the switch. */
  locked?: boolean;
  /** Positions the switch in its own box, for use outside a row. */
  relative?: boolean;
}

/** A switch. Outside a labeled row, it needs an `aria-label`. */
export function SwitchControl({ locked = false, relative = false, ...control }: SwitchControlProps) {
  // A lock renders no input at all: of the control's props, only `aria-label` is used, with
  // "Locked" as the fallback name. React warns about a `checked` prop without a handler, which
  // `readOnly` prevents for a switch that has no `onChange`.
  const drawing = locked ? (
    <StyledLock role="img" aria-label={control['aria-label'] ?? 'Locked'}>
      <Glyph icon={faLock} />
    </StyledLock>
  ) : (
    <StyledSwitch type="checkbox" role="switch" readOnly={!control.onChange} {...control} />
  );
  return relative ? <StyledBox>{drawing}</StyledBox> : drawing;
}

const StyledBox = styled.span`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  width: 2.5rem;
  height: 2.5rem;
`;

/**
 * The thumb starts 3px from the left and is 8px wide. Moved by 10px it ends at 21px of 24px, which
 * leaves the same 3px gap on the right. The `::after` area adds 10px above and below and 8px at
 * each side, so 24px by 20px becomes a 40px square.
 */
const StyledSwitch = styled.input`
  appearance: none;
  /* High-contrast mode would remove the backgrounds that draw the switch. */
  forced-color-adjust: none;
  position: relative;
  flex: none;
  width: 24px;
  height: 20px;
  margin: 0;
  border-radius: 6px;
  cursor: pointer;
  transition: background 0.15s;
  ${focusRing}
  ${({ theme }) => css`
    background: ${theme.color.neutral[300]};
    &:checked {
      background: ${theme.color.accentText};
    }
    &::before {
      content: '';
      position: absolute;
      inset: 4px auto auto 3px;
      width: 8px;
      height: 12px;
      border-radius: 2px;
      background: ${theme.color.primaryText};
      box-shadow: ${theme.shadow.medium};
      transition: transform 0.15s;
    }
    &:checked::before {
      background: ${theme.color.white};
      transform: translateX(10px);
    }
  `}
  /* A larger touch target around the small control. */
  &::after {
    content: '';
    position: absolute;
    inset: -10px -8px;
  }
  &:disabled {
    opacity: 0.5;
    cursor: default;
  }
`;

/**
 * At a root font size of 16px this is 24px by 20px, the size of the switch it replaces.
 */
const StyledLock = styled.span`
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  width: 1.5rem;
  height: 1.25rem;
  border-radius: 0.375rem;
  font-size: 0.75rem;
  ${({ theme }) => css`
    background: ${theme.color.primary};
    box-shadow: ${theme.shadow.inner};
    color: ${theme.color.primaryText};
  `}
`;
