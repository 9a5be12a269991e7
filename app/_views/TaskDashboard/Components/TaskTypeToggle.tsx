/*
 * Offers the lists of the task dashboard as a choice, and reports the chosen one to its context.
 */
import { Section } from 'app/_components/SharedDashboardComponents';
import { ChoiceToggle } from 'app/_components/SharedDashboardComponents/ChoiceToggle';
import { TaskToggleType, useTaskDashboardContext } from 'app/_views/TaskDashboard/Context';

/**
 * Maps each list to the phrase that names it. A new TaskToggleType needs an entry here to be
 * offered.
 */
const LISTS = {
  [TaskToggleType.assignedToMe]: 'assigned_to_me',
  [TaskToggleType.myTeam]: 'my_teams_tasks_members',
  [TaskToggleType.createdByMe]: 'assigned_by_me',
} as const;

/** Selects whose tasks the page shows. */
export function TaskTypeToggle() {
  const { onSetTaskType } = useTaskDashboardContext();
  return (
    <Section>
      <ChoiceToggle choices={LISTS} onChange={onSetTaskType} />
    </Section>
  );
}
