/** What the editor writes, people paste and custom posts use. Columns, filters and others can freeze the page. */
const ALLOWED = new RegExp(
  `^(?:-webkit-(?:border|box|font|line|tap|text|user)|align|aspect-ratio|background|border|bottom|box|break|caption|clear
  |clip$|color|column-gap|content$|counter|cursor|direction|display|empty|fill|flex|float|font|gap|grid|height|hyphens
  |inset|justify|left|letter|line|list|margin|max|min|object|opacity|order|orphans|outline|overflow|overscroll|padding
  |page|place|pointer|position|quotes|resize|right|row|scroll|stop|stroke|tab-size|table|text|top|transform$
  |transform-origin|transition|unicode|user|vertical|visibility|white|widows|width|word|writing|z-index)`.replace(
    /\s+/g,
    '',
  ),
);
const MAX_LENGTH = 500;

export function isAllowedStyle(name: string, value: string) {
  // `limitLayout` has to know the value.
  const isHidden = /^(display|padding)/.test(name) && /\\|attr\(|inherit/.test(value);
  return ALLOWED.test(name) && value.length <= MAX_LENGTH && !isHidden;
}
