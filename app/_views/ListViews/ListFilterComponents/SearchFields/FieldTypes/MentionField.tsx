import { SearchType } from '__generated__/globalTypes';
import { EntityField } from './EntityField';
import type { FilterFieldProps } from './FilterFieldProps';

/** Finds entries that mention any of several members. */
export function MentionField({ name, label }: FilterFieldProps) {
  return <EntityField name={name} label={label} type={SearchType.user} separator=" || " multiple />;
}
