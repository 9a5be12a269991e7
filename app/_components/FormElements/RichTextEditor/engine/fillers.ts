/** The library's mark that keeps new formatting open until there is a letter in it. */
export const FILLER = '\uFEFF';
const FORMATTING = 'strong, b, em, i, u, s, sub, sup, span, font, a, code';

/** Takes fillers away that stand among letters by now; the caret stays where it is. */
export function dropIdleFillers(element: HTMLElement) {
  // Undo finds the caret again by counting nodes.
  element.normalize();
  for (const text of findFilled(element)) {
    if (text.data.replaceAll(FILLER, '') === '') continue;
    for (let at = text.data.indexOf(FILLER); at >= 0; at = text.data.indexOf(FILLER)) text.deleteData(at, 1);
  }
}

/** Takes all of them away, and formatting that holds nothing else, so that no key has to pass them. */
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
