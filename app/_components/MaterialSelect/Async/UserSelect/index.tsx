import { LegacySelect, type LegacySelectProps } from 'app/_components/MaterialSelect/Async/LegacySelect';
import { LegacySearchType } from 'app/_components/MaterialSelect/Async/legacySearch';

interface UserSelectProps extends LegacySelectProps {
  /** The ids of members who are never suggested. */
  suppressionList?: readonly number[];
}

/** @deprecated Selects members on legacy screens. */
export const UserSelect = (props: UserSelectProps) => (
  <LegacySelect type={LegacySearchType.members} placeholder="search for user" {...props} />
);
