/*
 * Lets an author search for the posts that have to be completed first. The saved value is a list
 * of objects, but a change is reported as one string of comma-separated ids, so both forms are
 * turned into entities for the search field.
 */
import { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import type { PostFieldProps } from 'app/_components/Post/fieldTypes/PostFieldProps';
import { getSearchAltPostIdEntity } from 'app/graphql/hooks/search/utils';
import { useMemo } from 'react';
import { readSavedPrerequisites } from './savedPrerequisites';

type Props = Pick<PostFieldProps, 'label' | 'savedValue' | 'editedValue' | 'onChange'>;

export function PrerequisitesAddEditMode({ label, savedValue, editedValue, onChange }: Props) {
  // Somebody else may have changed the list meanwhile.
  const selection = useMemo(() => {
    // A cleared list is reported as an empty string, which still counts as edited and doesn't
    // bring the saved list back. Splitting it gives one empty id, which the filter drops.
    const ids =
      typeof editedValue === 'string'
        ? editedValue.split(',').filter(Boolean)
        : readSavedPrerequisites(savedValue).map(({ alt_post_id }) => alt_post_id);
    return ids.map((altPostId) => getSearchAltPostIdEntity({ altPostId }));
  }, [editedValue, savedValue]);
  return (
    <AsyncSearchAutoComplete
      label={label.input}
      type={SearchType.altPostId}
      multiple
      padded
      value={selection}
      onStateChange={(entities) =>
        onChange(entities.map(({ typeSpecificProps }) => typeSpecificProps.altPostId).join(','))
      }
    />
  );
}
