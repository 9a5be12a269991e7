/*
 * Lists the members of one engagement group, with a toggle that changes the group in the analytics
 * context. Switching only selects another list from the loaded data.
 */
import { ChoiceToggle } from 'app/_components/SharedDashboardComponents/ChoiceToggle';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { StyledFilters } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/styledComponents';
import { useAnalyticsContext } from './Context';
import { Users } from './shared/Users';

/**
 * The keys match the groups in userEngagementMethod; the values are phrases for the toggle.
 */
const METHODS = { appEmail: 'app_and_email', email: 'email_only', notEngaged: 'not_engaged' } as const;

/** Members grouped by how they follow the room, such as only by email. */
export function EngagementMethod() {
  // A missing group gives undefined, which Users turns into an empty list, so the toggle stays
  // usable.
  const { data, state, onSetEngagementMethod } = useAnalyticsContext();
  return (
    <Section>
      <StyledLabel id="engagement_method" />
      <StyledFilters>
        <ChoiceToggle choices={METHODS} initial={state.engagementMethod} onChange={onSetEngagementMethod} />
      </StyledFilters>
      <Users users={data.userEngagementMethod?.[state.engagementMethod]} />
    </Section>
  );
}
