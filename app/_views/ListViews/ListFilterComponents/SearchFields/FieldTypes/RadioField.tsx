import { Radio } from 'app/_components/FormElements';
import type { FilterFieldProps } from './FilterFieldProps';
import { readOptions } from './readOptions';
import { useFilterValue } from './useFilterValue';

/** One choice, all of them in sight. */
export function RadioField({ name, label, values, onChange }: FilterFieldProps) {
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
