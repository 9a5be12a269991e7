import { SearchSortType, type SearchState } from './types';

/** A range without limits doesn't filter anything. */
const EMPTY_RANGE = '[* TO *]';

/**
 * Converts a search to a string. The server searches by it, the URL contains it, and saved searches are identified by
 * it, so the format must never change.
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

/** Replaces half an emoji, which a key press may leave behind and which can't be encoded. */
const withoutHalves = (text: string) => text.replace(/\p{Surrogate}/gu, '\uFFFD');
