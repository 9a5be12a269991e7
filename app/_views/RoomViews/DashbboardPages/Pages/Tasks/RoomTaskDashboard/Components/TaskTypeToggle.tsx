import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Section } from 'app/_views/RoomViews/DashbboardPages/Pages/shared';
import { Translate } from 'app/graphql/hooks/settings/TranslationContext';
import { useRoomTaskDashboardContext } from '../Context';
import { RoomTaskToggleType } from '../Context/types';

const { mine, all } = RoomTaskToggleType;

/** Chooses between the member's tasks and everybody's. */
export function TaskTypeToggle() {
  const { onSetTaskType } = useRoomTaskDashboardContext();
  const toggles = [
    { id: mine, label: <Translate id="loop_info_mine" />, onClick: () => onSetTaskType(mine) },
    { id: all, label: <Translate id="all" />, onClick: () => onSetTaskType(all) },
  ];
  return (
    <Section>
      <ToggleContentView toggles={toggles} />
    </Section>
  );
}
