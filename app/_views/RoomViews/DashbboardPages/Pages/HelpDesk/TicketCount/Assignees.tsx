/*
 * Lists assignees with their number of tickets, for the selected type of ticket. The figures come
 * from the help desk context, and a click on an entry opens the search for its tickets.
 */
import { ChoiceToggle } from 'app/_components/SharedDashboardComponents/ChoiceToggle';
import { useHelpDeskContext } from 'app/_views/RoomViews/DashbboardPages/Pages/HelpDesk/Context';
import { StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { StaticList } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/StaticList';
import { StyledFilters } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/styledComponents';
import { useState } from 'react';
import { useOpenTickets } from './useOpenTickets';

/**
 * The keys double as the fields of assignees.
 */
const TYPES = { assigned: 'assigned', open: 'open', closed: 'closed' } as const;

/** The number of tickets per assignee. Starts with open tickets. */
export function Assignees() {
  const { assignees } = useHelpDeskContext();
  const openTickets = useOpenTickets();
  // Local state, as all three lists are loaded together and switching needs no request.
  const [type, setType] = useState<keyof typeof TYPES>('open');
  // Tests the assigned list whatever the selected type. An empty open list therefore leaves the
  // toggle in place, to switch to another type.
  if (!assignees.assigned?.length) return null;
  return (
    <div>
      <StyledLabel id="assignees" />
      <StyledFilters>
        <ChoiceToggle choices={TYPES} initial={type} onChange={setType} />
      </StyledFilters>
      <StaticList options={assignees[type] ?? []} onClick={openTickets} />
    </div>
  );
}
