import { MEMBER_TEXT } from 'app/plugins/zFrame/senders';

const TIME_FOR_PICTURES = 5000;

/** Prints an element with its styles, but without the page around it, in an iframe. */
export async function printElement(element: HTMLElement) {
  const frame = document.createElement('iframe');
  // Pages embedded in the copied text must not get more rights than in the text itself.
  for (const [name, value] of Object.entries(MEMBER_TEXT)) frame.setAttribute(name, String(value));
  frame.ariaHidden = 'true';
  Object.assign(frame.style, {
    position: 'fixed',
    insetInlineStart: '-200vw',
    width: '50rem',
    border: 'none',
  });
  document.body.append(frame);
  const paper = frame.contentDocument;
  if (!paper || !frame.contentWindow) throw new Error('This page can’t be printed here.');

  paper.title = document.title;
  paper.documentElement.lang = document.documentElement.lang;
  paper.documentElement.dir = document.documentElement.dir;
  const base = paper.createElement('base');
  base.href = document.baseURI;
  paper.head.append(base, ...[...document.styleSheets].map(copyStyles));
  const copy = paper.importNode(element, true);
  for (const picture of copy.querySelectorAll('img')) picture.loading = 'eager';
  paper.body.append(copy);

  const pictures = [...copy.querySelectorAll('img')].map((picture) =>
    picture.decode().catch(() => undefined),
  );
  await Promise.race([
    Promise.all([...pictures, paper.fonts.ready]),
    new Promise((resolve) => window.setTimeout(resolve, TIME_FOR_PICTURES)),
  ]);
  frame.contentWindow.addEventListener('afterprint', () => window.setTimeout(() => frame.remove()));
  frame.contentWindow.focus();
  frame.contentWindow.print();
}

/** Rules that scripts have added are in no element, so they are copied as text. */
function copyStyles(sheet: CSSStyleSheet) {
  const style = document.createElement('style');
  try {
    style.textContent = [...sheet.cssRules].map(({ cssText }) => cssText).join('\n');
  } catch {
    // The rules of a style sheet from another server can't be read, only linked.
    return Object.assign(document.createElement('link'), { rel: 'stylesheet', href: sheet.href ?? '' });
  }
  return style;
}
