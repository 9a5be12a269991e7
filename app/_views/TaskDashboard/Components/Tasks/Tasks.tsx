/*
 * Shows the entries from the dashboard's context. The same list serves tasks and team members,
 * since ListItem tells them apart for each entry.
 */
import { Section } from 'app/_components/SharedDashboardComponents';
import { DashboardList } from 'app/_components/SharedDashboardComponents/DashboardList';
import { useTaskDashboardContext } from 'app/_views/TaskDashboard/Context';
import { ListItem } from './ListItem';

export function Tasks() {
  const { dashboard, data } = useTaskDashboardContext();
  return (
    <Section>
      <DashboardList dashboard={dashboard} items={data} moreLabelId="load_more_tasks">
        {(item) => <ListItem {...item} />}
      </DashboardList>
    </Section>
  );
}
