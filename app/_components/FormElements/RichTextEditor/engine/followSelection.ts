import { createListeners } from 'app/_helpers/createListeners';
import { BLOCKS, CONTAINERS } from './blocks';

/**
 * Remembers the selection while a menu or dialog has the focus, and sets the caret when the text receives the focus:
 * where the member clicked, where it was before, or at the end.
 */
export function followSelection(element: HTMLElement) {
  let range: Range | null = null;
  let keepsCaret = false;
  const { subscribe, notify } = createListeners();

  const select = (next: Range) => {
    const selection = document.getSelection();
    selection?.removeAllRanges();
    selection?.addRange(next);
  };

  /** The current or last position of the caret in the text. */
  const read = () => {
    const selection = document.getSelection();
    const current = selection?.rangeCount ? selection.getRangeAt(0) : null;
    if (current && element.contains(current.commonAncestorContainer)) range = current.cloneRange();
    return range;
  };

  const handleSelectionChange = () => {
    const before = range;
    if (read() !== before) notify();
  };
  const handlePointerDown = () => {
    keepsCaret = true;
  };
  const handlePointerUp = () => {
    keepsCaret = false;
  };
  const selectContents = (container: Element, isAtEnd = false) => {
    const contents = document.createRange();
    contents.selectNodeContents(container);
    // This line break keeps an empty line open. Text is inserted before it.
    if (isAtEnd && container.lastChild instanceof HTMLBRElement) contents.setEndBefore(container.lastChild);
    if (isAtEnd) contents.collapse(false);
    select(contents);
  };
  /** Puts the caret inside the last line. After it, a browser would start a new one. */
  const putAtEnd = () => {
    let last: Element = element;
    while (last.lastElementChild?.matches(`${BLOCKS}, ${CONTAINERS}`)) last = last.lastElementChild;
    selectContents(last, true);
  };
  const handleFocus = () => {
    if (!keepsCaret) putAtEnd();
  };
  const handleBlur = () => {
    // True if the whole window has lost the focus: the caret then stays where it is.
    keepsCaret = document.activeElement === element;
  };

  element.addEventListener('pointerdown', handlePointerDown);
  element.addEventListener('focus', handleFocus);
  element.addEventListener('blur', handleBlur);

  return {
    read,
    select,
    selectContents,
    putAtEnd,
    /** Focuses the text and restores its selection. */
    restore() {
      if (document.activeElement === element) return;
      const last = read();
      keepsCaret = last !== null;
      element.focus({ preventScroll: true });
      keepsCaret = false;
      if (last) select(last);
    },
    /** For a new text, whose caret starts at the end. */
    forget() {
      range = null;
    },
    onChange: subscribe,
    /** Tracks the selection. Returns a function that stops it. */
    follow() {
      document.addEventListener('selectionchange', handleSelectionChange);
      document.addEventListener('pointerup', handlePointerUp);
      return () => {
        document.removeEventListener('selectionchange', handleSelectionChange);
        document.removeEventListener('pointerup', handlePointerUp);
      };
    },
  };
}
