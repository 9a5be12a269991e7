import { SearchSortType, type SearchState } from './types';

/** A range whose both ends are open filters nothing. */
const EMPTY_RANGE = '[* TO *]';

/**
 * The search as one text: the server searches by it, the address holds it, and saved searches are found again by it. So
 * not one character of what it makes of a search may change.
 */
export function toSearchValue({ formId, keyword, sortType, fields }: Omit<SearchState, 'viewType'>) {
  const filters = Object.entries(fields)
    .filter(([, value]) => value && value !== EMPTY_RANGE)
    .map(([name, value]) => [name, String(value)]);
  return [
    formId !== 0 && `form_id_i=${formId}&`,
    keyword && `q=${encodeURIComponent(withoutHalves(keyword))}&`,
    sortType === SearchSortType.relevant && 'adv_sort_relevance=1&',
    new URLSearchParams(filters).toString(),
  ]
    .filter(Boolean)
    .join('');
}

/** Half an emoji, as one key press may leave it, can't be encoded. */
const withoutHalves = (text: string) => text.replace(/\p{Surrogate}/gu, '\uFFFD');
