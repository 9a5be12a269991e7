import { GroupSelect } from 'app/_components/MaterialSelect/Async/GroupSelect';
import type { MiniAppGroup } from '../Utils/miniApps';

interface GroupSelectionProps {
  /** What is chosen at first. */
  groups: MiniAppGroup[];
  onChange: (groups: MiniAppGroup[]) => void;
}

export const GroupSelection = ({ groups, onChange }: GroupSelectionProps) => (
  <GroupSelect multiple value={groups} onChange={(chosen) => onChange([chosen || []].flat())} />
);
