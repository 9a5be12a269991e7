/** For an owner that sends the text itself, and not with the next report of a change. */
export interface EditorHandle {
  /** The text at this moment, the last key pressed included. */
  getHTML: () => string;
  /** Replaces the text; undo brings the old one back. */
  setHTML: (html: string) => void;
  /** Puts a text before what stands there, and leaves the caret where it is. */
  prependHTML: (html: string) => void;
  /** Takes an image out, such as one that can't be uploaded; undo brings it back. */
  removeImage: (source: string) => void;
  /** Empties the text for good. */
  clear: () => void;
  focus: () => void;
}
