import type { ClipboardEvent } from 'react';
import type { Engine } from '../engine/createEngine';

/** Colours code that is pasted into a code block; tells whether it took the clipboard. */
export function pasteCode(event: ClipboardEvent, engine: Engine) {
  if (!engine.elementAtCaret('pre')) return false;
  event.preventDefault();
  const code = event.clipboardData.getData('text/plain').replaceAll('\r', '').replaceAll('\t', '  ');
  void import('highlight.js/lib/common').then(({ default: highlighter }) =>
    engine.insertHTML(highlighter.highlightAuto(code).value),
  );
  return true;
}
