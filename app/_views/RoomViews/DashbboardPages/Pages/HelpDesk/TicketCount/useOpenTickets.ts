import type { TicketCount } from 'app/graphql/hooks/dashboards/query/useHelpDeskDashboard';
import { useNavigate } from 'react-router';
import { useHelpDeskContext } from '../Context';
import { DaysBackParamMap } from '../Context/types';

/** Opens the search for the tickets of a figure, within the selected period. */
export function useOpenTickets() {
  const { daysBackStateType } = useHelpDeskContext();
  const navigate = useNavigate();
  return ({ href }: TicketCount) => {
    if (href) void navigate(`${href}&days_back=${DaysBackParamMap[daysBackStateType]}`);
  };
}
