import type { UserOrGroup } from 'app/graphql/hooks/search/utils';

/** What administrators have decided about one element of the interface. */
export interface ShowHideSetting {
  /** Who doesn't see it … */
  showExclude?: UserOrGroup[];
  /** … and who of them does all the same. */
  showInclude?: UserOrGroup[];
  /** Declarations for its inline style. */
  customCSS?: string;
}
