/*
 * Shows the selected month in a field and writes a new choice back to the analytics context, where
 * it becomes the filter for the figures.
 */
import { DatePicker as DateField } from 'app/_components/FormElements';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import dayjs from 'dayjs';
import { useMemo } from 'react';
import { useAnalyticsContext } from './Context';
import { MONTH_FORMAT } from './Context/types';

/** Selects the month of the figures. */
export function DatePicker() {
  const { state, onSetDate } = useAnalyticsContext();
  // The state holds text but the field takes a Date. The memo gives the field the same Date object
  // until the text changes. On the way back, the field's formatted text is stored, not its Date.
  const month = useMemo(() => dayjs(state.date).toDate(), [state.date]);
  return (
    <StyledPlace>
      <DateField
        aria-label={useTranslate({ id: 'month' })}
        format={MONTH_FORMAT}
        views={['year', 'month']}
        value={month}
        onChange={(_date, text) => onSetDate(text)}
      />
    </StyledPlace>
  );
}

/** Aligned with the sections below. */
const StyledPlace = styled.div`
  position: absolute;
  inset-inline-end: 6.25rem;
  bottom: 0.75rem;
  width: 10rem;
  @media (max-width: 1340px) {
    inset-inline-end: 0.5rem;
  }
`;
