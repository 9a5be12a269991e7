/*
 * Offers the form's options in a select that keeps its own choice and reports the chosen value
 * unchanged.
 */
import { Select } from 'app/_components/FormElements';
import type { FilterFieldProps } from './FilterFieldProps';
import { readOptions } from './readOptions';
import { useFilterValue } from './useFilterValue';

/** Selects one option from a dropdown. */
export function DropdownField({ name, label, values, onChange }: FilterFieldProps) {
  // Without a stored value, the select starts at "0" rather than at an empty text.
  return (
    <Select
      padded
      label={label}
      options={readOptions(values)}
      defaultValue={useFilterValue(name) || '0'}
      onChange={({ target }) => onChange?.({ name, value: target.value })}
    />
  );
}
