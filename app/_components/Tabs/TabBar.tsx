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
  /** The place of the selected item, counted from 0; none is selected while it's left out. */
  value?: number;
  onChange?: (event: SyntheticEvent, index: number) => void;
  /** Whether the items share the bar's whole width. */
  variant?: 'standard' | 'fullWidth';
  textColor?: BarItemProps['textColor'];
}

/** A row of items of which one is selected, with a single stop for the Tab key. Each item is told its part in it. */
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
  // Where it can't be the stop, the others all are, or the Tab key would pass the bar by.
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

/** The arrow keys only lead to an item; Enter or the space bar selects it. */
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
