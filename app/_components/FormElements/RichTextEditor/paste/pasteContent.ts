import type { EditableText } from 'app/_components/FormElements/RichTextEditor/engine/createText';
import { escape } from 'es-toolkit';
import { cleanPastedHTML } from './cleanPastedHTML';
import { OWN } from './copySelection';

/** Inserts pasted or dropped text, as HTML without the styles of its source. */
export function pasteContent(data: DataTransfer, text: Pick<EditableText, 'paste'>, isImageEnabled: boolean) {
  const html = data.getData('text/html');
  const plainText = data.getData('text/plain');
  if (html.includes(OWN)) text.paste(html);
  // Firefox also provides plain text as HTML, without its line breaks.
  else if (/<\w/.test(html)) {
    text.paste(cleanPastedHTML(html, { plainText, rtf: data.getData('text/rtf'), isImageEnabled }));
  } else text.paste(toParagraphs(plainText));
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
