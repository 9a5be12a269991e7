import { isAllowedStyle } from './allowedStyles';

const MOST_LEVELS = 150;
const MOST_MARKS = 30;
/** The number of cells that others may span in all tables of a text. */
const MOST_SPANNED = 20_000;
/** The number of pairs of elements that style sheets may compare. */
const MOST_PAIRS = 100_000_000;
/** Most messages have fewer elements than that, too few to be slow. */
const FEW_ELEMENTS = 10;
const RELATIVE_PADDING = /padding[^;{}]*%[^;{}]*;?/g;

/** Removes inline styles that texts may not use. */
export function limitStyle(element: Element) {
  const written = element.getAttribute('style');
  if (!written) return;
  const { style } = element as HTMLElement;
  // `selectStyled` searches the attribute, where an escape or a comment could hide a property.
  if (/\\|\/\*/.test(written)) element.setAttribute('style', style.cssText);
  for (const name of Array.from(style))
    if (!isAllowedStyle(name, style.getPropertyValue(name))) style.removeProperty(name);
}

/** Removes what would take the browser minutes to lay out. Keeps the words. */
export function limitLayout(body: Element) {
  const size = body.getElementsByTagName('*').length;
  if (size < FEW_ELEMENTS) return;
  for (const element of body.querySelectorAll(`:scope${' > *'.repeat(MOST_LEVELS + 1)}`))
    element.replaceWith(element.textContent);

  let spanned = 0;
  for (const cell of body.querySelectorAll<HTMLTableCellElement>(':is(td, th):is([colspan], [rowspan])')) {
    // With a "rowspan" of 0, a cell spans all rows below.
    spanned += cell.colSpan * (cell.rowSpan || size);
    if (spanned > MOST_SPANNED) for (const name of ['colspan', 'rowspan']) cell.removeAttribute(name);
  }

  let pairs = 0;
  for (const sheet of body.querySelectorAll('style')) {
    pairs += (sheet.textContent.match(/~(?!=)/g)?.length ?? 0) * size ** 2;
    if (pairs > MOST_PAIRS) sheet.remove();
  }

  // With such padding, a flex or grid layout takes several times as long as the same one around it.
  const layout =
    selectStyled(body, /display:[^;]*(flex|grid)/, ':is([style*=flex i], [style*=grid i])') +
    selectStyled(body, RELATIVE_PADDING, '[style*=padding i][style*="%"]');
  if (body.querySelector(`${layout} ${layout} ${layout}`)) removeRelativePadding(body);
}

function removeRelativePadding(body: Element) {
  // The space keeps apart what would otherwise form a "</style>".
  const remove = (styles: string) => styles.replace(RELATIVE_PADDING, ' ');
  for (const sheet of body.querySelectorAll('style')) sheet.textContent = remove(sheet.textContent);
  for (const { style } of body.querySelectorAll<HTMLElement>('[style*="%"]'))
    style.cssText = remove(style.cssText);
}

/** Returns a selector for the elements that have such a style, either inline or from a style sheet of the text. */
function selectStyled(body: Element, pattern: RegExp, inline: string) {
  const sheets = Array.from(body.querySelectorAll('style'), ({ textContent }) => textContent).join('');
  // A selector with a pseudo-class, string or escape counts for all elements, since it may match others on the page.
  const rules = sheets.replace(/\\.|"(?:\\.|[^"\\])*"/g, ':').matchAll(/([^{}]+)\{([^{}]*)\}/g);
  const selectors = Array.from(rules)
    .filter(([, , styles = '']) => styles.search(pattern) >= 0)
    .map(([, selector = '']) => (selector.includes(':') ? '*' : selector));
  return `:is(${[inline, ...selectors].join()})`;
}

/** Removes surplus combining marks, which the browser stacks on one letter. */
export function limitMarks(html: string) {
  return html.replace(/(?:\p{M}(?:<[^>]*>)*){31,}/gu, (run) => {
    let count = 0;
    return run.replace(/\p{M}/gu, (mark) => {
      count += 1;
      return count > MOST_MARKS ? '' : mark;
    });
  });
}
