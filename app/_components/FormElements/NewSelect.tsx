import { css } from '@emotion/react';
import { faAngleDown } from '@fortawesome/free-solid-svg-icons/faAngleDown';
import { faCheck } from '@fortawesome/free-solid-svg-icons/faCheck';
import MenuItem from '@mui/material/MenuItem';
import KitSelect, { type SelectProps as KitSelectProps, type SelectChangeEvent } from '@mui/material/Select';
import { Glyph } from 'app/_components/Icon/Glyph';
import styled from 'app/theme/styled';
import { useTheme } from 'app/theme/useTheme';
import { type ReactNode, useState } from 'react';
import type { FramedControlProps } from './withWrapper';

type Value = string | number;

export interface SelectOption {
  value: Value;
  label: ReactNode;
  disabled?: boolean;
  /** Heads the options below it and can't be chosen. */
  isGroupLabel?: boolean;
  /** Belongs to the group above it. */
  suboption?: boolean;
}

type SelectProps = Omit<
  KitSelectProps<Value>,
  keyof FramedControlProps | 'children' | 'defaultValue' | 'onChange' | 'value' | 'variant'
> &
  FramedControlProps & {
    options?: readonly SelectOption[];
    value?: Value;
    defaultValue?: Value;
    /** The event's target has the chosen option's value. */
    onChange?: (event: SelectChangeEvent<Value>) => void;
  };

export function Select({
  options = [],
  value,
  defaultValue = '',
  onChange,
  label: _label,
  onError: _onError,
  'aria-labelledby': labelId,
  ...field
}: SelectProps) {
  const { color } = useTheme();
  const [own, setOwn] = useState(defaultValue);
  const chosen = value ?? own;
  const isOffered = options.some((option) => option.value === chosen);
  return (
    <StyledSelect
      fullWidth
      // Options may arrive after the value that is chosen among them.
      value={isOffered ? chosen : ''}
      onChange={(event) => {
        setOwn(event.target.value);
        onChange?.(event);
      }}
      labelId={labelId}
      IconComponent={Arrow}
      MenuProps={{
        anchorOrigin: { vertical: 'bottom', horizontal: 'left' },
        transformOrigin: { vertical: 'top', horizontal: 'left' },
        marginThreshold: 1,
        slotProps: {
          paper: { sx: { background: color.neutral[600], color: color.white } },
          list: { sx: { padding: 0 } },
        },
      }}
      {...field}
    >
      {options.map((option) => (
        <StyledOption
          key={option.value}
          value={option.value}
          disabled={option.isGroupLabel || option.disabled}
          isIndented={option.suboption ?? false}
        >
          <StyledMark className="mark" icon={faCheck} />
          {option.label}
        </StyledOption>
      ))}
    </StyledSelect>
  );
}

function Arrow({ className }: { className?: string }) {
  return <StyledArrow className={className} icon={faAngleDown} />;
}

const StyledMark = styled(Glyph)`
  display: none;
  position: absolute;
  inset-inline-start: 0.375rem;
  font-size: 0.75rem;
`;

const StyledSelect = styled(KitSelect<Value>)`
  height: 2.5rem;
  border-radius: 0.375rem;
  ${({ theme }) => css`
    background: ${theme.color.neutral[50]};
    color: ${theme.color.neutral[600]};
    font: 600 0.875rem / 1.25rem ${theme.font.family};
    && .MuiOutlinedInput-notchedOutline {
      border: 2px solid ${theme.color.neutral[200]};
    }
    &:hover:not(.Mui-disabled) {
      background: ${theme.color.neutral[200]};
    }
    &.Mui-focused {
      outline: 2px solid ${theme.color.accentText};
      outline-offset: 4px;
    }
  `}
  /* The kit's own sides stay where they are in pages that are read from right to left. */
  &&& .MuiSelect-select {
    padding-block: 0.5rem;
    padding-inline: 0.75rem 2rem;
    -webkit-text-fill-color: currentColor;
  }
  &.Mui-disabled {
    color: ${({ theme }) => theme.color.neutral[600]};
    opacity: 0.7;
  }
`;

const StyledArrow = styled(Glyph)`
  top: calc(50% - 0.625rem);
  && {
    right: auto;
    inset-inline-end: 0.5rem;
  }
  font-size: 1.25rem;
  transition: transform 0.1s;
  ${({ theme }) => css`
    color: ${theme.color.neutral[600]};
  `}
`;

const StyledOption = styled(MenuItem, { shouldForwardProp: (name) => name !== 'isIndented' })<{
  isIndented: boolean;
}>`
  min-height: 2.5rem;
  padding-inline-start: ${({ isIndented }) => (isIndented ? '2.5rem' : '1.5rem')};
  white-space: normal;
  overflow-wrap: anywhere;
  ${({ theme }) => css`
    font: 600 0.875rem / 1.25rem ${theme.font.family};
    &:hover,
    &.Mui-focusVisible {
      background: ${theme.color.neutral[500]};
    }
    &&.Mui-selected {
      background: ${theme.color.neutral[700]};
    }
    &.Mui-selected .mark {
      display: block;
    }
  `}
`;
