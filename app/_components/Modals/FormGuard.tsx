import { useLatePrompt } from 'app/_helpers/router/leavingPrompts';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type FocusEvent, type ReactNode, useRef } from 'react';

/** Typed and selected content. The editor has a `textarea` with a copy of its text. */
const CONTENTS = 'form :is(input, [contenteditable=true], .MuiAutocomplete-tag)';

/** Asks before a dialog closes if its form has unsaved input. */
export function FormGuard({ children }: { children: ReactNode }) {
  const dialog = useRef<HTMLDivElement>(null);
  const atFirst = useRef<string>(undefined);
  const isBegun = () => atFirst.current !== undefined && atFirst.current !== read(dialog.current);
  useLatePrompt(useTranslate({ id: 'unsaved_changes_label' }), isBegun);
  // An autofocused field receives the focus before the ref is set.
  const noteStart = ({ currentTarget }: FocusEvent) => {
    atFirst.current ??= read(currentTarget);
  };
  return (
    <StyledPlace ref={dialog} onFocus={noteStart}>
      {children}
    </StyledPlace>
  );
}

function read(place: Element | null) {
  const fields = [...(place?.querySelectorAll(CONTENTS) ?? [])];
  return fields.map((field) => ('value' in field ? field.value : field.textContent)).join('');
}

const StyledPlace = styled.div`
  display: contents;
`;
