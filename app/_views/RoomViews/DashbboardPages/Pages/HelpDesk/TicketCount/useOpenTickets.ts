import { useHelpDeskContext } from 'app/_views/RoomViews/DashbboardPages/Pages/HelpDesk/Context';
import { DaysBackParamMap } from 'app/_views/RoomViews/DashbboardPages/Pages/HelpDesk/Context/types';
import type { TicketCount } from 'app/graphql/hooks/dashboards/query/useHelpDeskDashboard';
import { useNavigate } from 'react-router';

/** Returns a function that opens the search for the tickets behind a count, limited to the selected period. */
export function useOpenTickets() {
  const { daysBackStateType } = useHelpDeskContext();
  const navigate = useNavigate();
  return ({ href }: TicketCount) => {
    if (href) void navigate(`${href}&days_back=${DaysBackParamMap[daysBackStateType]}`);
  };
}
