import type { KeyboardEvent } from 'react';

/** Whether the device probably has an on-screen keyboard, which covers search results. */
export const hasKeyboardOnScreen = () => !window.matchMedia('(pointer: fine)').matches;

/** Props for a field that searches while typing: the search key of an on-screen keyboard hides the keyboard. */
export const searchKey = {
  enterKeyHint: 'search',
  onKeyDown: ({ key, currentTarget }: KeyboardEvent<HTMLElement>) => {
    if (key === 'Enter' && hasKeyboardOnScreen()) currentTarget.blur();
  },
} as const;
