import { useState } from 'react';
import { useLocation } from 'react-router';
import { readSearchParams } from './searchParams';

/** The query parameters that the screen was opened with, for screens that write the URL themselves later. */
export function useHistorySearchParams() {
  const { search: searchString } = useLocation();
  const [search] = useState(() => readSearchParams(searchString));
  return { search, searchString };
}
