/*
 * Renders the room's tasks as a list, with tasks and dashboard both taken from the context. Each
 * task is spread into props, so its field names must match those of TaskListItem.
 */
import { TaskListItem } from 'app/_components/SharedDashboardComponents';
import { DashboardList } from 'app/_components/SharedDashboardComponents/DashboardList';
import { Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useRoomTaskDashboardContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Tasks/RoomTaskDashboard/Context';

export function Posts() {
  const { dashboard, posts } = useRoomTaskDashboardContext();
  return (
    <Section>
      <DashboardList dashboard={dashboard} items={posts} moreLabelId="load_more_tasks">
        {(task) => <TaskListItem {...task} />}
      </DashboardList>
    </Section>
  );
}
