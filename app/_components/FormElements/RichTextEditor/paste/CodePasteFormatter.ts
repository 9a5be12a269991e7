import { escape } from 'es-toolkit';
import type { ClipboardEvent } from 'react';
import type { Engine } from '../engine/createEngine';

/** Colours code that is pasted into a code block; tells whether it took the clipboard. */
export function pasteCode(event: ClipboardEvent, engine: Engine) {
  const block = engine.elementAtCaret('pre');
  if (!block) return false;
  event.preventDefault();
  const code = event.clipboardData.getData('text/plain').replaceAll('\r', '').replaceAll('\t', '  ');
  void highlight(code).then((html) => {
    if (block.textContent.trim()) return engine.insertHTML(html);
    // Replacing the blank of a new block takes its code element along.
    engine.selection.selectContents(block);
    engine.insertHTML(`<code>${html}</code>`);
  });
  return true;
}

async function highlight(code: string) {
  try {
    const { default: highlighter } = await import('highlight.js/lib/common');
    return highlighter.highlightAuto(code).value;
  } catch {
    // Without the network the code comes without colours.
    return escape(code);
  }
}
