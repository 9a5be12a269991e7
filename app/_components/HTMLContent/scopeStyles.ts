/**
 * Keeps a stored text's style sheet to the element that holds it. What could load something is left out, since a
 * selector together with an address tells an outsider what the page shows.
 */
export function scopeStyles(source: string) {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync(source);
  const rules = writeRules(sheet.cssRules);
  // Written out, an escaped "</style>" inside a value would end the element.
  return rules && `@scope{${rules}}`.replaceAll('</', '\\3c/');
}

function writeRules(rules: CSSRuleList): string {
  return Array.from(rules, (rule) => {
    if (rule instanceof CSSStyleRule) return `${rule.selectorText}{${writeDeclarations(rule.style)}}`;
    if (rule instanceof CSSMediaRule) return `@media ${rule.conditionText}{${writeRules(rule.cssRules)}}`;
    return '';
  }).join('');
}

function writeDeclarations(style: CSSStyleDeclaration) {
  return Array.from(style, (name) => {
    const value = style.getPropertyValue(name);
    // Variables keep their text as written, escapes included, so they could hide an address.
    const isSafe = value && !name.startsWith('--') && !/url|image|src|\\/i.test(value);
    return isSafe ? `${name}:${value}${style.getPropertyPriority(name) && '!important'};` : '';
  }).join('');
}
