import type { UserOrGroup } from 'app/graphql/hooks/search/utils';

/** How administrators have customized an element of the interface. */
export interface ShowHideSetting {
  /** Who doesn't see the element. */
  showExclude?: UserOrGroup[];
  /** Exceptions from `showExclude`. */
  showInclude?: UserOrGroup[];
  /** CSS declarations for the element's inline style. */
  customCSS?: string;
}
