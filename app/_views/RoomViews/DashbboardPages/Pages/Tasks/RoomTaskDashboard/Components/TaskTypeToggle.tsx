/*
 * Offers the two task lists and hands the chosen one to the context.
 */
import { ChoiceToggle } from 'app/_components/SharedDashboardComponents/ChoiceToggle';
import { Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { useRoomTaskDashboardContext } from 'app/_views/RoomViews/DashbboardPages/Pages/Tasks/RoomTaskDashboard/Context';

/**
 * The keys are the values of RoomTaskToggleType, which onSetTaskType accepts, so a new toggle type
 * needs an entry here too.
 */
const LISTS = { mine: 'loop_info_mine', all: 'all' } as const;

/** Switches between the signed-in member's tasks and everybody's. */
export function TaskTypeToggle() {
  const { onSetTaskType } = useRoomTaskDashboardContext();
  return (
    <Section>
      <ChoiceToggle choices={LISTS} onChange={onSetTaskType} />
    </Section>
  );
}
