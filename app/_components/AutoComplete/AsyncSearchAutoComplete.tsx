import type { SearchType } from '__generated__/globalTypes';
import { useLazySearch } from 'app/graphql/hooks/search';
import { useEffect, useState } from 'react';
import { AutoComplete, type AutoCompleteProps } from './AutoComplete';

interface AsyncSearchAutoCompleteProps extends AutoCompleteProps {
  type: SearchType;
  typeSpecificFilters?: Record<string, unknown>;
  roomId?: number;
}

/** A picker that searches on the server while the member types. */
export function AsyncSearchAutoComplete({
  type,
  typeSpecificFilters,
  roomId,
  ...picker
}: AsyncSearchAutoCompleteProps) {
  const { search, loading, error, data } = useLazySearch({ type, typeSpecificFilters, roomId });
  const filters = JSON.stringify(typeSpecificFilters);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `search` reads the filters, and other filters find other options
  useEffect(() => {
    const timer = window.setTimeout(() => search('').catch(shownByPicker), 10);
    return () => window.clearTimeout(timer);
  }, [search, filters]);

  const [results, setAnswer] = useState(data);
  if (!loading && results !== data) setAnswer(data);

  return (
    <AutoComplete
      options={results}
      loading={loading}
      error={error}
      onInputChange={(_event, text) => void search(text).catch(shownByPicker)}
      async
      {...picker}
    />
  );
}

/** The hook returns the same error, which the picker shows. */
const shownByPicker = () => undefined;
