import { css, type Theme } from '@emotion/react';
import { lighten } from '@mui/material/styles';
import { rowBox } from 'app/_components/FormElements/fieldLook';
import { type FramedControlProps, withWrapper } from 'app/_components/FormElements/withWrapper';
import { hoverOnly } from 'app/theme/hoverOnly';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import type { ChangeEvent, ComponentPropsWithoutRef } from 'react';
import { CheckControl } from './CheckControl';
import { SwitchControl } from './SwitchControl';

export enum CheckboxVariant {
  check = 'check',
  switch = 'switch',
}

interface Look {
  /** In the primary color. */
  secondary?: boolean;
  /** White. */
  tertiary?: boolean;
  noBorder?: boolean;
}

type CheckboxProps = Omit<ComponentPropsWithoutRef<'input'>, keyof FramedControlProps | 'onChange'> &
  FramedControlProps &
  Look & {
    variant?: CheckboxVariant;
    /** Read-only. A switch shows a lock instead. */
    locked?: boolean;
    onChange?: (event: ChangeEvent<HTMLInputElement>, checked: boolean) => void;
  };

/** A row with a label and a checkbox or switch at its end. */
function CheckboxRow({
  variant = CheckboxVariant.check,
  label,
  secondary = false,
  tertiary = false,
  noBorder = false,
  locked = false,
  className,
  onChange,
  onError: _onError,
  ...control
}: CheckboxProps) {
  const look = { secondary, tertiary, noBorder };
  const shared = {
    ...control,
    disabled: control.disabled || locked,
    onChange: (event: ChangeEvent<HTMLInputElement>) => onChange?.(event, event.target.checked),
  };
  return (
    <StyledRow className={className} look={look}>
      <StyledText>{label}</StyledText>
      {variant === CheckboxVariant.switch ? (
        <SwitchControl locked={locked} {...shared} />
      ) : (
        <CheckControl type="checkbox" secondary={secondary} {...shared} />
      )}
    </StyledRow>
  );
}

export const Checkbox = withWrapper(CheckboxRow);

function colorsOf({ color }: Theme, { secondary, tertiary }: Look) {
  const { neutral, white, primary, primaryText } = color;
  if (tertiary)
    return { rest: white, border: white, hover: neutral[50], pressed: neutral[100], text: neutral[600] };
  if (secondary)
    return {
      rest: primary,
      border: primary,
      hover: lighten(primary, 0.1),
      pressed: neutral[200],
      text: primaryText,
    };
  return {
    rest: neutral[50],
    border: neutral[200],
    hover: neutral[100],
    pressed: neutral[200],
    text: neutral[600],
  };
}

const StyledRow = styled('label', { shouldForwardProp: (name) => name !== 'look' })<{ look: Look }>`
  ${rowBox}
  cursor: pointer;
  user-select: none;
  ${({ theme, look }) => {
    const colors = colorsOf(theme, look);
    return css`
      border: 2px solid ${look.noBorder ? 'transparent' : colors.border};
      background: ${colors.rest};
      background-clip: padding-box;
      color: ${colors.text};
      ${hoverOnly(css`
        &:not(:has(:disabled)):hover {
          background-color: ${colors.hover};
        }
      `)}
      &:not(:has(:disabled)):active {
        background-color: ${colors.pressed};
      }
      &:has(:focus-visible) {
        outline: 2px solid ${theme.color.accentText};
        outline-offset: 4px;
      }
    `;
  }}
  &:has(:disabled) {
    opacity: 0.7;
    cursor: default;
  }
`;

const StyledText = styled(T6)`
  min-width: 0;
  overflow-wrap: anywhere;
`;
