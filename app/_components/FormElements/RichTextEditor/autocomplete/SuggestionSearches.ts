import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';

/** Who and what can be suggested. An editor without them suggests emoji and code alone. */
export interface SuggestionSearches {
  searchMembers?: (typed: string) => Promise<SearchEntity[]>;
  searchHashtags?: (typed: string) => Promise<SearchEntity[]>;
}
