import { Input, Label } from 'app/_components/FormElements';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import styled from 'app/theme/styled';
import { useId, useRef } from 'react';
import type { FilterFieldProps } from './FilterFieldProps';
import { readRange, writeRange } from './readRange';
import { TYPING_PAUSE } from './StringField';
import { useFilterValue } from './useFilterValue';

/** From one number to another; either may be left open. */
export function InputRangeField({ name, label, onChange }: FilterFieldProps) {
  const range = useRef(readRange(useFilterValue(name)));
  const labelId = useId();
  const report = useDebounce(
    () => onChange?.({ name, value: writeRange(range.current.from, range.current.to) }),
    TYPING_PAUSE,
  );
  const type = (end: Partial<typeof range.current>) => {
    range.current = { ...range.current, ...end };
    report();
  };
  const [from, to] = [range.current.from, range.current.to].map((end) => (end === '*' ? '' : end));
  return (
    <StyledGroup role="group" aria-labelledby={labelId}>
      <span id={labelId}>
        <Label>{label}</Label>
      </span>
      <StyledRange onBlur={() => report.flush()}>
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
      </StyledRange>
    </StyledGroup>
  );
}

const StyledGroup = styled.div`
  padding-bottom: 0.5rem;
`;

const StyledRange = styled.div`
  display: flex;
  gap: 0.5rem;
  margin-top: 0.25rem;
  & > div {
    flex: 1;
  }
`;
