import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import type { MenuRecord, MenuTreeItem } from 'app/graphql/hooks/menu/query/useMenu';
import { type MouseEvent, useCallback, useMemo, useRef, useState } from 'react';

/** The last row of the filter's results, which clears the filter. */
export const SHOW_ALL: MenuTreeItem = { id: 'showAllButton', value: 'Show All', __typename: 'ClearButton' };

const PAUSE = 500;

/** The menu items whose label contains the typed text, at any level. `mayBeFound` limits them. */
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
      // The button disappears with the filter, so keyboard users need another focus.
      if (click?.detail === 0) onFocus();
    },
    [onChange, onFocus],
  );

  return { onChange, filteredItems, active, inputRef, onFocus, onClear };
}
