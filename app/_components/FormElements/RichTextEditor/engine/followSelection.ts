import { BLOCKS, FRAMES } from './blocks';

/**
 * Remembers the selection in the text while a menu or dialog has the focus, and decides where the caret stands when the
 * text is focused: where it was clicked or where it was, else at the end.
 */
export function followSelection(element: HTMLElement) {
  let range: Range | null = null;
  let keepsPlace = false;
  const listeners = new Set<() => void>();

  const select = (next: Range) => {
    const selection = document.getSelection();
    selection?.removeAllRanges();
    selection?.addRange(next);
  };

  /** Where the caret is or last was in the text. */
  const read = () => {
    const selection = document.getSelection();
    const current = selection?.rangeCount ? selection.getRangeAt(0) : null;
    if (current && element.contains(current.commonAncestorContainer)) range = current.cloneRange();
    return range;
  };

  const handleSelectionChange = () => {
    const before = range;
    if (read() === before) return;
    for (const listener of listeners) listener();
  };
  const handlePointerDown = () => {
    keepsPlace = true;
  };
  const handlePointerUp = () => {
    keepsPlace = false;
  };
  const selectContents = (container: Element, isAtEnd = false) => {
    const contents = document.createRange();
    contents.selectNodeContents(container);
    // It keeps an empty line open; words belong before it.
    if (isAtEnd && container.lastChild instanceof HTMLBRElement) contents.setEndBefore(container.lastChild);
    if (isAtEnd) contents.collapse(false);
    select(contents);
  };
  /** Into the last line: behind it, a browser would begin another one. */
  const putAtEnd = () => {
    let last: Element = element;
    while (last.lastElementChild?.matches(`${BLOCKS}, ${FRAMES}`)) last = last.lastElementChild;
    selectContents(last, true);
  };
  const handleFocus = () => {
    if (!keepsPlace) putAtEnd();
  };
  const handleBlur = () => {
    // The window lost the focus, not the text; it comes back to the same place.
    keepsPlace = document.activeElement === element;
  };

  element.addEventListener('pointerdown', handlePointerDown);
  element.addEventListener('focus', handleFocus);
  element.addEventListener('blur', handleBlur);

  return {
    read,
    select,
    selectContents,
    putAtEnd,
    /** Gives the text the focus and selects what was selected in it. */
    restore() {
      if (document.activeElement === element) return;
      const last = read();
      keepsPlace = last !== null;
      element.focus({ preventScroll: true });
      keepsPlace = false;
      if (last) select(last);
    },
    /** For another text, which is begun at its end. */
    forget() {
      range = null;
    },
    onChange(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** Follows the page until it is told to stop. */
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
