import { css } from '@emotion/react';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import type { ButtonHTMLAttributes, SyntheticEvent } from 'react';
import { BadgedLabel, type BadgedLabelProps } from './BadgedLabel';

export interface BarItemProps
  extends Omit<ButtonHTMLAttributes<HTMLButtonElement>, 'onChange'>,
    BadgedLabelProps {
  /** Only for the looks of the item. */
  textColor?: 'primary' | 'secondary' | 'inherit';
  /** Selects the item, before `onClick` hears of the click. */
  onChange?: (event: SyntheticEvent) => void;
}

/** What tabs and toggles have in common: a button that shows a label and knows whether it is selected. */
export function BarItem({
  label,
  badgeText,
  selected = false,
  textColor: _textColor,
  onChange,
  onClick,
  ...rest
}: BarItemProps) {
  return (
    <button
      type="button"
      role="tab"
      aria-selected={selected}
      onClick={(event) => {
        if (!selected) onChange?.(event);
        onClick?.(event);
      }}
      {...rest}
    >
      <BadgedLabel label={label} badgeText={badgeText} selected={selected} />
    </button>
  );
}

export const barItem = css`
  ${bareButton}
  display: flex;
  align-items: center;
  justify-content: center;
  box-sizing: border-box;
  min-width: 0;
  max-width: 22.5rem;
  border-radius: 0.375rem;
  user-select: none;
  ${innerFocusRing}
  &:disabled {
    opacity: 0.5;
    cursor: default;
  }
  [data-variant='fullWidth'] & {
    flex: 1;
    max-width: none;
  }
`;
