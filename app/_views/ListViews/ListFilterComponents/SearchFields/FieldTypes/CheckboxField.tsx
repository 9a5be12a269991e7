import { Checkbox, Label } from 'app/_components/FormElements';
import styled from 'app/theme/styled';
import { useId, useState } from 'react';
import type { FilterFieldProps } from './FilterFieldProps';
import { readOptions } from './readOptions';
import { useFilterValue } from './useFilterValue';

/** Any of several choices. */
export function CheckboxField({ name, label, values, onChange }: FilterFieldProps) {
  const options = readOptions(values).filter(({ value }) => value);
  const [ticked, setTicked] = useState(useFilterValue(name).split('||').filter(Boolean));
  const labelId = useId();
  const tick = (value: string, isTicked: boolean) => {
    const others = ticked.filter((one) => one !== value);
    const next = isTicked ? [...others, value] : others;
    setTicked(next);
    onChange?.({ name, value: next.join('||') });
  };
  return (
    <StyledGroup role="group" aria-labelledby={labelId}>
      <span id={labelId}>
        <Label>{label}</Label>
      </span>
      {options.map((option) => (
        <Checkbox
          key={option.value}
          inlineLabel
          label={option.label}
          checked={ticked.includes(option.value)}
          onChange={(_event, isTicked) => tick(option.value, isTicked)}
        />
      ))}
    </StyledGroup>
  );
}

const StyledGroup = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.25rem;
  padding-bottom: 0.5rem;
`;
