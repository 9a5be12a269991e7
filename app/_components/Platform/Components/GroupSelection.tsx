/*
 * Lets the user choose several groups and reports the selection as an array.
 */
import { GroupSelect } from 'app/_components/MaterialSelect/Async/GroupSelect';
import type { MiniAppGroup } from 'app/_components/Platform/Utils/miniApps';

interface GroupSelectionProps {
  /** The initial selection. */
  groups: MiniAppGroup[];
  onChange: (groups: MiniAppGroup[]) => void;
}

/**
 * Brings what the select reports into one form: no value gives `[[]].flat()`, which is `[]`, a
 * single group `a` gives `[a]`, and `[a, b]` stays a flat list.
 */
export const GroupSelection = ({ groups, onChange }: GroupSelectionProps) => (
  <GroupSelect multiple value={groups} onChange={(chosen) => onChange([chosen || []].flat())} />
);
