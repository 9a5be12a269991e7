import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import { useState } from 'react';

/** What a filter starts with: its value in the search, as text. Later changes come from the filter itself. */
export function useFilterValue(name: string) {
  const { activeFields } = useSearchViewContextState();
  const [value] = useState(activeFields[name]);
  return value ? String(value) : '';
}
