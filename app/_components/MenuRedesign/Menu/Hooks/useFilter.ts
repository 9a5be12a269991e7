import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useMenu } from 'app/graphql/hooks/menu/query/useMenu';
import { isNative } from 'app/native/isNative';
import { type MouseEvent, useCallback, useMemo, useRef, useState } from 'react';
import { SHOW_ALL } from './useMenuItemsCleaned';

const PAUSE = 500;

/** The links whose label holds what the member has typed, wherever in the menu they stand. */
export function useFilter() {
  const { menuItems } = useMenu().data;
  const [text, setText] = useState('');
  const onChange = useDebounce((typed: string) => setText(typed.toLowerCase()), PAUSE);
  const inputRef = useRef<HTMLInputElement>(null);
  const active = text !== '';

  const filteredItems = useMemo(() => {
    if (!active) return [];
    const found = Object.values(menuItems).filter(
      ({ __typename, value = '', desktopOnly }) =>
        __typename === 'Link' && value.toLowerCase().includes(text) && !(desktopOnly && isNative()),
    );
    return [...found.map(({ id }) => id), SHOW_ALL.id];
  }, [active, text, menuItems]);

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
