import type { MouseEvent } from 'react';

/**
 * Wraps a click handler that a double click mustn't run twice, since by the second click the next row has moved up, or
 * the button does the opposite. `detail` is the browser's count of quick clicks at one spot, 0 for the keyboard.
 */
export const onFirstClick =
  <Target>(handleClick: (event: MouseEvent<Target>) => void) =>
  (event: MouseEvent<Target>) => {
    if (event.detail < 2) handleClick(event);
  };
