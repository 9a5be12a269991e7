import { escape } from 'es-toolkit';
import type { EditableText } from '../engine/createText';
import { cleanPastedHTML } from './cleanPastedHTML';
import { OWN } from './copySelection';

/** Puts what was copied or dragged here into the text: pictures to be uploaded, and markup without the looks of where it comes from. */
export function pasteContent(
  data: DataTransfer,
  text: Pick<EditableText, 'paste' | 'insertImages'>,
  isImageEnabled: boolean,
) {
  const html = data.getData('text/html');
  const words = data.getData('text/plain');
  const pictures = Array.from(data.files).filter(({ type }) => type.startsWith('image/'));
  // Office programs add a picture of the text that they copy.
  if (pictures.length > 0 && !words.trim()) {
    if (isImageEnabled) text.insertImages(pictures.map((file) => URL.createObjectURL(file)));
  } else if (html.includes(OWN)) text.paste(html);
  // Firefox puts words without any markup there, too, whose line breaks would be lost.
  else if (/<\w/.test(html)) {
    text.paste(cleanPastedHTML(html, { words, rtf: data.getData('text/rtf'), isImageEnabled }));
  } else text.paste(toParagraphs(words));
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
