/** For components that read or change the text directly instead of waiting for `onChange`. */
export interface EditorHandle {
  /** The current text, including the last key press. */
  getHTML: () => string;
  /** Replaces the text. The member can undo it. */
  setHTML: (html: string) => void;
  /** Inserts a text before the current one. The caret stays where it is. */
  prependHTML: (html: string) => void;
  /** Removes an image, for example one that can't be uploaded. The member can undo it. */
  removeImage: (source: string) => void;
  /** Removes the text and the undo history. */
  clear: () => void;
  focus: () => void;
}
