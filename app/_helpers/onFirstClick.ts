import type { MouseEvent } from 'react';

/** Whether a key is held down. Each repetition of Enter clicks again. */
let isHeld = false;
const noteKey = ({ type, repeat }: KeyboardEvent) => {
  isHeld = type === 'keydown' && repeat;
};
// Some unit tests run without a page.
for (const type of ['keydown', 'keyup'] as const) globalThis.addEventListener?.(type, noteKey, true);

/**
 * Wraps a click handler that must run only once on a double click or while Enter is held down: by the second click, the
 * next row has taken the place of the first, or the button would undo the action. `event.detail` is the number of
 * consecutive clicks, and 0 for the keyboard.
 */
export const onFirstClick =
  <Target>(handleClick: (event: MouseEvent<Target>) => void) =>
  (event: MouseEvent<Target>) => {
    if (event.detail < 2 && !(event.detail === 0 && isHeld)) handleClick(event);
  };
