import type { KeyboardEvent } from 'react';

/** In Safari, only this key code shows that an Enter ended a composed word. */
const COMPOSING_KEY = 229;

/** Whether a key press belongs to a composition, as in Japanese or on phones. */
export const isComposing = ({ nativeEvent, keyCode }: KeyboardEvent) =>
  nativeEvent.isComposing || keyCode === COMPOSING_KEY;
