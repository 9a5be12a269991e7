import { Section } from 'app/_components/SharedDashboardComponents';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { TaskToggleType, useTaskDashboardContext } from 'app/_views/TaskDashboard/Context';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';

const LABELS = {
  [TaskToggleType.assignedToMe]: 'assigned_to_me',
  [TaskToggleType.myTeam]: 'my_teams_tasks_members',
  [TaskToggleType.createdByMe]: 'assigned_by_me',
} as const;

/** Chooses whose tasks the page shows. */
export function TaskTypeToggle() {
  const { onSetTaskType } = useTaskDashboardContext();
  const toggles = Object.values(TaskToggleType).map((id) => ({
    id,
    label: <Translate id={LABELS[id]} />,
    onClick: () => onSetTaskType(id),
  }));
  return (
    <Section>
      <ToggleContentView toggles={toggles} />
    </Section>
  );
}
