/*
 * Lets the user switch the report between the last seven and the last thirty days. The choice is
 * stored in the analytics context, whose provider then requests the report for the new period.
 */
import { AnalyticsReportType } from '__generated__/globalTypes';
import { Select } from 'app/_components/FormElements';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { useAppAnalyticsContext } from './AppAnalyticContext';

/** Selects the period of the figures. */
export function AnalyticsTypePicker() {
  const { reportType, setReportType } = useAppAnalyticsContext();
  // The labels come from hooks inside the array, so the list must keep its length and order
  // between renders.
  const options = [
    { value: AnalyticsReportType.week, label: useTranslate({ id: 'last_seven_days' }) },
    { value: AnalyticsReportType.month, label: useTranslate({ id: 'last_thirty_days' }) },
  ];
  return (
    <StyledPlace>
      <Select
        aria-label={useTranslate({ id: 'engagement_period' })}
        options={options}
        value={reportType}
        onChange={({ target }) => setReportType(target.value as AnalyticsReportType)}
      />
    </StyledPlace>
  );
}

/**
 * Placed against the nearest positioned ancestor, which the surrounding layout has to supply.
 */
const StyledPlace = styled.div`
  position: absolute;
  inset-inline-end: 0.75rem;
  bottom: 0.75rem;
  width: 10rem;
  /* Moves up beside the icon, since the title needs the whole width. */
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    bottom: 3.5rem;
  }
`;
