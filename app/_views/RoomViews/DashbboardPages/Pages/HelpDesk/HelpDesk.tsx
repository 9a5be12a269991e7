/*
 * Puts together the help desk page: a period toggle above the summary and the ticket counts. The
 * exported component is wrapped in the provider, from which the toggle and the figures below read.
 * The toggle stays outside DashboardContent, apart from the display of the loading state.
 */
import 'app/theme/kitTheme';
import Grow from '@mui/material/Grow';
import { DashboardContent } from 'app/_components/SharedDashboardComponents/DashboardContent';
import { DashboardPageType } from 'app/_views/RoomViews/DashbboardPages/DashboardPageType';
import { NoContent } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { RoomPage } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/RoomPage';
import { useHelpDeskContext, withHelpDeskContext } from './Context';
import { DaysBackType } from './Context/types';
import { DaysBack } from './DaysBack';
import { Summary } from './Summary';
import { TicketCount } from './TicketCount';

/** The figures of a help desk. Each links to its tickets. */
export const HelpDesk = withHelpDeskContext(() => (
  <RoomPage type={DashboardPageType.helpdesk} titleId="help_desk">
    <DaysBack />
    <Figures />
  </RoomPage>
));

function Figures() {
  const { dashboard, summary, daysBackStateType } = useHelpDeskContext();
  // Counts as 0 while the summary is empty.
  const openTickets = summary.find(({ id }) => id === 'openTickets')?.count ?? 0;
  // Only overall can lead to the notice: with 0 open tickets it shows NoContent, whereas sevenDays
  // with 0 still shows TicketCount.
  const hasTickets = daysBackStateType !== DaysBackType.overall || openTickets > 0;
  return (
    <DashboardContent dashboard={dashboard}>
      <Grow in appear timeout={350}>
        <div>
          <Summary />
          {hasTickets ? <TicketCount /> : <NoContent language="no_content_help_desk_dashboard" />}
        </div>
      </Grow>
    </DashboardContent>
  );
}
