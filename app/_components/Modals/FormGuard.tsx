import { useUnsavedGuard } from 'app/_helpers/hooks/useUnsavedGuard';
import { getPhonePlatform } from 'app/_helpers/phonePlatform';
import styled from 'app/theme/styled';
import { type ReactNode, type SyntheticEvent, useEffect, useRef } from 'react';

/**
 * Typed and selected content. The text in a picker is only a search, and the editor has a `textarea` with a copy of its
 * text.
 */
const CONTENTS =
  'input:not([role=combobox]), button[role=combobox], [contenteditable=true], .MuiAutocomplete-tag';

/**
 * Asks before the forms of a dialog lose unsaved input. The first text field gets the focus, except on phones, where
 * the keyboard would cover the dialog.
 */
export function FormGuard({ children }: { children: ReactNode }) {
  const dialog = useRef<HTMLDivElement>(null);
  const atFirst = useRef(new Map<Element, string>());
  useUnsavedGuard(() =>
    [...atFirst.current].some(([form, contents]) => form.isConnected && read(form) !== contents),
  );
  // Read before the first input, since some contents load after the dialog has opened.
  const noteStart = ({ target }: SyntheticEvent) => {
    const form = (target as Element).closest('form');
    if (form && !atFirst.current.has(form)) atFirst.current.set(form, read(form));
  };
  useEffect(() => {
    const container = dialog.current;
    if (getPhonePlatform() || container?.contains(document.activeElement)) return;
    const first = container?.querySelector<HTMLInputElement>('.field-text:enabled');
    first?.focus();
    first?.select();
  }, []);
  return (
    <StyledPlace
      ref={dialog}
      onPointerDownCapture={noteStart}
      onKeyDownCapture={noteStart}
      onBeforeInputCapture={noteStart}
    >
      {children}
    </StyledPlace>
  );
}

const read = (form: Element) =>
  Array.from(form.querySelectorAll(CONTENTS), (field) => {
    if (!(field instanceof HTMLInputElement)) return field.textContent;
    return /checkbox|radio/.test(field.type) ? field.checked : field.value;
  }).join('\n');

const StyledPlace = styled.div`
  display: contents;
`;
