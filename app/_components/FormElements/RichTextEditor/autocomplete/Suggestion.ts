import type { ReactNode } from 'react';

/** An item of the suggestion menu. */
export interface Suggestion {
  key: string;
  entry: ReactNode;
  /** The HTML that replaces the trigger and the text after it. */
  markup: string;
  onPick?: () => void;
}

/** A trigger, such as "@", and its suggestions. */
export interface Collection {
  trigger: string;
  find: (typed: string) => Promise<Suggestion[]>;
  /** How many characters must follow the trigger. */
  minLength?: number;
  /** Whether the trigger is complete without further characters. */
  isWhole?: boolean;
  allowSpaces?: boolean;
}
