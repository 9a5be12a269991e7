export interface SavedContact {
  /** Older posts call a room a loop. */
  type?: 'loop' | 'room' | 'users';
  id?: number;
  name?: string;
  /** The room's icon or the member's portrait. */
  image?: string | null;
  button_label?: string;
}

export const DEFAULT_BUTTON_LABEL = 'Contact';
