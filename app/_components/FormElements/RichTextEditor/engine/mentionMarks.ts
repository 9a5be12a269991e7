/** A mark is a mention, hashtag or emoji. It is edited and deleted as a whole. */
const MARK = 'span.fr-deletable';

const markAround = (node: Node) => (node instanceof Element ? node : node.parentElement)?.closest(MARK);

/** Extends a range so that it covers marks completely or not at all. Returns whether it touched any. */
export function widenOverMarks(range: Range) {
  const first = markAround(range.startContainer);
  const last = markAround(range.endContainer);
  const isAfter =
    first && !readBetween([range.startContainer, range.startOffset], [first, first.childNodes.length]);
  const isBefore = last && !readBetween([last, 0], [range.endContainer, range.endOffset]);
  if (first) range[isAfter ? 'setStartAfter' : 'setStartBefore'](first);
  if (last) range[isBefore ? 'setEndBefore' : 'setEndAfter'](last);
  return Boolean(first || last);
}

export const hasMark = (range: Range) => range.cloneContents().querySelector(MARK) !== null;

type TextPosition = [node: Node, offset: number];

function readBetween(start: TextPosition, end: TextPosition) {
  const range = document.createRange();
  range.setStart(...start);
  range.setEnd(...end);
  return withoutPadding(range.toString());
}

/**
 * Browsers add text typed at the edge of a mark to the mark. This moves it out again, after each key press or
 * composed word. If the mark's own text changes, it becomes plain text.
 */
export function keepMarksWhole(element: HTMLElement) {
  const texts = new WeakMap<Element, string>();
  const repairMarks = () => {
    for (const mark of element.querySelectorAll(MARK)) {
      const text = texts.get(mark);
      if (text !== undefined && text !== mark.textContent) repairMark(mark, text);
    }
  };
  element.addEventListener('input', (event) => (event as InputEvent).isComposing || repairMarks(), true);
  element.addEventListener('compositionend', repairMarks, true);

  /** Call this after each change, so that the text of a new mark is known before the member types beside it. */
  return function learnMarks() {
    for (const mark of element.querySelectorAll(MARK))
      if (!texts.has(mark)) texts.set(mark, mark.textContent);
  };
}

function repairMark(mark: Element, text: string) {
  const selection = document.getSelection();
  const word = withoutPadding(text);
  const now = withoutPadding(mark.textContent);
  const isAfter = now.startsWith(word);
  if (isAfter || now.endsWith(word)) {
    const typed = isAfter ? now.slice(word.length) : now.slice(0, -word.length);
    // A normal space would be invisible at the end of a line.
    const beside = document.createTextNode(typed.replace(/^ | $/g, '\u00a0'));
    mark[isAfter ? 'after' : 'before'](beside);
    mark.textContent = text;
    selection?.collapse(beside, beside.length);
  } else {
    const caret = selection?.getRangeAt(0);
    const before = caret ? readBetween([mark, 0], [caret.endContainer, caret.endOffset]) : now;
    const ordinary = document.createTextNode(now);
    mark.replaceWith(ordinary);
    selection?.collapse(ordinary, before.length);
  }
}

/** Mentions and hashtags are stored with line breaks and tabs around them. */
const withoutPadding = (text: string) => text.replace(/[\n\t]+/g, '');
