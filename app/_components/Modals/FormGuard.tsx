import { useLatePrompt } from 'app/_helpers/router/leavingPrompts';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type FocusEvent, type ReactNode, useRef } from 'react';

/** What is typed, and what was chosen in a picker. The editor keeps a copy of its text in a `textarea` of its own. */
const CONTENTS = 'form :is(input, [contenteditable=true], .MuiAutocomplete-tag)';

/** Asks before a form that was begun is lost with its dialog, whichever body it stands in. */
export function FormGuard({ children }: { children: ReactNode }) {
  const dialog = useRef<HTMLDivElement>(null);
  const atFirst = useRef<string>(undefined);
  const isBegun = () => atFirst.current !== undefined && atFirst.current !== read(dialog.current);
  useLatePrompt(useTranslate({ id: 'unsaved_changes_label' }), isBegun);
  // A field that takes the focus by itself does so before the ref is there.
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
