/*
 * Edits both ends of a range that is stored as one text, such as "[from TO to]". `readRange`
 * splits the stored text at the start, and each change writes the whole range again. The state
 * holds text, and `readDay` and `writeDay` convert it for the pickers.
 */
import { DatePicker } from 'app/_components/FormElements';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { T6 } from 'app/theme/typography';
import { useState } from 'react';
import type { FilterFieldProps } from './FilterFieldProps';
import { FilterGroup } from './FilterGroup';
import { readDay, writeDay } from './filterDays';
import { readRange, writeRange } from './readRange';
import { useFilterValue } from './useFilterValue';

/** A range of days. Both ends are optional. */
export function DateRangeField({ name, label, onChange }: FilterFieldProps) {
  // An empty filter gives "*" for both ends, which the pickers show as no date.
  const [range, setRange] = useState(readRange(useFilterValue(name)));
  const from = useTranslate({ id: 'from' });
  const to = useTranslate({ id: 'to' });
  const change = (end: Partial<typeof range>) => {
    // Keeps the other end and builds the new range before setting the state, because `range` stays
    // the old one until the next render. Picking day D as the start of an empty range reports "[D
    // TO *]".
    const next = { ...range, ...end };
    setRange(next);
    onChange?.({ name, value: writeRange(next.from, next.to) });
  };
  return (
    <FilterGroup label={label} isRow>
      <DatePicker
        aria-label={from}
        value={readDay(range.from)}
        onChange={(day) => change({ from: writeDay(day) })}
      />
      <T6>To</T6>
      <DatePicker
        aria-label={to}
        value={readDay(range.to)}
        onChange={(day) => change({ to: writeDay(day) })}
      />
    </FilterGroup>
  );
}
