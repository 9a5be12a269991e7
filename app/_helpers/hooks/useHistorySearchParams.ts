import { useState } from 'react';
import { useLocation } from 'react-router';
import { readSearchParams } from './searchParams';

/** The query that the screen was opened with: it restores a screen that goes on to write the address by itself. */
export function useHistorySearchParams() {
  const { search: searchString } = useLocation();
  const [search] = useState(() => readSearchParams(searchString));
  return { search, searchString };
}
