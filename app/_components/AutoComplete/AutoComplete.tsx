import { MultipleAutoComplete, type MultipleAutoCompleteProps } from './MultipleAutoComplete';

export interface AutoCompleteProps extends MultipleAutoCompleteProps {
  /** Any number can be chosen instead of one. */
  multiple?: boolean;
}

/** A picker over options that are all here. What is chosen always comes as a list. */
export function AutoComplete({ multiple = false, ...picker }: AutoCompleteProps) {
  return <MultipleAutoComplete {...picker} {...(!multiple && { limitSelectOption: 1 })} />;
}
