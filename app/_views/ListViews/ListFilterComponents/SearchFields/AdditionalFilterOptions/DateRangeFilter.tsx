/*
 * Shows two date pickers whose days are stored as separate fields, `adv_start` and `adv_end`. This
 * differs from `DateRangeField`, which writes both ends into a single range text.
 */
import { DatePicker } from 'app/_components/FormElements';
import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import {
  readDay,
  writeDay,
} from 'app/_views/ListViews/ListFilterComponents/SearchFields/FieldTypes/filterDays';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';

/** Filters posts by the date on which they were written. */
export function DateRangeFilter() {
  return (
    <StyledRange>
      <Day name="adv_start" label="from" />
      <Day name="adv_end" label="to" />
    </StyledRange>
  );
}

/**
 * `name` is the field that is both read and written, so the two pickers don't affect each other.
 */
function Day({ name, label }: { name: string; label: 'from' | 'to' }) {
  const { activeFields, onFieldChange } = useSearchViewContextState();
  // Read from the context on each render, so a change made elsewhere also reaches the picker. A
  // missing value becomes null in `readDay`, which leaves the picker empty.
  const value = activeFields[name];
  return (
    <DatePicker
      label={<Translate id={label} />}
      value={readDay(value)}
      onChange={(day) => onFieldChange({ name, value: writeDay(day) })}
    />
  );
}

const StyledRange = styled.div`
  display: flex;
  gap: 0.5rem;
  padding-bottom: 0.5rem;
  & > div {
    flex: 1;
  }
`;
