import { BLOCKS, CONTAINERS } from 'app/_components/FormElements/RichTextEditor/engine/blocks';
import type { Engine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import type { ClipboardEvent } from 'react';

/** Marks content copied from the editor, so that pasting it keeps its formatting. */
export const OWN = '<!--rich-text-->';

/** Copies the selected HTML unchanged. The browser would add all inherited styles to it. */
export function copySelection(event: ClipboardEvent, engine: Engine) {
  const range = engine.selection.read();
  if (!range || range.collapsed) return;
  event.preventDefault();
  event.clipboardData.setData('text/html', OWN + readWithFormats(engine.element, range));
  event.clipboardData.setData('text/plain', document.getSelection()?.toString() ?? '');
  if (event.type === 'cut') engine.run('delete');
}

/** The HTML of a range, including the formatting elements around it. */
function readWithFormats(text: HTMLElement, range: Range) {
  const box = document.createElement('div');
  box.append(range.cloneContents());
  let isInBlock = false;
  let around: Node | null = range.commonAncestorContainer;
  for (; around && around !== text; around = around.parentNode) {
    if (!(around instanceof Element)) continue;
    const isCode = around.matches('pre') && box.textContent.includes('\n');
    isInBlock ||= around.matches(BLOCKS);
    if (isCode || !around.matches(isInBlock ? `${BLOCKS}, ${CONTAINERS}` : BLOCKS)) {
      const copy = around.cloneNode() as Element;
      copy.append(...box.childNodes);
      box.append(copy);
    }
  }
  return box.innerHTML;
}
