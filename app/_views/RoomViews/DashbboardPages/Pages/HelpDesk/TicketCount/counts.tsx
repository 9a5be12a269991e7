/*
 * Shows the ticket counts by status, urgency and category as lists with a label. Three small
 * components each take their figures from the help desk context, and Counts renders them and opens
 * the matching search on a click.
 */
import type { PhraseId } from '__generated__/phrases';
import { useHelpDeskContext } from 'app/_views/RoomViews/DashbboardPages/Pages/HelpDesk/Context';
import { StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { StaticList } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/StaticList';
import type { TicketCount } from 'app/graphql/hooks/dashboards/query/useHelpDeskDashboard';
import { useOpenTickets } from './useOpenTickets';

export const Status = () => <Counts labelId="status" counts={useHelpDeskContext().status} />;
export const Urgency = () => <Counts labelId="urgency" counts={useHelpDeskContext().urgency} />;
export const Category = () => <Counts labelId="category" counts={useHelpDeskContext().category} />;

function Counts({ labelId, counts }: { labelId: PhraseId; counts: readonly TicketCount[] }) {
  // Called before the early return, because hooks must run in the same order on every render.
  const openTickets = useOpenTickets();
  // Drops the label along with an empty list.
  if (counts.length === 0) return null;
  return (
    <div>
      <StyledLabel id={labelId} />
      <StaticList options={counts} onClick={openTickets} />
    </div>
  );
}
