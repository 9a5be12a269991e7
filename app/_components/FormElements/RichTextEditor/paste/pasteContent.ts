import { escape } from 'es-toolkit';
import type { ClipboardEvent } from 'react';
import type { Engine } from '../engine/createEngine';
import { cleanPastedHTML } from './cleanPastedHTML';

/** Stands in what the editor copies, so that pasting it here keeps its formatting. */
const OWN = '<!--rich-text-->';

/** Puts what was copied or dragged here into the text: pictures to be uploaded, and markup without the looks of where it comes from. */
export function pasteContent(
  data: DataTransfer,
  engine: Pick<Engine, 'paste' | 'insertImages'>,
  isImageEnabled: boolean,
) {
  const html = data.getData('text/html');
  const text = data.getData('text/plain');
  const pictures = Array.from(data.files).filter(({ type }) => type.startsWith('image/'));
  // Office programs add a picture of the text that they copy.
  if (pictures.length > 0 && !text.trim()) {
    if (isImageEnabled) engine.insertImages(pictures.map((file) => URL.createObjectURL(file)));
  } else if (html.includes(OWN)) engine.paste(html);
  else if (html) {
    engine.paste(cleanPastedHTML(html, { rtf: data.getData('text/rtf'), isImageEnabled }));
  } else engine.paste(toParagraphs(text));
}

/** Copies the markup as it is; the browser would write every inherited style into it. */
export function copySelection(event: ClipboardEvent, engine: Engine) {
  const selected = engine.selectedHTML();
  if (!selected) return;
  event.preventDefault();
  event.clipboardData.setData('text/html', OWN + selected);
  event.clipboardData.setData('text/plain', document.getSelection()?.toString() ?? '');
  if (event.type === 'cut') engine.run('delete');
}

function toParagraphs(text: string) {
  const paragraphs = text
    .replaceAll('\r', '')
    .replace(/^\n+|\n+$/g, '')
    .split(/\n\s*\n/)
    .map((paragraph) => escape(paragraph).replaceAll('\n', '<br>').replaceAll('  ', ' &nbsp;'));
  return paragraphs.length > 1
    ? paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join('')
    : (paragraphs[0] ?? '');
}
