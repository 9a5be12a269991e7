/*
 * Shows one checkbox per option and stores the ticked values as one text joined with "||". The
 * list of ticked values is kept here and read from the search only at the start.
 */
import { Checkbox } from 'app/_components/FormElements';
import { useState } from 'react';
import type { FilterFieldProps } from './FilterFieldProps';
import { FilterGroup } from './FilterGroup';
import { readOptions } from './readOptions';
import { useFilterValue } from './useFilterValue';

/** Finds entries with any of several options. */
export function CheckboxField({ name, label, values, onChange }: FilterFieldProps) {
  // Drops empty options, so "a,,b" gives two checkboxes.
  const options = readOptions(values).filter(({ value }) => value);
  // Splitting an empty text yields one empty entry, which the filter removes so that nothing
  // counts as ticked.
  const [ticked, setTicked] = useState(useFilterValue(name).split('||').filter(Boolean));
  const tick = (value: string, isTicked: boolean) => {
    // Removing the value before adding it prevents duplicates. With "a||b", unticking a reports
    // "b", and ticking it again reports "b||a".
    const others = ticked.filter((one) => one !== value);
    const next = isTicked ? [...others, value] : others;
    setTicked(next);
    onChange?.({ name, value: next.join('||') });
  };
  return (
    <FilterGroup label={label}>
      {options.map((option) => (
        <Checkbox
          key={option.value}
          inlineLabel
          label={option.label}
          checked={ticked.includes(option.value)}
          onChange={(_event, isTicked) => tick(option.value, isTicked)}
        />
      ))}
    </FilterGroup>
  );
}
