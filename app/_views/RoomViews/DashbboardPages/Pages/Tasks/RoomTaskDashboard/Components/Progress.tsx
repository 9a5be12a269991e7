import { ProgressBar } from 'app/_components/elements/NewProgressBar';
import { NoContent, Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useRoomTaskDashboardContext } from '../Context';

/** How many of the tasks are done. */
export function Progress() {
  const { progress } = useRoomTaskDashboardContext();
  if (!progress) return null;
  const { completedTasks = 0, totalTasks = 0 } = progress;
  if (totalTasks === 0) return <NoContent language="no_content_task_dashboard" />;
  return (
    <Section>
      <ProgressBar completed={completedTasks} total={totalTasks} labelId="smart_tasks_completed" />
    </Section>
  );
}
