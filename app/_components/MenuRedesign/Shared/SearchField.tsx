/*
 * Combines an icon, a text field and a button that appears while a filter is active. The field is
 * uncontrolled: typed text goes to onChange, and the owner empties the field through inputRef.
 */
import { faCircleXmark } from '@fortawesome/free-regular-svg-icons/faCircleXmark';
import { Input } from 'app/_components/FormElements/NewInput';
import { Icon } from 'app/_components/Icon';
import { searchKey } from 'app/_helpers/searchKey';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import type { MouseEvent, ReactNode, RefObject } from 'react';

interface SearchFieldProps {
  /** The icon in front of the field. */
  startElement: ReactNode;
  /**
   * Also serves as the accessible name, as the field has no visible label.
   */
  placeholder: string;
  inputRef: RefObject<HTMLInputElement | null>;
  filterActive: boolean;
  onChange: (text: string) => void;
  onFocus: () => void;
  /**
   * Receives the click because useLabelFilter checks its detail, which is 0 for the keyboard, to
   * decide whether to focus the field again.
   */
  onClear: (click: MouseEvent) => void;
}

/** A search field for the labels of a menu. */
export function SearchField({
  startElement,
  placeholder,
  inputRef,
  filterActive,
  onChange,
  onFocus,
  onClear,
}: SearchFieldProps) {
  const clearLabel = useTranslate({ id: 'show_whole_menu' });
  return (
    <StyledSearch>
      <StyledIconBox onClick={onFocus}>{startElement}</StyledIconBox>
      <Input
        color="secondary"
        fullWidth
        placeholder={placeholder}
        aria-label={placeholder}
        inputRef={inputRef}
        onChange={(event) => onChange(event.target.value)}
        {...searchKey}
      />
      {filterActive && <StyledClear icon={faCircleXmark} label={clearLabel} onClick={onClear} />}
    </StyledSearch>
  );
}

/**
 * Reserves room at the end of the text only while there is a button, so that typed text doesn't
 * run underneath it. The relative position anchors that button.
 */
const StyledSearch = styled.div`
  position: relative;
  display: flex;
  align-items: center;
  flex: 1;
  gap: 0.5rem;
  min-width: 7rem;
  margin: 0 0.5rem;
  &:has(button) .field-text {
    padding-inline-end: 2.25rem;
  }
`;

// Not focusable, since the field itself is.
const StyledIconBox = styled.span`
  position: relative;
  display: flex;
  padding: 0.5rem;
  font-size: 1.2rem;
  cursor: pointer;
`;

/**
 * Taken out of the flex layout, so the field keeps its width when the button appears.
 */
const StyledClear = styled(Icon)`
  position: absolute;
  right: 0;
  font-size: 1rem;
`;
