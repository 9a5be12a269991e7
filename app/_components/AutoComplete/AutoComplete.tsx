import { MultipleAutoComplete, type MultipleAutoCompleteProps } from './MultipleAutoComplete';

export interface AutoCompleteProps extends MultipleAutoCompleteProps {
  /** Allows any number of selected options instead of one. */
  multiple?: boolean;
}

/** A picker for options that are already loaded. Always returns the selection as a list. */
export function AutoComplete({ multiple = false, ...picker }: AutoCompleteProps) {
  return <MultipleAutoComplete {...picker} {...(!multiple && { limitSelectOption: 1 })} />;
}
