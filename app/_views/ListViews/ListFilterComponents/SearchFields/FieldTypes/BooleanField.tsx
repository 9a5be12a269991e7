/*
 * Shows a checkbox that starts from the stored filter and then keeps its own state, reporting each
 * change as a boolean.
 */
import { Checkbox } from 'app/_components/FormElements';
import type { FilterFieldProps } from './FilterFieldProps';
import { useFilterValue } from './useFilterValue';

/** Finds only entries in which the field is checked. */
export function BooleanField({ name, label, onChange }: FilterFieldProps) {
  // A missing or false filter arrives as an empty string, so any other text means checked.
  const value = useFilterValue(name);
  return (
    <Checkbox
      padded
      inlineLabel
      label={label}
      defaultChecked={value !== ''}
      onChange={(_event, checked) => onChange?.({ name, value: checked })}
    />
  );
}
