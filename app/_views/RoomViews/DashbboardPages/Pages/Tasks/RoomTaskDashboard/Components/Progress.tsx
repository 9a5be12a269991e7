/*
 * Shows how many tasks of the selected toggle are completed, or a message when there are none.
 */
import { ProgressBar } from 'app/_components/elements/NewProgressBar';
import { NoContent, Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { ReservedSpace } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/ReservedSpace';
import { useRoomTaskDashboardContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Tasks/RoomTaskDashboard/Context';

/** The number of completed tasks. */
export function Progress() {
  const { progress } = useRoomTaskDashboardContext();
  const { completedTasks, totalTasks } = progress ?? {};
  // Undefined progress means that it is still loading, which falls through to the reserved space.
  // A loaded total of 0 shows the message instead.
  if (progress && !totalTasks) return <NoContent language="no_content_task_dashboard" />;
  return (
    <ReservedSpace isKnown={progress !== undefined}>
      <Section>
        <ProgressBar completed={completedTasks} total={totalTasks} labelId="smart_tasks_completed" />
      </Section>
    </ReservedSpace>
  );
}
