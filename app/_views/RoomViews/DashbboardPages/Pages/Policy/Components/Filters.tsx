/*
 * Lets the user narrow the member list by completeness or search text, and request a report on it.
 * Both inputs write to the policy context, and DownloadButton reads the same values there, so a
 * report follows the filters without anything being passed between them.
 */
import { ChoiceToggle } from 'app/_components/SharedDashboardComponents/ChoiceToggle';
import { SearchInput } from 'app/_components/SharedDashboardComponents/SearchInput';
import { usePolicyDashboardContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Policy/Context';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import {
  StyledFilters,
  StyledHeadline,
} from 'app/_views/RoomViews/DashbboardPages/Pages/shared/styledComponents';
import { PolicyDashboardCompleteness as Completeness } from 'app/graphql/hooks/dashboards/query/usePolicyDashboard';
import { DownloadButton } from './DownloadButton';

/**
 * Computed keys tie the choices to the enum's values, so the toggle's choice can go to the setter
 * unchanged.
 */
const CHOICES = { [Completeness.all]: 'all', [Completeness.incomplete]: 'incomplete' } as const;

/** Filters members by name, or by whether they have accepted all policies. */
export function Filters() {
  // Only the setters are needed here; neither input is given a current value.
  const { onSetCompleteness, onSetSearchValue } = usePolicyDashboardContext();
  return (
    <Section hideMarginBottom>
      <StyledHeadline>
        <StyledLabel id="members" />
        <DownloadButton />
      </StyledHeadline>
      <StyledFilters>
        <ChoiceToggle choices={CHOICES} onChange={onSetCompleteness} />
        <SearchInput onChange={onSetSearchValue} />
      </StyledFilters>
    </Section>
  );
}
