/*
 * Checks the HTML that copySelection puts on the clipboard. Each case builds an engine over a
 * text, selects the contents of one element, passes a synthetic copy event and compares the
 * text/html data with the marker followed by the expected HTML.
 */
import { createEngine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import { createText } from 'app/_components/FormElements/RichTextEditor/engine/createText';
import type { ClipboardEvent } from 'react';
import { expect, test } from 'vitest';
import { copySelection, OWN } from './copySelection';

const list = '<ul><li>The <b>north pier</b></li><li>Ropes</li></ul>';
const table = '<table><tbody><tr><td>Pier</td><td>Ropes</td></tr></tbody></table>';

test.each([
  ['bold text in a list item', list, 'b', '<b>north pier</b>'],
  ['two list items', list, 'ul', list],
  ['the text of a table cell', table, 'td', 'Pier'],
  ['two table cells', table, 'tr', table],
])('copySelection copies only the selection, with its formatting: %s', (_name, html, selected, copied) => {
  const text = createText(html);
  // The document's selection can only hold nodes that are in the document, so the text has to be
  // attached before anything in it is selected.
  document.body.append(text.element);
  const engine = createEngine(text, () => undefined);
  engine.selection.selectContents(text.element.querySelector(selected) as Element);
  const clipboardData = new DataTransfer();
  const event = new ClipboardEvent('copy', { clipboardData });
  copySelection(event as unknown as ClipboardEvent, engine);
  expect(clipboardData.getData('text/html')).toBe(OWN + copied);
  engine.destroy();
});
