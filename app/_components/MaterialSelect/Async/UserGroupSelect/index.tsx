import { LegacySelect, type LegacySelectProps } from '../LegacySelect';
import { LegacySearchType } from '../legacySearch';

/** @deprecated Chooses members and groups on older screens, and takes names and addresses that nobody bears yet. */
export const UserGroupSelect = (props: LegacySelectProps) => (
  <LegacySelect
    type={LegacySearchType.membersAndGroups}
    placeholder="search for user or group"
    takesText
    {...props}
  />
);
