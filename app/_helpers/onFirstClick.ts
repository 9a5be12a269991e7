import type { MouseEvent } from 'react';

/**
 * Wraps a click handler that must run only once on a double click: by the second click, the next row has moved under
 * the pointer, or the button would undo the action. `event.detail` is the number of consecutive clicks, and 0 for the
 * keyboard.
 */
export const onFirstClick =
  <Target>(handleClick: (event: MouseEvent<Target>) => void) =>
  (event: MouseEvent<Target>) => {
    if (event.detail < 2) handleClick(event);
  };
