import { DashboardScreen } from 'app/_components/SharedDashboardComponents/DashboardScreen';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import { Filters, Tasks, TaskTypeToggle } from './Components';
import { withTaskDashboardContextProvider } from './Context';

/** The member's tasks, those of their team, and those that they have assigned to others. */
export const TaskDashboard = withTaskDashboardContextProvider(() => (
  <DashboardScreen type="tasks" title={useTranslate({ id: 'tasks' })}>
    <TaskTypeToggle />
    <Filters />
    <Tasks />
  </DashboardScreen>
));
