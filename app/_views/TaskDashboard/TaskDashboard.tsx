import { DashboardScreen } from 'app/_components/SharedDashboardComponents/DashboardScreen';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { Filters, Tasks, TaskTypeToggle } from './Components';
import { withTaskDashboardContextProvider } from './Context';

/** What the member has to do, what their team has, and what they gave to others. */
export const TaskDashboard = withTaskDashboardContextProvider(() => (
  <DashboardScreen type="tasks" title={useTranslate({ id: 'tasks' })}>
    <TaskTypeToggle />
    <Filters />
    <Tasks />
  </DashboardScreen>
));
