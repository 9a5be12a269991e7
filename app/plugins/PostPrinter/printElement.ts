import { MEMBER_TEXT } from 'app/plugins/zFrame/senders';

const TIME_FOR_PICTURES = 5000;

/** Prints an element as it looks on the page, in a document of its own without all that stands around it. */
export async function printElement(element: HTMLElement) {
  const frame = document.createElement('iframe');
  // Pages inside the copied text may ask for no more than in the text itself.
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

/** The rules that scripts have added stand in no element, so they are written out. */
function copyStyles(sheet: CSSStyleSheet) {
  const style = document.createElement('style');
  try {
    style.textContent = [...sheet.cssRules].map(({ cssText }) => cssText).join('\n');
  } catch {
    // A sheet of another server can only be linked.
    return Object.assign(document.createElement('link'), { rel: 'stylesheet', href: sheet.href ?? '' });
  }
  return style;
}
