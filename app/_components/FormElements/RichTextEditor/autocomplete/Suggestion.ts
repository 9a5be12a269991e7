import type { ReactNode } from 'react';

/** One entry of the menu that opens while a member types. */
export interface Suggestion {
  key: string;
  entry: ReactNode;
  /** Takes the place of the trigger and the text typed after it. */
  markup: string;
  onPick?: () => void;
}

/** What opens the menu, and what it then offers. */
export interface Collection {
  trigger: string;
  find: (typed: string) => Promise<Suggestion[]>;
  /** So many characters have to follow the trigger. */
  minLength?: number;
  /** Nothing may follow the trigger. */
  isWhole?: boolean;
  allowSpaces?: boolean;
}
