/*
 * Collects two typed numbers into one range text and reports it after a pause in typing, or as
 * soon as an input loses focus. The inputs keep their own text, while a ref holds both ends for
 * the report.
 */
import { Input } from 'app/_components/FormElements';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useRef } from 'react';
import type { FilterFieldProps } from './FilterFieldProps';
import { FilterGroup } from './FilterGroup';
import { readRange, writeRange } from './readRange';
import { TYPING_PAUSE } from './StringField';
import { useFilterValue } from './useFilterValue';

/** A range of numbers. Both ends are optional. */
export function InputRangeField({ name, label, onChange }: FilterFieldProps) {
  // A ref lets the delayed report read the latest ends, and typing causes no render here.
  const range = useRef(readRange(useFilterValue(name)));
  const report = useDebounce(
    () => onChange?.({ name, value: writeRange(range.current.from, range.current.to) }),
    TYPING_PAUSE,
  );
  // Replaces one end and keeps the other. Typing 1 as the minimum of an empty range leads to "[1
  // TO *]", and clearing it again to "[* TO *]".
  const type = (end: Partial<typeof range.current>) => {
    range.current = { ...range.current, ...end };
    report();
  };
  // Shows an open end as an empty input instead of "*".
  const [from, to] = [range.current.from, range.current.to].map((end) => (end === '*' ? '' : end));
  return (
    <FilterGroup label={label} isRow onBlur={() => report.flush()}>
      <Input
        label="Min"
        inputMode="decimal"
        defaultValue={from}
        onChange={({ target }) => type({ from: target.value.trim() })}
      />
      <Input
        label="Max"
        inputMode="decimal"
        defaultValue={to}
        onChange={({ target }) => type({ to: target.value.trim() })}
      />
    </FilterGroup>
  );
}
