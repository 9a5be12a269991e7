import { readRtfPictures, toImageUrl } from './pastedPictures';
import { makeWordLists } from './wordProcessorLists';

interface Origin {
  /** The same content as plain text. */
  plainText: string;
  /** The same content as RTF, where word processors put their images. */
  rtf: string;
  isImageEnabled: boolean;
}

/** HTML comments, including the conditional comments of word processors. */
const COMMENTS = /<!(--.*?--|\[[^>]*)>/gs;
/** Some online documents wrap everything in a `<b>` that isn't bold. */
const NOT_BOLD = 'b[style*="font-weight:normal"], b[style*="font-weight: normal"]';
const DROPPED =
  'style, script, meta, link, title, xml, noscript, svg, input, select, textarea, .Apple-interchange-newline, [style*="display:none"], [style*="mso-hide"]';
const KEPT_ATTRIBUTES = new Set(['href', 'src', 'alt', 'colspan', 'rowspan', 'start']);
/** Kept for images only. Without widths, table columns fit their text. */
const KEPT_OF_IMAGES = new Set(['width', 'height']);
const WORD_STYLES = ['color', 'font-weight'];
const WEB_STYLES = ['font-weight', 'font-style', 'text-decoration-line', 'text-align'];
/**
 * Default values of most texts, including the app's own. If they were kept, black text would be unreadable in dark
 * mode.
 */
const PLAIN_VALUES = /^(inherit|normal|[456]00|none|start|left|windowtext|black|rgb\(0, 0, 0\))$/;
const BLOCKS = 'p, div, ul, ol, table, pre, blockquote, h1, h2, h3, h4, h5, h6, hr';
const LINES = 'p, div, li, td, th, blockquote, h1, h2, h3, h4, h5, h6, body';

/** Keeps the meaning (headings, lists, links, tables, emphasis) and removes the look of the source. */
export function cleanPastedHTML(html: string, { plainText, rtf, isImageEnabled }: Origin) {
  const { body } = new DOMParser().parseFromString(html.replace(COMMENTS, ''), 'text/html');
  const isFromWord = /class="?Mso|schemas-microsoft-com:office/.test(html);
  for (const element of body.querySelectorAll(DROPPED)) element.remove();
  for (const element of body.querySelectorAll(NOT_BOLD)) element.replaceWith(...element.childNodes);
  if (isFromWord) makeWordLists(body);
  replaceImages(body, rtf, isImageEnabled);
  keepLines(body, plainText);
  // In a copied comment, the author and the time are separate buttons.
  for (const button of body.querySelectorAll('button + button')) button.before(' ');
  // In a copied post, mentions are buttons and links are bold.
  for (const element of body.querySelectorAll('a span, button, span.fr-deletable *'))
    element.replaceWith(...element.childNodes);
  for (const element of body.querySelectorAll<HTMLElement>('*')) clean(element, isFromWord);
  // From the inside out, so that a wrapper around paragraphs is recognized.
  for (const element of Array.from(body.querySelectorAll('*')).reverse()) unwrapIfIdle(element);
  wrapLooseWords(body);
  // Readers wouldn't see a line that contains only a space.
  for (const line of body.querySelectorAll('p')) if (line.innerHTML === '&nbsp;') line.innerHTML = '<br>';
  // Keeps spaces, which are content, and removes line breaks that only format the source.
  return body.innerHTML.replace(/^[ \t]*\n\s*|\s*\n[ \t]*$/g, '');
}

/**
 * If the source showed its line breaks, they are kept. Its style says so; Firefox leaves the style out, so the plain
 * text is compared instead.
 */
function keepLines(body: HTMLElement, plainText: string) {
  const shown = readLines(plainText);
  const texts = body.ownerDocument.createTreeWalker(body, NodeFilter.SHOW_TEXT);
  const broken: Text[] = [];
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    const parent = text.parentElement;
    const isBetweenBlocks = !text.data.trim() && parent?.querySelector(BLOCKS);
    if (!parent || !text.data.includes('\n') || isBetweenBlocks) continue;
    const styled = parent.closest<HTMLElement>('pre, [style*="white-space"]');
    const isKept = styled
      ? !styled.matches('pre') && /preserve|break/.test(styled.style.whiteSpaceCollapse)
      : isShown(parent.closest(LINES), shown);
    if (isKept) broken.push(text);
  }
  for (const text of broken) {
    const lines = text.data.split('\n');
    text.replaceWith(...lines.flatMap((line, at) => (at > 0 ? [document.createElement('br'), line] : line)));
  }
}

/** HTML and plain text represent spaces differently. */
const readLines = (text: string) => text.trim().replace(/[^\S\n]+/g, '');

function isShown(block: Element | null, shown: string) {
  const lines = block?.querySelector(BLOCKS) ? '' : readLines(block?.textContent ?? '');
  return lines.includes('\n') && shown.includes(lines);
}

function replaceImages(body: HTMLElement, rtf: string, isImageEnabled: boolean) {
  const images = Array.from(body.querySelectorAll('img'));
  const local = images.filter(({ src }) => src.startsWith('file:'));
  const pictures = local.length > 0 ? readRtfPictures(rtf) : [];
  local.forEach((image, index) => {
    image.src = pictures[index] ?? '';
  });
  for (const image of images) {
    const source = isImageEnabled ? toImageUrl(image.getAttribute('src') ?? '') : null;
    if (source) image.src = source;
    else image.remove();
  }
}

function clean(element: HTMLElement, isFromWord: boolean) {
  const kept = (isFromWord ? WORD_STYLES : WEB_STYLES).flatMap((name) => {
    const value = element.style?.getPropertyValue(name);
    return value && !PLAIN_VALUES.test(value) ? `${name}: ${value};` : [];
  });
  for (const name of element.getAttributeNames()) {
    const isOwnMark = name === 'class' && /^fr-/.test(element.className);
    const isKept = KEPT_ATTRIBUTES.has(name) || (element.matches('img') && KEPT_OF_IMAGES.has(name));
    if (!isKept && !isOwnMark) element.removeAttribute(name);
  }
  if (kept.length > 0) element.setAttribute('style', kept.join(' '));
}

/** Removes elements that only served the layout, and turns wrappers of lines into paragraphs. */
function unwrapIfIdle(element: Element) {
  const isBare = element.attributes.length === 0;
  const isUnknown = element instanceof HTMLUnknownElement || element.localName.includes(':');
  const isBox = element.matches('div, section, article, main, header, footer, aside, figure');
  if (
    isUnknown ||
    (isBare && element.matches('span, font, label, form')) ||
    (isBox && element.querySelector(BLOCKS))
  )
    element.replaceWith(...element.childNodes);
  else if (isBox) {
    const paragraph = element.ownerDocument.createElement('p');
    paragraph.append(...element.childNodes);
    element.replaceWith(paragraph);
  }
}

/** Emails often start with bare text followed by blocks. The text becomes a paragraph of its own. */
function wrapLooseWords(body: HTMLElement) {
  if (!Array.from(body.children).some((child) => child.matches(BLOCKS))) return;
  let paragraph: Element | null = null;
  for (const node of Array.from(body.childNodes)) {
    if (node instanceof Element && node.matches(BLOCKS)) paragraph = null;
    else if (paragraph) paragraph.append(node);
    else if (node instanceof Element || node.textContent?.trim()) {
      paragraph = body.ownerDocument.createElement('p');
      node.replaceWith(paragraph);
      paragraph.append(node);
    }
  }
}
