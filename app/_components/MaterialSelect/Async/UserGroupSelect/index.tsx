import { LegacySelect, type LegacySelectProps } from '../LegacySelect';
import { LegacySearchType } from '../legacySearch';

/** @deprecated Selects members and groups on legacy screens, and accepts new email addresses. */
export const UserGroupSelect = (props: LegacySelectProps) => (
  <LegacySelect
    type={LegacySearchType.membersAndGroups}
    placeholder="search for user or group"
    takesText
    {...props}
  />
);
