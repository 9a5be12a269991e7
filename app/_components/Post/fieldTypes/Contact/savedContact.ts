export interface SavedContact {
  type?: 'loop' | 'room' | 'users';
  id?: number;
  name?: string;
  /** The room's icon or the member's picture. */
  image?: string | null;
  button_label?: string;
}

/** Older posts use "loop" for a room. */
export const isRoom = (type: SavedContact['type']) => type === 'room' || type === 'loop';

export const DEFAULT_BUTTON_LABEL = 'Contact';
