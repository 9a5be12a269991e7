import type { EditableText } from './engine/createText';

/**
 * Lets the member leave a code block, table or quotation at the end of a text with the down arrow, or with Enter on
 * an empty last line of code. Returns whether the caret has left.
 */
export function leaveBlock(text: EditableText, key: string) {
  const caret = text.selection.read();
  const block = text.elementAtCaret(key === 'Enter' ? 'pre' : 'pre, table, blockquote');
  if (!caret?.collapsed || !block || (key !== 'Enter' && key !== 'ArrowDown')) return false;
  const [before, after] = splitAt(block, caret);
  if (after.textContent?.trim()) return false;
  const isOnEmptyLine = /(<br>|\n)(<\/\w+>)*$/.test(toHTML(before));
  if (key === 'Enter' ? !isOnEmptyLine : block.nextElementSibling) return false;
  text.change(() => {
    if (key === 'Enter') dropLastLine(block);
    const paragraph = document.createElement('p');
    paragraph.append(document.createElement('br'));
    block.after(paragraph);
    document.getSelection()?.collapse(paragraph, 0);
  });
  return true;
}

function splitAt(block: Element, caret: Range) {
  const before = document.createRange();
  before.selectNodeContents(block);
  const after = before.cloneRange();
  before.setEnd(caret.startContainer, caret.startOffset);
  after.setStart(caret.startContainer, caret.startOffset);
  return [before.cloneContents(), after.cloneContents()] as const;
}

function toHTML(fragment: DocumentFragment) {
  const box = document.createElement('div');
  box.append(fragment);
  return box.innerHTML;
}

function dropLastLine(block: Element) {
  const code = block.querySelector('code') ?? block;
  while (code.lastChild instanceof HTMLBRElement || code.lastChild?.textContent === '')
    code.lastChild.remove();
  if (code.lastChild instanceof Text) code.lastChild.data = code.lastChild.data.trimEnd();
}
