import { ErrorType } from 'app/_components/elements/Error';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { uniqBy } from 'es-toolkit';
import type { ClipboardEvent } from 'react';

export const MAX_PASTE_ITEMS_ALLOWED = 100;

/** An option for typed or pasted text that matches nothing. */
export const generateUnknownOption = (text: string): SearchEntity => ({
  __typename: 'SearchEntity',
  id: `unknown-${text}`,
  type: 'unknown',
  label: text,
  typeSpecificProps: {},
});

/** A row with a message, which can't be selected. */
export const generateMenuPlaceholder = (id: string, label: string) => ({
  id,
  type: 'menu-placeholder' as const,
  label,
});

/** Whether pasted text matches the option: its label or any of its properties, such as an email address. */
export function isOptionDefined({ label, typeSpecificProps }: SearchEntity, piece: string) {
  const wanted = piece.toLocaleLowerCase();
  return (
    label === piece ||
    Object.values(typeSpecificProps).some(
      (value) => value !== null && value !== undefined && String(value).toLocaleLowerCase() === wanted,
    )
  );
}

export interface PickerError {
  message: string;
  type: ErrorType;
}

interface Paste {
  event: ClipboardEvent;
  localValue: readonly SearchEntity[];
  setLocalValue: (value: SearchEntity[]) => void;
  options: readonly SearchEntity[];
  setError: (error: PickerError) => void;
  /** The maximum number of selected options after pasting. */
  maxPasteItemsAllowed?: number;
}

/**
 * Adds a pasted list of names or email addresses to the selection. Above the maximum, it takes the first ones and
 * shows a warning.
 */
export function handleOnAutoCompletePaste({
  event,
  localValue,
  setLocalValue,
  options,
  setError,
  maxPasteItemsAllowed,
}: Paste) {
  event.preventDefault();
  event.nativeEvent.stopImmediatePropagation();
  const cap = maxPasteItemsAllowed || MAX_PASTE_ITEMS_ALLOWED;
  const added = event.clipboardData
    .getData('text/plain')
    .split(/[\r\n,?]+/)
    .map((piece) => piece.trim())
    .filter((piece) => piece && !localValue.some((option) => isOptionDefined(option, piece)))
    .map((piece) => options.find((option) => isOptionDefined(option, piece)) ?? generateUnknownOption(piece));
  const selection = uniqBy([...localValue, ...added], ({ id }) => id);
  if (selection.length > cap)
    setError({
      type: ErrorType.warning,
      message: `Max number of pasted members is ${cap}. Please use groups to associate more members.`,
    });
  setLocalValue(selection.slice(0, cap));
}
