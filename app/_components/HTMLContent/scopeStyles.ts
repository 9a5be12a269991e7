import { isAllowedStyle } from './allowedStyles';

/**
 * Limits a text's style sheet to the elements of the text. Removes selectors that match anything outside, since a
 * style that depends on the page could reveal its content to an outsider. Also removes everything that could load a
 * resource.
 */
export function scopeStyles(source: string) {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync(source);
  const rules = writeRules(sheet.cssRules);
  // Selectors of nested rules are relative to their parent.
  return rules && writeStyles(`@scope{:where(:scope){${rules}}}`);
}

/** An escaped "</style>" in a value would end the style sheet when it is serialized. */
export const writeStyles = (rules: string) => rules.replaceAll('</', '\\3c/');

function writeRules(rules: CSSRuleList): string {
  return Array.from(rules, (rule) => {
    if (rule instanceof CSSStyleRule)
      return reachesOut(rule.selectorText) ? '' : `${rule.selectorText}{${writeDeclarations(rule.style)}}`;
    if (rule instanceof CSSMediaRule) return `@media ${rule.conditionText}{${writeRules(rule.cssRules)}}`;
    return '';
  }).join('');
}

/**
 * "&" is the element that contains the text. A selector in parentheses, as in ":is(body .a)", can match from any
 * ancestor.
 */
function reachesOut(selector: string) {
  let rest = selector.replace(/\\.|"(?:\\.|[^"\\])*"/g, '');
  let brackets: string;
  do {
    brackets = rest;
    rest = brackets.replace(/\((?:[^()\s]|, )*\)/g, '');
  } while (rest !== brackets);
  return /[&(]/.test(rest);
}

function writeDeclarations(style: CSSStyleDeclaration) {
  return Array.from(style, (name) => {
    const value = style.getPropertyValue(name);
    // Custom properties are removed, since they keep their escapes and could hide a URL.
    const isSafe = value && isAllowedStyle(name, value) && !/url|image|src|\\/i.test(value);
    return isSafe ? `${name}:${value}${style.getPropertyPriority(name) && '!important'};` : '';
  }).join('');
}
