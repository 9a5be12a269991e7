import { ErrorType } from 'app/_components/elements/Error';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { uniqBy } from 'es-toolkit';
import type { ClipboardEvent } from 'react';

export const MAX_PASTE_ITEMS_ALLOWED = 100;

/** What a member typed or pasted, where nobody and nothing known bears that name. */
export const generateUnknownOption = (text: string): SearchEntity => ({
  __typename: 'SearchEntity',
  id: `unknown-${text}`,
  type: 'unknown',
  label: text,
  typeSpecificProps: {},
});

/** A row that says something and can't be chosen. */
export const generateMenuPlaceholder = (id: string, label: string) => ({
  id,
  type: 'menu-placeholder' as const,
  label,
});

/** Whether a pasted piece names the option: by its label, or by any of its properties, such as an address. */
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
  /** The most that may be chosen afterwards. */
  maxPasteItemsAllowed?: number;
}

/** Adds a pasted list of names or addresses to what is chosen; beyond the cap it takes the first ones and warns. */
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
