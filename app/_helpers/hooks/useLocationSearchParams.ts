import { useMemo } from 'react';
import { useLocation } from 'react-router';
import { readSearchParams } from './searchParams';

/** The query of the current address; follows every navigation. */
export function useLocationSearchParams() {
  const { search: searchString } = useLocation();
  const search = useMemo(() => readSearchParams(searchString), [searchString]);
  return { search, searchString };
}
