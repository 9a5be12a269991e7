/** An invisible character with which the editing library keeps an empty format open for typing. */
export const FILLER = '\uFEFF';
const FORMATTING = 'strong, b, em, i, u, s, sub, sup, span, font, a, code';

/** Removes fillers from text that has other characters now. The caret keeps its position. */
export function dropIdleFillers(element: HTMLElement) {
  // Undo restores the caret by counting nodes, so adjacent text nodes have to be merged.
  element.normalize();
  for (const text of findFilled(element)) {
    if (text.data.replaceAll(FILLER, '') === '') continue;
    for (let at = text.data.indexOf(FILLER); at >= 0; at = text.data.indexOf(FILLER)) text.deleteData(at, 1);
  }
}

/** Removes all fillers, and formats that contain nothing else, so that the caret doesn't stop at them. */
export function dropFillers(element: HTMLElement) {
  dropIdleFillers(element);
  for (const text of findFilled(element)) {
    let emptied: ChildNode = text;
    while (emptied.parentElement?.matches(FORMATTING) && emptied.parentElement.childNodes.length === 1)
      emptied = emptied.parentElement;
    emptied.remove();
  }
}

function findFilled(element: HTMLElement) {
  const texts: Text[] = [];
  if (!element.textContent.includes(FILLER)) return texts;
  const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const text = walker.currentNode as Text;
    if (text.data.includes(FILLER)) texts.push(text);
  }
  return texts;
}
