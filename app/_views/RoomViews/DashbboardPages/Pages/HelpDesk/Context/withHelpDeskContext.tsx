/*
 * Keeps the selected period of the help desk, loads the room's figures for it and provides both to
 * the sections. Choosing a period dispatches an action; the new state is mapped to a number of
 * days and passed to useDashboard as the filter.
 */
import { useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import { withRoomContext } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/withRoomContext';
import { useHelpDeskDashboard } from 'app/graphql/hooks/dashboards/query/useHelpDeskDashboard';
import { type ReactNode, useCallback, useReducer } from 'react';
import { HelpDeskContext } from './HelpDeskContext';
import { reducer } from './reducer';
import { DaysBackMap, type DaysBackType, DEFAULT_INITIAL_STATE, HelpDeskActionType } from './types';

function HelpDeskContextProvider({ roomId, children }: { roomId: string; children: ReactNode }) {
  const [{ daysBack }, dispatch] = useReducer(reducer, DEFAULT_INITIAL_STATE);
  // With this policy, cached figures can show at once while a request still fetches current ones.
  const query = useHelpDeskDashboard({ roomId, fetchPolicy: 'cache-and-network' });
  // The filter is a number, not the enum: sevenDays becomes 7 and overall becomes 0.
  const dashboard = useDashboard({
    query,
    filter: DaysBackMap[daysBack],
    load: query.getHelpDeskDashboard,
    roomId,
  });
  const onSetDaysBack = useCallback(
    (days: DaysBackType) => dispatch({ type: HelpDeskActionType.setDaysBack, daysBack: days }),
    [],
  );
  // Fills the gaps before the first result, as the context type promises complete figures.
  const { summary = [], status = [], urgency = [], category = [], assignees = {} } = query.data ?? {};
  const figures = { summary, status, urgency, category, assignees };
  return (
    <HelpDeskContext value={{ ...figures, dashboard, daysBackStateType: daysBack, onSetDaysBack }}>
      {children}
    </HelpDeskContext>
  );
}

export const withHelpDeskContext = withRoomContext(HelpDeskContextProvider);
