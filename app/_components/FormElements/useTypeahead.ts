import { useRef } from 'react';
import type { SelectOption } from './selectOption';

/** A longer pause in milliseconds starts a new search. */
const PAUSE = 500;

/** Finds the option that starts with the typed text. Repeating the same letter finds the next one. */
export function useTypeahead(options: readonly SelectOption[], chosen?: SelectOption) {
  const typed = useRef({ text: '', at: 0 });
  return (key: string, at: number) => {
    const last = at - typed.current.at < PAUSE ? typed.current.text : '';
    const text = last === key.toLowerCase() ? last : last + key.toLowerCase();
    typed.current = { text, at };
    const start = chosen ? options.indexOf(chosen) + (text.length === 1 ? 1 : 0) : 0;
    return [...options.slice(start), ...options.slice(0, start)].find(
      ({ label, disabled, isGroupLabel }) =>
        !disabled && !isGroupLabel && String(label).toLowerCase().startsWith(text),
    );
  };
}
