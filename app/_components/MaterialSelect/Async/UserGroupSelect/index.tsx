import { LegacySelect, type LegacySelectProps } from 'app/_components/MaterialSelect/Async/LegacySelect';
import { LegacySearchType } from 'app/_components/MaterialSelect/Async/legacySearch';

/** @deprecated Selects members and groups on legacy screens, and accepts new email addresses. */
export const UserGroupSelect = (props: LegacySelectProps) => (
  <LegacySelect
    type={LegacySearchType.membersAndGroups}
    placeholder="search for user or group"
    takesText
    {...props}
  />
);
