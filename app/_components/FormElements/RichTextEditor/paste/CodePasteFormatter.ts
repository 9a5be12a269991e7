import type { Engine } from 'app/_components/FormElements/RichTextEditor/engine/createEngine';
import { escape } from 'es-toolkit';
import type { ClipboardEvent } from 'react';

/**
 * Pastes code into the code block at the caret and highlights it once the highlighter has loaded. Returns whether it
 * handled the paste.
 */
export function pasteCode(event: ClipboardEvent, engine: Engine) {
  const block = engine.elementAtCaret('pre');
  if (!block) return false;
  event.preventDefault();
  const code = event.clipboardData.getData('text/plain').replaceAll('\r', '').replaceAll('\t', '  ');
  const selected = engine.selection.read()?.toString() ?? '';
  if (block.textContent.trim() === selected.trim()) {
    // Selecting all content and deleting it would remove the block, too.
    engine.change(() => {
      const target = block.querySelector('code') ?? block;
      target.textContent = code;
      engine.selection.selectContents(target, true);
    });
  } else engine.insertHTML(escape(code));
  void colorCode(engine, block, code);
  return true;
}

async function colorCode(engine: Engine, block: HTMLElement, code: string) {
  // If the highlighter can't be loaded, the code stays plain.
  const loaded = await import('highlight.js/lib/common').catch(() => null);
  if (!loaded) return;
  const colored = document.createRange().createContextualFragment(loaded.default.highlightAuto(code).value);
  engine.touchUp(() => {
    const texts = document.createTreeWalker(block, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode as Text;
      const start = text.data.indexOf(code);
      if (start >= 0) return replacePart(text, start, start + code.length, colored);
    }
  });
}

function replacePart(text: Text, start: number, end: number, replacement: DocumentFragment) {
  const part = document.createRange();
  part.setStart(text, start);
  part.setEnd(text, end);
  const caret = document.getSelection()?.getRangeAt(0);
  const between = part.cloneRange();
  between.collapse();
  if (caret) between.setEnd(caret.endContainer, caret.endOffset);
  const isCaretAfter =
    caret && !between.toString() && part.comparePoint(caret.endContainer, caret.endOffset) >= 0;
  part.deleteContents();
  part.insertNode(replacement);
  if (isCaretAfter) document.getSelection()?.collapse(part.endContainer, part.endOffset);
}
