import { DatePicker, Label } from 'app/_components/FormElements';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { useId, useState } from 'react';
import type { FilterFieldProps } from './FilterFieldProps';
import { readDay, writeDay } from './filterDays';
import { readRange, writeRange } from './readRange';
import { useFilterValue } from './useFilterValue';

/** From one day to another; either may be left open. */
export function DateRangeField({ name, label, onChange }: FilterFieldProps) {
  const [range, setRange] = useState(readRange(useFilterValue(name)));
  const labelId = useId();
  const from = useTranslate({ id: 'from' });
  const to = useTranslate({ id: 'to' });
  const change = (end: Partial<typeof range>) => {
    const next = { ...range, ...end };
    setRange(next);
    onChange?.({ name, value: writeRange(next.from, next.to) });
  };
  return (
    <StyledGroup role="group" aria-labelledby={labelId}>
      <span id={labelId}>
        <Label>{label}</Label>
      </span>
      <StyledRange>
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
      </StyledRange>
    </StyledGroup>
  );
}

const StyledGroup = styled.div`
  padding-bottom: 0.5rem;
`;

const StyledRange = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  margin-top: 0.25rem;
  & > div {
    flex: 1;
  }
`;
