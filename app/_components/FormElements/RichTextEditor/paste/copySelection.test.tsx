import { createEngine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import { createText } from 'app/_components/FormElements/RichTextEditor/engine/createText';
import type { ClipboardEvent } from 'react';
import { expect, test } from 'vitest';
import { copySelection, OWN } from './copySelection';

const list = '<ul><li>The <b>north pier</b></li><li>Ropes</li></ul>';
const table = '<table><tbody><tr><td>Pier</td><td>Ropes</td></tr></tbody></table>';

test.each([
  ['a word of a list item', list, 'b', '<b>north pier</b>'],
  ['two list items', list, 'ul', list],
  ['the words of a cell', table, 'td', 'Pier'],
  ['two cells', table, 'tr', table],
])('%s: only the selection is copied, with its formatting', (_name, html, selected, copied) => {
  const text = createText(html);
  document.body.append(text.element);
  const engine = createEngine(text, () => undefined);
  engine.selection.selectContents(text.element.querySelector(selected) as Element);
  const clipboardData = new DataTransfer();
  const event = new ClipboardEvent('copy', { clipboardData });
  copySelection(event as unknown as ClipboardEvent, engine);
  expect(clipboardData.getData('text/html')).toBe(OWN + copied);
  engine.destroy();
});
