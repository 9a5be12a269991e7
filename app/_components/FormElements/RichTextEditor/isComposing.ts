import type { KeyboardEvent } from 'react';

/** Safari tells by its number alone that an Enter ended a composed word. */
const COMPOSING_KEY = 229;

/** Whether a key belongs to the word that is being composed, as in Japanese, or on phones. */
export const isComposing = ({ nativeEvent, keyCode }: KeyboardEvent) =>
  nativeEvent.isComposing || keyCode === COMPOSING_KEY;
