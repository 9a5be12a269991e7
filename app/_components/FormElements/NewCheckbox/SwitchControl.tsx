import { css } from '@emotion/react';
import { faLock } from '@fortawesome/free-solid-svg-icons/faLock';
import Switch, { type SwitchProps } from '@mui/material/Switch';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';

interface SwitchControlProps extends Omit<SwitchProps, 'size'> {
  /** A badge with a lock stands in for the switch. */
  locked?: boolean;
  /** In a box of its own instead of at the end of a row. */
  relative?: boolean;
}

/** A small switch. Without `onChange` it only shows its state. */
export function SwitchControl({ locked = false, relative = false, ...rest }: SwitchControlProps) {
  const control = locked ? (
    <StyledLock>
      <Glyph icon={faLock} />
    </StyledLock>
  ) : (
    <StyledSwitch size="small" disableRipple {...(!rest.onChange && { readOnly: true })} {...rest} />
  );
  return relative ? <StyledBox>{control}</StyledBox> : control;
}

const StyledBox = styled.div`
  position: relative;
  flex: none;
  width: 2.5rem;
  height: 2.5rem;
`;

const atEndOfRow = css`
  position: absolute;
  inset-inline-end: 0.5rem;
  top: 50%;
  transform: translateY(-50%);
  box-sizing: border-box;
  height: 1.25rem;
  border-radius: 0.375rem;
`;

const StyledSwitch = styled(Switch)`
  ${atEndOfRow}
  width: 1.5rem;
  padding: 0;
  overflow: visible;
  .MuiSwitch-switchBase {
    padding: 4px 0;
    transform: translateX(2px);
    &.Mui-checked {
      transform: translateX(14px);
    }
  }
  .MuiSwitch-thumb {
    width: 8px;
    height: 12px;
    border-radius: 2px;
    background: ${({ theme }) => theme.color.primaryText};
    box-shadow: ${({ theme }) => theme.shadow.medium};
  }
  && .MuiSwitch-track {
    border-radius: 6px;
    background: ${({ theme }) => theme.color.neutral[300]};
    opacity: 1;
  }
  && .Mui-checked + .MuiSwitch-track {
    background: ${({ theme }) => theme.color.primary};
  }
  &:has(:focus-visible) {
    outline: 2px solid ${({ theme }) => theme.color.primary};
    outline-offset: 2px;
  }
`;

const StyledLock = styled.span`
  ${atEndOfRow}
  display: flex;
  align-items: center;
  justify-content: center;
  width: 1.5rem;
  font-size: 0.75rem;
  background: ${({ theme }) => theme.color.primary};
  box-shadow: ${({ theme }) => theme.shadow.inner};
  color: ${({ theme }) => theme.color.primaryText};
`;
