import { LegacySelect, type LegacySelectProps } from 'app/_components/MaterialSelect/Async/LegacySelect';
import { LegacySearchType } from 'app/_components/MaterialSelect/Async/legacySearch';

/** @deprecated Selects groups on legacy screens. */
export const GroupSelect = (props: LegacySelectProps) => (
  <LegacySelect type={LegacySearchType.groups} placeholder="search for group" {...props} />
);
