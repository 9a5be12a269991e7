import type { TicketCount } from 'app/graphql/hooks/dashboards/query/useHelpDeskDashboard';
import { useNavigate } from 'react-router';
import { useHelpDeskContext } from '../Context';
import { DaysBackParamMap } from '../Context/types';

/** Leads from a count to its tickets, of the days that the page shows. */
export function useOpenTickets() {
  const { daysBackStateType } = useHelpDeskContext();
  const navigate = useNavigate();
  return ({ href }: TicketCount) => {
    if (href) void navigate(`${href}&days_back=${DaysBackParamMap[daysBackStateType]}`);
  };
}
