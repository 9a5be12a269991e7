/*
 * Searches one data set for values and stores the picked ones as a joined text. The stored text is
 * split into entities once, to fill the picker; afterwards the picker keeps the selection and
 * reports it.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { getSearchDataEntity } from 'app/graphql/hooks/search/utils';
import { useState } from 'react';
import type { FilterFieldProps } from './FilterFieldProps';
import { useFilterValue } from './useFilterValue';

/**
 * Used for both splitting and joining, so a stored filter can be read back. It has spaces, unlike
 * the separator in `CheckboxField`.
 */
const SEPARATOR = ' || ';

/** Finds entries with any of several values from a data set of the organization. */
export function DatasetSelectField({ name, label, options, onChange }: FilterFieldProps) {
  const { data_set_id = 0 } = (options ?? {}) as { data_set_id?: number };
  const entries = useFilterValue(name).split(SEPARATOR).filter(Boolean);
  // The filter stores no separate names, so each value is also used as its name. The state keeps
  // the same array across renders.
  const [picked] = useState(() => entries.map((value) => getSearchDataEntity({ name: value, value })));
  return (
    <AsyncSearchAutoComplete
      multiple
      padded
      label={label}
      type={SearchType.dataSet}
      typeSpecificFilters={{ data_set_id_i: data_set_id }}
      defaultValue={picked}
      onStateChange={(picks) =>
        onChange?.({
          name,
          value: picks.map(({ typeSpecificProps }) => typeSpecificProps.value).join(SEPARATOR),
        })
      }
    />
  );
}
