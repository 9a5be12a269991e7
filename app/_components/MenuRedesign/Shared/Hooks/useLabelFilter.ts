import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import type { MenuRecord, MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { type MouseEvent, useCallback, useMemo, useRef, useState } from 'react';

/** Ends a filter; the last row of its result. */
export const SHOW_ALL: MenuTreeItem = { id: 'showAllButton', value: 'Show All', __typename: 'ClearButton' };

const PAUSE = 500;

/** The items of a menu whose label holds what the member has typed, wherever they stand, of those that may be found. */
export function useLabelFilter(
  menuItems: MenuRecord['menuItems'],
  mayBeFound?: (item: MenuTreeItem) => boolean,
) {
  const [text, setText] = useState('');
  const onChange = useDebounce((typed: string) => setText(typed.toLowerCase()), PAUSE);
  const inputRef = useRef<HTMLInputElement>(null);
  const active = text !== '';

  const filteredItems = useMemo(() => {
    if (!active) return [];
    const found = Object.values(menuItems).filter(
      (item) => (item.value ?? '').toLowerCase().includes(text) && (mayBeFound?.(item) ?? true),
    );
    return [...found.map(({ id }) => id), SHOW_ALL.id];
  }, [active, text, menuItems, mayBeFound]);

  const onFocus = useCallback(() => inputRef.current?.focus(), []);
  const onClear = useCallback(
    (click?: MouseEvent) => {
      onChange.cancel();
      setText('');
      if (inputRef.current) inputRef.current.value = '';
      // The button goes with the filter, and the keyboard would lose its place.
      if (click?.detail === 0) onFocus();
    },
    [onChange, onFocus],
  );

  return { onChange, filteredItems, active, inputRef, onFocus, onClear };
}
