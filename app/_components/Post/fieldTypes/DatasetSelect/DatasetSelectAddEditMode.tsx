/*
 * Lets the user pick entries of one data set by searching it, and reports them as a
 * comma-separated string of their values. The starting selection is computed once, on mount, from
 * the edited string or else from the saved entries; later changes only pass outwards through
 * `onChange`.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { type PostFieldProps, readOptions } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { getSearchDataEntity } from 'app/graphql/hooks/search/utils';
import { useState } from 'react';
import { readSavedEntries } from './savedEntries';

type Props = Pick<PostFieldProps, 'label' | 'onChange' | 'options' | 'savedValue'> &
  Partial<Pick<PostFieldProps, 'editedValue'>>;

export function DatasetSelectAddEditMode({ label, options, savedValue, editedValue, onChange }: Props) {
  const { data_set_id, limit } = readOptions(options);
  // An edited string has no names, so they are taken from the saved entries. If { name: 'Oslo',
  // value: 7 } is saved, "7,9" gives Oslo and an entry that is named "9" after its value. An empty
  // string gives no entries instead of the saved ones.
  const [startingSelection] = useState(() => {
    const saved = readSavedEntries(savedValue);
    if (typeof editedValue !== 'string') return saved.map(getSearchDataEntity);
    return editedValue
      .split(',')
      .filter(Boolean)
      .map((value) => saved.find((entry) => String(entry.value) === value) ?? { name: value, value })
      .map(getSearchDataEntity);
  });
  // A limit that is missing, zero or not a number is passed on as -1.
  return (
    <AsyncSearchAutoComplete
      label={label.input}
      type={SearchType.dataSet}
      typeSpecificFilters={{ data_set_id_i: data_set_id }}
      multiple
      limitSelectOption={Number(limit) || -1}
      padded
      defaultValue={startingSelection}
      onStateChange={(entities) =>
        onChange(entities.map(({ typeSpecificProps }) => typeSpecificProps.value).join(','))
      }
    />
  );
}
