/** A member or a group. */
export interface ShowHideTarget {
  type: 'group' | 'user';
  id: number | string;
}

/** What administrators have decided about one element of the interface. */
export interface ShowHideSetting {
  /** Who doesn't see it … */
  showExclude?: ShowHideTarget[];
  /** … and who of them does all the same. */
  showInclude?: ShowHideTarget[];
  /** Declarations for its inline style. */
  customCSS?: string;
}
