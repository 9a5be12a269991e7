/**
 * Keeps a stored text's style sheet to what stands beside it in the text. Neither the element that holds both nor
 * anything around it counts, since a style that depends on the page tells an outsider what the page shows; nor does
 * what could load something.
 */
export function scopeStyles(source: string) {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync(source);
  const rules = writeRules(sheet.cssRules);
  // Inside another rule, each selector begins below that one's element. Written out, an escaped "</style>" inside a
  // value would end the style sheet.
  return rules && `@scope{:where(:scope){${rules}}}`.replaceAll('</', '\\3c/');
}

function writeRules(rules: CSSRuleList): string {
  return Array.from(rules, (rule) => {
    if (rule instanceof CSSStyleRule)
      return reachesOut(rule.selectorText) ? '' : `${rule.selectorText}{${writeDeclarations(rule.style)}}`;
    if (rule instanceof CSSMediaRule) return `@media ${rule.conditionText}{${writeRules(rule.cssRules)}}`;
    return '';
  }).join('');
}

/** "&" is the element that holds the text, and a path in brackets, as in ":is(body .a)", may begin anywhere. */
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
    // Variables keep their text as written, escapes included, so they could hide an address.
    const isSafe = value && !name.startsWith('--') && !/url|image|src|\\/i.test(value);
    return isSafe ? `${name}:${value}${style.getPropertyPriority(name) && '!important'};` : '';
  }).join('');
}
