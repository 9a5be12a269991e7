import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';

/** Searches for members and hashtags. Without them, the editor only suggests emoji and code blocks. */
export interface SuggestionSearches {
  searchMembers?: (typed: string) => Promise<SearchEntity[]>;
  searchHashtags?: (typed: string) => Promise<SearchEntity[]>;
}
