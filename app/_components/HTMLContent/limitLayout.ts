import { isAllowedStyle } from './allowedStyles';
import { writeStyles } from './scopeStyles';

const MAX_LEVELS = 150;
const MAX_MARKS = 30;
export const SURPLUS_MARKS = /\p{M}{31}/u;
/** The number of cells that others may span in all tables of a text. */
const MAX_SPANNED_CELLS = 20_000;
/** The number of pairs of elements that style sheets may compare. */
const MAX_COMPARISONS = 100_000_000;
/** Most messages have fewer elements than that, too few to be slow. */
const MIN_ELEMENTS = 10;
const RELATIVE_PADDING = /padding[^;{}]*%/;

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
  if (size < MIN_ELEMENTS) return;
  for (const element of body.querySelectorAll(`:scope${' > *'.repeat(MAX_LEVELS + 1)}`))
    element.replaceWith(element.textContent);

  let spanned = 0;
  for (const cell of body.querySelectorAll<HTMLTableCellElement>(':is(td, th):is([colspan], [rowspan])')) {
    // With a "rowspan" of 0, a cell spans all rows below.
    spanned += cell.colSpan * (cell.rowSpan || size);
    if (spanned > MAX_SPANNED_CELLS) for (const name of ['colspan', 'rowspan']) cell.removeAttribute(name);
  }

  let pairs = 0;
  for (const sheet of body.querySelectorAll('style')) {
    pairs += (sheet.textContent.match(/~(?!=)/g)?.length ?? 0) * size ** 2;
    if (pairs > MAX_COMPARISONS) sheet.remove();
  }

  // With such padding, a flex or grid layout takes several times as long as the same one around it.
  const layout =
    selectStyled(body, /display:[^;]*(flex|grid)/, ':is([style*=flex i], [style*=grid i])') +
    selectStyled(body, RELATIVE_PADDING, '[style*=padding i][style*="%"]');
  if (body.querySelector(`${layout} ${layout} ${layout}`)) removeRelativePadding(body);
}

function removeRelativePadding(body: Element) {
  for (const { style } of body.querySelectorAll<HTMLElement>('[style*="%"]')) removeFromStyle(style);
  for (const element of body.querySelectorAll('style')) {
    const sheet = new CSSStyleSheet();
    sheet.replaceSync(element.textContent);
    removeFromRules(sheet.cssRules);
    element.textContent = writeStyles(Array.from(sheet.cssRules, ({ cssText }) => cssText).join(''));
  }
}

function removeFromStyle(style: CSSStyleDeclaration) {
  for (const name of Array.from(style))
    if (name.startsWith('padding') && style.getPropertyValue(name).includes('%')) style.removeProperty(name);
}

function removeFromRules(rules: CSSRuleList) {
  for (const rule of rules) {
    if (rule instanceof CSSStyleRule) removeFromStyle(rule.style);
    if (rule instanceof CSSGroupingRule || rule instanceof CSSStyleRule) removeFromRules(rule.cssRules);
  }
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

/**
 * Removes surplus combining marks, which the browser stacks on one letter. Changes only text nodes: what the sanitizer
 * took for text could otherwise become a tag.
 */
export function limitMarks(body: Element) {
  if (!SURPLUS_MARKS.test(body.textContent)) return;
  const texts = document.createTreeWalker(body, NodeFilter.SHOW_TEXT);
  let count = 0;
  for (let text = texts.nextNode(); text; text = texts.nextNode()) {
    if (text.parentElement?.matches('style')) continue;
    text.textContent = (text.textContent ?? '').replace(/\P{M}+|\p{M}/gu, (part) => {
      count = /\p{M}/u.test(part) ? count + 1 : 0;
      return count > MAX_MARKS ? '' : part;
    });
  }
}
