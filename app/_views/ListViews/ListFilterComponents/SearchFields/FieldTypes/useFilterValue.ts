import { useSearchViewContextState } from 'app/_views/ListViews/Context/SearchViewContext';
import { useState } from 'react';

/** Returns the initial value of a filter as text. Later changes are kept by the filter's own input. */
export function useFilterValue(name: string) {
  const { activeFields } = useSearchViewContextState();
  const [value] = useState(activeFields[name]);
  return value ? String(value) : '';
}
