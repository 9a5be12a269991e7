const MAX_ELEMENTS = 20_000;
const MAX_LEVELS = 400;
const STEP = 1000;
const FORMATTING = /<(?:a|b|big|code|em|font|i|nobr|s|small|strike|strong|tt|u)\b/gi;

/**
 * Removes all tags after the point where a text has too many elements. The browser repeats unclosed formatting in each
 * paragraph, so a short text can result in millions. That is why this parses the text in steps.
 */
export function limitElements(html: string) {
  const count = (pattern: RegExp) => html.match(pattern)?.length ?? 0;
  if (count(/<\w/g) * (count(FORMATTING) + 1) < MAX_ELEMENTS) return html;
  const page = document.implementation.createHTMLDocument();
  // The content of a template isn't part of the document, and wouldn't be counted.
  const countable = html.replace(/<(\/?)template/gi, '<$1xemplate');
  for (let start = 0; start < html.length; start += STEP) {
    page.write(countable.slice(start, start + STEP));
    if (page.all.length > MAX_ELEMENTS || countLevels(page) > MAX_LEVELS)
      return html.slice(0, start) + html.slice(start).replace(/<[^>]*>/g, ' ');
  }
  return html;
}

/** Counts the levels at the end of what has been parsed. */
function countLevels(page: Document) {
  let levels = 0;
  for (let last = page.lastElementChild; last; last = last.lastElementChild) levels += 1;
  return levels;
}
