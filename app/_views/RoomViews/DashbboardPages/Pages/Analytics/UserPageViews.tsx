/*
 * Lists the members in the selected reading band, next to a notice with that band's range of page
 * views. The toggle stores the band in the analytics context, and the users and range are then
 * read from the loaded data.
 */
import { faCircleInfo } from '@fortawesome/free-solid-svg-icons/faCircleInfo';
import { ChoiceToggle } from 'app/_components/SharedDashboardComponents/ChoiceToggle';
import { Section, StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { Notice } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Notice';
import { StyledFilters } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/styledComponents';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useAnalyticsContext } from './Context';
import { Users } from './shared/Users';

/**
 * The keys select a band in userPageViews, so they must match its fields.
 */
const BANDS = { top: 'top', middle: 'middle', low: 'low' } as const;

/** Members grouped by how much they read. */
export function UserPageViews() {
  const { data, state, onSetUserPageView } = useAnalyticsContext();
  // The empty object keeps the destructuring from throwing before data arrives. The notice then
  // shows 0 and Users gets its empty default.
  const { users, range } = data.userPageViews?.[state.userPageView] ?? {};
  return (
    <Section>
      <StyledLabel id="page_views" />
      <StyledFilters>
        <ChoiceToggle choices={BANDS} initial={state.userPageView} onChange={onSetUserPageView} />
        <Notice icon={faCircleInfo}>
          {range || 0} <Translate id="page_views" />
        </Notice>
      </StyledFilters>
      <Users users={users} />
    </Section>
  );
}
