import type { SearchType } from '__generated__/globalTypes';
import { AsyncSearchAutoComplete } from 'app/_components/AutoComplete';
import { SearchActionType, useSearchContextState } from 'app/_components/Search/SearchContext';
import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import type { ReactNode } from 'react';

interface EntityFieldProps {
  name: string;
  label: ReactNode;
  type: SearchType;
  /** The separator between the ids in the filter's value. */
  separator: string;
  multiple?: boolean;
}

const NOBODY: readonly SearchEntity[] = [];

/**
 * Selects members or rooms. The filter's value contains only ids, so the selected entities are also stored in the
 * search, for components that show their names.
 */
export function EntityField({ name, separator, ...picker }: EntityFieldProps) {
  const { dispatch } = useSearchContextState();
  const { extraFieldProps, onFieldChange } = useSearchViewContextState();
  const pick = (picks: SearchEntity[]) => {
    const ids = picks.map(({ typeSpecificProps }) => typeSpecificProps.id);
    onFieldChange({ name, value: ids.join(separator) });
    dispatch({ type: SearchActionType.setExtraFieldProps, extraFieldProps: { [name]: picks } });
  };
  return (
    <AsyncSearchAutoComplete
      padded
      value={extraFieldProps[name] ?? NOBODY}
      onStateChange={pick}
      {...picker}
    />
  );
}
