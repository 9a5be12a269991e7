/*
 * Provides the button behind tabs and toggles and, separately, the styles they share. The
 * component itself adds no styles to the button: a styled wrapper such as `Tab` includes `barItem`
 * and passes its class name in through `rest`.
 */
import { css } from '@emotion/react';
import { bareButton } from 'app/theme/bareButton';
import { innerFocusRing } from 'app/theme/focusRing';
import type { ButtonHTMLAttributes, SyntheticEvent } from 'react';
import { BadgedLabel, type BadgedLabelProps } from './BadgedLabel';

export interface BarItemProps
  extends Omit<ButtonHTMLAttributes<HTMLButtonElement>, 'onChange'>,
    BadgedLabelProps {
  /** Only affects the style. */
  textColor?: 'primary' | 'secondary' | 'inherit';
  /** Selects the item. Called before `onClick`. */
  onChange?: (event: SyntheticEvent) => void;
}

/** The button that tabs and toggles are based on, with a label and a selected state. */
export function BarItem({
  label,
  badgeText,
  selected = false,
  textColor: _textColor,
  onChange,
  onClick,
  ...rest
}: BarItemProps) {
  // `textColor` was taken out of `rest` so that it doesn't end up on the DOM button. As `rest` is
  // spread last, a caller can override attributes such as `role`.
  return (
    <button
      type="button"
      role="tab"
      aria-selected={selected}
      onClick={(event) => {
        // A click on the selected item doesn't select it again, but `onClick` still runs.
        if (!selected) onChange?.(event);
        onClick?.(event);
      }}
      {...rest}
    >
      <BadgedLabel label={label} badgeText={badgeText} selected={selected} />
    </button>
  );
}

/**
 * The `data-variant` selector matches the attribute that `TabBar` sets on the row around the
 * items.
 */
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
