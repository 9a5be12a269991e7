import { useIsHidden } from 'app/_components/ShowHideWrapper/useIsHidden';
import {
  Children,
  cloneElement,
  type HTMLAttributes,
  isValidElement,
  type KeyboardEvent,
  type ReactElement,
  type SyntheticEvent,
} from 'react';
import type { BarItemProps } from './BarItem';

export interface TabBarProps extends Omit<HTMLAttributes<HTMLDivElement>, 'onChange'> {
  /** The index of the selected item. Undefined for none. */
  value?: number;
  onChange?: (event: SyntheticEvent, index: number) => void;
  /** Whether the items fill the whole width. */
  variant?: 'standard' | 'fullWidth';
  textColor?: BarItemProps['textColor'];
}

/** A row of items, one of which is selected. The bar is one stop of the Tab key. Each child receives its own props. */
export function TabBar({
  value,
  onChange,
  variant = 'standard',
  textColor = 'primary',
  children,
  ...rest
}: TabBarProps) {
  const items = Children.toArray(children).filter(isValidElement) as ReactElement<BarItemProps>[];
  const selected = value === undefined ? undefined : items[value]?.props;
  const isHidden = useIsHidden(`tab-${selected?.id}`);
  // If the selected item can't receive the focus, all others can, so that the Tab key doesn't skip the bar.
  const isStop = selected && !selected.disabled && !isHidden;
  return (
    <div role="tablist" data-variant={variant} onKeyDown={moveFocus} {...rest}>
      {items.map((item, index) =>
        cloneElement(item, {
          selected: index === value,
          tabIndex: isStop && index !== value ? -1 : 0,
          textColor,
          onChange: (event) => onChange?.(event, index),
        }),
      )}
    </div>
  );
}

/** The arrow keys only move the focus. Enter or the space bar selects the item. */
function moveFocus(event: KeyboardEvent<HTMLElement>) {
  const items = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=tab]:enabled')];
  const current = items.indexOf(event.target as HTMLElement);
  if (current < 0 || event.altKey || event.ctrlKey || event.metaKey || event.shiftKey) return;
  const isRightToLeft = getComputedStyle(event.currentTarget).direction === 'rtl';
  const targets: Record<string, number> = {
    Home: 0,
    End: -1,
    ArrowLeft: current + (isRightToLeft ? 1 : -1),
    ArrowRight: current + (isRightToLeft ? -1 : 1),
  };
  const target = targets[event.key];
  if (target === undefined) return;
  event.preventDefault();
  items.at(target % items.length)?.focus();
}
