import type { Jodit } from 'jodit';

/**
 * Pasted text continues the line at the caret. A single paragraph becomes part of it; several paragraphs split it,
 * the first joining its start and the last its end.
 */
export function insertPasted(editor: Jodit, markup: string, line: HTMLElement | null) {
  const box = document.createElement('div');
  box.innerHTML = markup;
  keepEdgeBlanks(box);
  const blocks = Array.from(box.children);
  const areParagraphs = blocks.length > 1 && blocks.every((block) => block.matches('p'));
  const [before, after] = line?.matches('p, h1, h2, h3, h4, h5, h6, li')
    ? readAround(line, editor.s.range)
    : [];

  if ((before || after) && blocks.length === 1 && blocks[0]?.matches('p, h1, h2, h3, h4, h5, h6'))
    blocks[0].replaceWith(...blocks[0].childNodes);
  if (areParagraphs && line?.matches('li'))
    box.innerHTML = `<ul>${blocks.map((block) => `<li>${block.innerHTML}</li>`).join('')}</ul>`;
  // Otherwise, the next input would land in the table's last cell.
  if (blocks.at(-1)?.matches('table')) box.insertAdjacentHTML('beforeend', '<p><br></p>');
  const lines = box.querySelectorAll('p, li');
  const [first, last] = [lines[0], lines[lines.length - 1]];
  const emptyEnd = findEmptyEnd(box);

  const pasted = document.createDocumentFragment();
  pasted.append(...box.childNodes);
  editor.s.insertNode(pasted);
  if (!areParagraphs || !before || !after || !first || !last) {
    // The library placed the caret after the `<br>` that keeps the line open.
    emptyEnd?.replaceChildren(document.createElement('br'));
    if (emptyEnd) document.getSelection()?.collapse(emptyEnd, 0);
    return;
  }
  emptyEnd?.firstChild?.remove();
  const end = last.lastChild;
  first.previousElementSibling?.append(...first.childNodes);
  first.remove();
  last.nextElementSibling?.prepend(...last.childNodes);
  last.remove();
  // Moving nodes resets the caret.
  if (end instanceof Text) document.getSelection()?.collapse(end, end.length);
  else if (end) editor.s.setCursorAfter(end);
}

/** Returns the last line if it only contains the `<br>` that keeps it open. */
function findEmptyEnd(box: Element) {
  let last: Node = box;
  while (last.lastChild?.lastChild) last = last.lastChild;
  return last !== box && last instanceof Element && last.innerHTML === '<br>' ? last : null;
}

/** The text of the line before and after the selection. */
function readAround(line: Element, range: Range) {
  const before = document.createRange();
  before.selectNodeContents(line);
  const after = before.cloneRange();
  before.setEnd(range.startContainer, range.startOffset);
  after.setStart(range.endContainer, range.endOffset);
  return [before.toString().trim(), after.toString().trim()];
}

/** A space at the end of a line isn't displayed, and would be lost with the next input. */
function keepEdgeBlanks(box: Element) {
  const [first, last] = [box.firstChild, box.lastChild];
  if (first instanceof Text) first.data = first.data.replace(/^ /, '\u00a0');
  if (last instanceof Text) last.data = last.data.replace(/ $/, '\u00a0');
}
