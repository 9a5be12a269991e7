/*
 * Offers the form's options as radio buttons that start from the stored filter and report the
 * chosen value.
 */
import { Radio } from 'app/_components/FormElements';
import type { FilterFieldProps } from './FilterFieldProps';
import { readOptions } from './readOptions';
import { useFilterValue } from './useFilterValue';

/** Selects one option from radio buttons. */
export function RadioField({ name, label, values, onChange }: FilterFieldProps) {
  // Without a stored value, the default stays empty, unlike the "0" in `DropdownField`.
  return (
    <Radio
      padded
      label={label}
      options={readOptions(values)}
      defaultValue={useFilterValue(name)}
      onChange={({ target }) => onChange?.({ name, value: target.value })}
    />
  );
}
