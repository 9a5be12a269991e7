/*
 * Loads and lists the tasks of one member, with a query and a dashboard state of its own, so that
 * several members can be open at once beside the page's list.
 */
import { Section, TaskListItem } from 'app/_components/SharedDashboardComponents';
import { DashboardList } from 'app/_components/SharedDashboardComponents/DashboardList';
import { useDashboard } from 'app/_components/SharedDashboardComponents/useDashboard';
import { useTasksAssignedToUser } from 'app/graphql/hooks/dashboards/query/useTasksAssignedToUser';

/**
 * Has the same form as the result of `filterStringOf`, but is fixed, so completed tasks are
 * included whatever status the page has selected.
 */
const ALL_TASKS = 'completeness=all&sort=due_date_asc&offset=0&debug=1';

/** The tasks of a team member, regardless of the page's filters. */
export function UserTasks({ userId }: { userId: number }) {
  const query = useTasksAssignedToUser();
  const dashboard = useDashboard({
    query,
    filter: { userId, filterString: ALL_TASKS },
    load: query.getTasksAssignedToUser,
    loadMore: query.fetchMoreTasks,
  });
  return (
    <Section>
      <DashboardList dashboard={dashboard} items={query.data} moreLabelId="load_more_tasks">
        {(task) => <TaskListItem {...task} />}
      </DashboardList>
    </Section>
  );
}
