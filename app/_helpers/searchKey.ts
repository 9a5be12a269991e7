import type { KeyboardEvent } from 'react';

/** It would cover what a search finds. */
export const hasKeyboardOnScreen = () => !window.matchMedia('(pointer: fine)').matches;

/** For a field that searches as one types: the search button of a phone's keyboard clears the view of the results. */
export const searchKey = {
  enterKeyHint: 'search',
  onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
    if (key === 'Enter' && hasKeyboardOnScreen()) currentTarget.blur();
  },
} as const;
