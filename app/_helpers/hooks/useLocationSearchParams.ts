import { useMemo } from 'react';
import { useLocation } from 'react-router';
import { readSearchParams } from './searchParams';

/** The query parameters of the current URL. Updates on every navigation. */
export function useLocationSearchParams() {
  const { search: searchString } = useLocation();
  const search = useMemo(() => readSearchParams(searchString), [searchString]);
  return { search, searchString };
}
