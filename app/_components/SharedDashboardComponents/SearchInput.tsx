/*
 * Keeps the typed text in its own state and reports it to the parent after a pause. Typing and
 * clearing both go through change, which updates the field at once and restarts the debounce. The
 * parent can't set the text, so it has to treat onChange as its only source for it.
 */
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import type { PhraseId } from '__generated__/phrases';
import { Input } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { searchKey } from 'app/_helpers/searchKey';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { type ReactNode, useEffect, useRef, useState } from 'react';

/** The debounce of dashboard searches, in milliseconds. */
export const SEARCH_PAUSE = 800;

interface SearchInputProps {
  /** Called with the text after a debounce. */
  onChange: (text: string) => void;
  placeholderId?: PhraseId;
  /** Shows a button that clears the field. */
  canClear?: boolean;
  /** Further buttons at the end of the field. */
  children?: ReactNode;
}

/** The uncontrolled search field of a dashboard. */
export function SearchInput({ onChange, placeholderId, canClear = false, children }: SearchInputProps) {
  const input = useRef<HTMLInputElement>(null);
  const [text, setText] = useState('');
  const search = useTranslate({ id: 'search' });
  const clearLabel = useTranslate({ id: 'clear' });
  // Hooks can't be called conditionally, so a phrase is always translated. It always names the
  // field for screen readers, but is visible as a placeholder only if placeholderId is given.
  const placeholder = useTranslate({ id: placeholderId ?? 'search' });
  const announce = useDebounce(onChange, SEARCH_PAUSE);
  // Drops a pending call on unmount, so that the parent isn't told about a search that has left
  // the screen.
  useEffect(() => () => announce.cancel(), [announce]);

  // If "an" is typed and "ann" follows 500 ms later, the parent only receives "ann", 800 ms after
  // the last key.
  const change = (next: string) => {
    setText(next);
    announce(next);
  };
  // The parent learns of the empty text after the same pause. Focus moves to the field because the
  // clear button disappears once the text is empty.
  const clear = () => {
    change('');
    input.current?.focus();
  };
  return (
    <StyledPlace>
      <Input
        padded
        fullWidth
        inputRef={input}
        value={text}
        onChange={({ target }) => change(target.value)}
        placeholder={placeholderId && placeholder}
        aria-label={placeholder}
        {...searchKey}
        leftAdornment={
          <Icon icon={faMagnifyingGlass} label={search} onClick={() => input.current?.focus()} />
        }
      />
      <StyledButtons>
        {canClear && text !== '' && <Icon icon={faXmark} label={clearLabel} onClick={clear} />}
        {children}
      </StyledButtons>
    </StyledPlace>
  );
}

/**
 * Keeps the text from running under the buttons: 2.5rem for one, 5rem when two stand next to each
 * other. The doubled selector outranks the field's own padding.
 */
const StyledPlace = styled.div`
  position: relative;
  && .field-text {
    padding-inline-end: 2.5rem;
  }
  &&:has(button + button) .field-text {
    padding-inline-end: 5rem;
  }
`;

const StyledButtons = styled.div`
  position: absolute;
  top: 0;
  inset-inline-end: 0;
  display: flex;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
