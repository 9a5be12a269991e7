import { LegacySelect, type LegacySelectProps } from '../LegacySelect';
import { LegacySearchType } from '../legacySearch';

interface UserSelectProps extends LegacySelectProps {
  /** The ids of members who are never offered. */
  suppressionList?: readonly number[];
}

/** @deprecated Chooses members on older screens. */
export const UserSelect = (props: UserSelectProps) => (
  <LegacySelect type={LegacySearchType.members} placeholder="search for user" {...props} />
);
