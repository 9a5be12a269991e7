import { LegacySelect, type LegacySelectProps } from '../LegacySelect';
import { LegacySearchType } from '../legacySearch';

/** @deprecated Selects groups on legacy screens. */
export const GroupSelect = (props: LegacySelectProps) => (
  <LegacySelect type={LegacySearchType.groups} placeholder="search for group" {...props} />
);
