import type { EditableText } from 'app/_components/FormElements/RichTextEditor/engine/createText';
import { escape } from 'es-toolkit';
import { cleanPastedHTML } from './cleanPastedHTML';
import { OWN } from './copySelection';

/** Inserts pasted or dropped content: images, which are then uploaded, and HTML without the styles of its source. */
export function pasteContent(
  data: DataTransfer,
  text: Pick<EditableText, 'paste' | 'insertImages'>,
  isImageEnabled: boolean,
) {
  const html = data.getData('text/html');
  const words = data.getData('text/plain');
  const pictures = Array.from(data.files).filter(({ type }) => type.startsWith('image/'));
  // Office programs also put an image of the copied text into the clipboard.
  if (pictures.length > 0 && !words.trim()) {
    if (isImageEnabled) text.insertImages(pictures.map((file) => URL.createObjectURL(file)));
  } else if (html.includes(OWN)) text.paste(html);
  // Firefox also provides plain text as HTML, without its line breaks.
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
